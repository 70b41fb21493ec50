import { GamePlayImages } from './gameImages';
import { pictures } from './pictures';

/** KYC and the address: samples of documents, and what their screens show. */
export const documentImages = pictures({
  samplePan: require('@/assets/img/sample-pan.png'),
  samplePanLarge: require('@/assets/img/sample-pan-large.png'),
  sampleCancelledCheque: require('@/assets/img/sample-cancelled-cheque.png'),
  sampleCancelledChequeLarge: require('@/assets/img/sample-cancelled-cheque-large.png'),
  sampleAccountStatement: require('@/assets/img/sample-account-statement.png'),
  samplePassbook: require('@/assets/img/sample-passbook.png'),
  newBadge: require('@/assets/img/new-badge.png'),
  alertRounded: require('@/assets/img/alert-rounded.png'),
  cameraUploadIcon: require('@/assets/img/camera-upload-icon.png'),
  galleryUploadIcon: require('@/assets/img/gallery-upload-icon.png'),
  fileUploadIcon: require('@/assets/img/file-upload-icon.png'),
  bulletBg: require('@/assets/img/bullet-bg.png'),
  bulletTick: require('@/assets/img/bullet-tick.png'),
  ringsBg: require('@/assets/img/rings-bg.png'),
  infoBlueBg: require('@/assets/img/info-blue-bg.png'),
  modalClose: GamePlayImages.ModalClose,
  location: require('@/assets/img/location.png'),
  darkBlueTickGoldenBg: require('@/assets/img/dark-blue-tick-golden-bg.png'),
  sampleVoterIdFront: require('@/assets/img/sample-voterId-front.png'),
  sampleVoterIdBack: require('@/assets/img/sample-voterId-back.png'),
});
