import { pictures } from './pictures';

/** The wallet and withdrawals. */
export const walletImages = pictures({
  blueInfoIcon: require('@/assets/img/blue-info-icon.png'),
  Path: require('@/assets/img/Path.png'),
  leftArrow: require('@/assets/img/leftArrow.png'),
  vqAppIcon: require('@/assets/img/vq-app-icon.png'),
  alertForYellowBG: require('@/assets/img/AlertForYellowBG.png'),
  forwardIconForYellowBG: require('@/assets/img/forwardIconForYellowBG.png'),
  thumbsUpWhiteIcon: require('@/assets/img/thumbs-up-white.png'),
  thumbsUpBlueIcon: require('@/assets/img/thumbs-up-blue.png'),
  duverareduWallet: require('@/assets/img/duveraredu-wallet.png'),
  timerWhite: require('@/assets/img/timer.png'),
  withdrawalBalance: require('@/assets/img/withdrawal-balance.png'),
  zeroWithdrawals: require('@/assets/img/zero-withdrawals.png'),
  withdrawalInprogress: require('@/assets/img/withdrawal-inprogress.png'),
  inProgressSpinner: require('@/assets/img/inprogress-spinner.png'),
  rightArrowGrey: require('@/assets/img/right-arrow-grey.png'),
  upArrow: require('@/assets/img/up-arrow.png'),
  lightening: require('@/assets/img/lightening-black.png'),
  lighteningPurple: require('@/assets/img/lightening-purple.png'),
  lighteningYellow: require('@/assets/img/lightening-yellow.png'),
  questionMarkGoldHollow: require('@/assets/img/question-mark-gold-hollow.png'),
  crossRedBg: require('@/assets/img/cross-red-bg.png'),
});
