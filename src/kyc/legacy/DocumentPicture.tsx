/*
 * Draws the picture part of a PAN or bank step from the state in its work object. With a picture
 * it shows a thumbnail, a mark and the state of the check; without one it shows a button for
 * sending it. It opens no sheet itself but tells the parent through openSheet which one is wanted:
 * preview, source or guidelines. Errors appear below in either case.
 */
import { Image, StyleSheet, View } from 'react-native';
import { KYC_TYPE } from '@/constants/kyc';
import { KYC_STATUS } from '@/constants/serverCodes';
import { useResourceController } from '@/locale';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { documentImages } from '@/ui/images/documentImages';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import type { OpenSheet } from './section';
import type { DocumentWork } from './useDocumentWork';

/**
 * Keyed by document type so that one component serves both documents. Both entries need the same
 * inner keys, because the component reads them without knowing which document it has.
 */
const textKeys = {
  [KYC_TYPE.PAN]: {
    upload: 'KYC.Text.UploadPANImage',
    uploaded: 'KYC.Text.PANUploaded',
    verified: 'KYC.Text.PANVerified',
    inProgress: 'KYC.Text.InProgress',
    guidelines: 'KYC.Text.PANGuidlines',
  },
  [KYC_TYPE.BANK]: {
    upload: 'KYC.Text.UploadBankImage',
    uploaded: 'KYC.Text.BankUploaded',
    verified: 'KYC.Text.BankVerified',
    inProgress: 'KYC.Text.InProgress',
    guidelines: 'KYC.Text.BankProofGuidlines',
  },
} as const;

/**
 * Stands in for the thumbnail when a picture has been sent but there is no local copy to draw.
 */
const samplePictures = {
  [KYC_TYPE.PAN]: documentImages.samplePan,
  [KYC_TYPE.BANK]: documentImages.sampleCancelledCheque,
} as const;

interface DocumentPictureProps {
  work: DocumentWork;
  openSheet: OpenSheet;
}

/** The picture of a document, or the way to send one. */
export function DocumentPicture({ work, openSheet }: DocumentPictureProps) {
  const texts = useResourceController(textKeys[work.docType]);
  const { status, isOpen, picture, pictureError } = work;
  const isChecked = status === KYC_STATUS.verified;
  // The order matters: a verified document reads as verified whether or not the step is open.
  // Otherwise an open step says uploaded and a closed one says in progress, so a document in
  // process with isOpen false gets the last text.
  const state = isChecked ? texts.verified : isOpen ? texts.uploaded : texts.inProgress;
  // The tick covers both a verified document and a picture that is merely chosen in an open step;
  // only the text beside it tells them apart. The capital letter makes JSX treat the variable as a
  // component.
  const Mark = isChecked || isOpen ? SvgIcons.BigGreenTick : SvgIcons.InfoLoading;
  // hasPicture and picture are separate facts. When the first is true and the second is missing,
  // the sample is drawn, the press is disabled and the preview eye is left out. The button for
  // removing a picture and the link to the guidelines need an open step.
  return (
    <>
      {work.hasPicture ? (
        <View style={styles.box}>
          <TouchableView
            accessibilityLabel={texts.uploaded}
            accessibilityRole="imagebutton"
            disabled={!picture}
            onPress={() => picture && openSheet({ is: 'preview', picture })}
          >
            <Image
              source={picture ? { uri: picture } : samplePictures[work.docType]}
              style={styles.picture}
              resizeMode="contain"
            />
            {picture ? <SvgIcons.Preview width={SIZES.s_16} style={styles.eye} /> : null}
          </TouchableView>
          <Mark width={SIZES.s_18} height={SIZES.s_18} />
          <Text style={styles.text}>{state}</Text>
          {isOpen ? <CloseButton onPress={work.removePicture} /> : null}
        </View>
      ) : (
        <TouchableView
          accessibilityRole="button"
          onPress={() => openSheet({ is: 'source', work })}
          style={[styles.box, pictureError && styles.wrong]}
        >
          <Text style={styles.text}>{texts.upload}</Text>
          <SvgIcons.UploadIcon width={SIZES.s_20} height={SIZES.s_20} />
        </TouchableView>
      )}
      {pictureError ? (
        <Text accessibilityLiveRegion="polite" style={styles.error}>
          {pictureError}
        </Text>
      ) : null}
      {isOpen ? (
        <Text
          accessibilityRole="button"
          onPress={() => openSheet({ is: 'guidelines', work })}
          style={styles.guidelines}
        >
          {texts.guidelines}
        </Text>
      ) : null}
    </>
  );
}

/**
 * The wrong style comes after box in the style list, so its border colour replaces the grey one.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: SIZES.s_60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    paddingHorizontal: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderColor: '#9E9E9E',
    borderRadius: SIZES.s_8,
    backgroundColor: 'black',
  },
  wrong: { borderColor: COLORS.danger1 },
  picture: { width: SIZES.s_60, height: SIZES.s_44 },
  eye: { position: 'absolute', right: 0, bottom: 0 },
  text: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14 },
  error: { color: COLORS.danger1, fontSize: SIZES.s_12 },
  guidelines: {
    alignSelf: 'flex-start',
    paddingVertical: SIZES.s_8,
    color: COLORS.white,
    fontSize: SIZES.s_12,
    textDecorationLine: 'underline',
  },
});
