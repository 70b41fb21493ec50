/*
 * Offers the documents that the KYC config allows and leads to the screen for the chosen one. The
 * config also picks between two modes: in one a tap on a tile goes on at once, in the other the
 * tiles act as radio buttons and Continue confirms. Both modes keep the document type in the store
 * and end in goOnWith, which opens the screen and reports the choice. The stored type outlives the
 * screen, so a returning player finds the earlier choice marked in the radio mode.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { useOpenScreen } from '@/components/useOpenScreen';
import {
  ADDRESS_VERIFICATION_DOCUMENTS,
  ADDRESS_VERIFICATION_SCREEN_SOURCE,
  KYC_TYPE,
} from '@/constants/kyc';
import { ROUTES } from '@/constants/routes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { getAddressVerificationReducer } from '@/store/selectors';
import { ButtonPrimary } from '@/ui/Button';
import { appImages, KycImages } from '@/ui/images/appImages';
import { documentImages } from '@/ui/images/documentImages';
import { walletImages } from '@/ui/images/walletImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { getKycStatusForCleverTapEvents } from '@/utils/kycStatusHelpers';
import { AddressPage } from '../AddressPage';
import { AddressVerificationSupport } from '../AddressVerificationSupport';
import { setAddressVerificationDocType } from '../addressVerificationActions';
import { DocumentTopImage } from '../DocumentTopImage';
import { isCallOffered, reportStep } from '../verificationReports';
import { ChoiceMark } from './ChoiceMark';
import { ChoiceTile } from './ChoiceTile';

const textKeys = {
  mandatory: 'AddressVerification.DocumentUpload.SubtitleNormal',
  forPlayStore: 'AddressVerification.DocumentUpload.SubtitleBold',
  heading: 'AddressVerification.DocumentUpload.Heading',
  faster: 'AddressVerification.DocumentUpload.AadharCard.TagLine',
  aadhaar: 'AddressVerification.DocumentUpload.AadharCard',
  redirection: 'AddressVerification.DocumentUpload.AadharCard.Desc',
  voterId: 'AddressVerification.DocumentUpload.VoterIdCard',
  continue: 'Global.Button.Continue',
} as const;

const { AddressVerificationLandingScreenLoaded, AddressDocumentSelected } =
  ANALYTIC_EVENTS.MixPanel;

/**
 * For CleverTap, docType comes after the spread, so it wins over a field of that name among the
 * KYC status values.
 */
function reportChoice(docType: string): void {
  reportStep(AddressDocumentSelected, { docType });
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.AddressDocumentSelected, {
    ...getKycStatusForCleverTapEvents(),
    docType,
  });
}

/** Has the player choose the document that proves where they live. */
export function UploadAddressDocument() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  // Subscribed to, unlike the read in the effect below, so that the marks follow each choice.
  const { userAddressVerificationGeoState: state, addressVerificationDocType: docType } =
    useAppSelector((store) => store.addressVerificationReducer);
  // Without a list of methods the default leaves both tiles out; a list with only the voter ID
  // shows just that tile.
  const {
    enhancedAddressVerificationFlowEnabled: goesOnAtOnce,
    addressVerificationMethodsAvailable: methods = [],
  } = useAppSelector((store) => store.appKycConfigReducer.appKycConfig);
  // dispatch keeps its identity, so this runs on mount and not after each choice.
  useEffect(() => {
    const callNowOptionVisible = isCallOffered();
    reportStep(AddressVerificationLandingScreenLoaded, { callNowOptionVisible });
    // Aadhaar is preselected only if no call is offered and no type is stored, so a voter ID
    // chosen earlier stays. The type is read straight from the store because docType would have to
    // be a dependency, and each choice would then report the landing again.
    if (!callNowOptionVisible && !getAddressVerificationReducer().addressVerificationDocType) {
      void dispatch(setAddressVerificationDocType(KYC_TYPE.AADHAR));
    }
  }, [dispatch]);

  const goOnWith = (chosen: string) => {
    // Only the voter ID has a branch of its own; any other value opens AadharVerification. The
    // screen opens before the choice is reported.
    openScreen(chosen === KYC_TYPE.VOTER_ID ? ROUTES.VoterIdUpload : ROUTES.AadharVerification);
    reportChoice(chosen);
  };
  // Builds the props that depend on the mode, to be spread into a ChoiceTile. When a tap goes on
  // at once, isChosen is undefined, which makes the tile a button, and the mark is the document's
  // icon. Otherwise isChosen is a boolean, which makes it a radio: with the voter ID stored, the
  // Aadhaar tile gets false and an empty ring.
  const tileOf = (kind: string, icon: typeof KycImages.voterIdIcon) => ({
    isChosen: goesOnAtOnce ? undefined : docType === kind,
    mark: goesOnAtOnce ? (
      <Image source={icon} style={styles.document} resizeMode="contain" />
    ) : (
      <ChoiceMark isChosen={docType === kind} />
    ),
    onPress: () => {
      void dispatch(setAddressVerificationDocType(kind));
      // kind is handed on because docType still has the value of the last render here: with
      // Aadhaar stored, a tap on the voter ID would otherwise open the Aadhaar screen.
      if (goesOnAtOnce) goOnWith(kind);
    },
  });
  // Shared by both tiles. Radio tiles get none, since a tap on them only marks the choice.
  const arrow = goesOnAtOnce ? (
    <Image source={appImages.whiteForwardArrow} style={styles.arrow} resizeMode="contain" />
  ) : null;
  // The footer follows the mode too: support stands there when the tiles go on by themselves, and
  // otherwise the button hands the stored docType to goOnWith.
  return (
    <AddressPage
      header={
        <Header
          title="AddressVerification.DocumentUpload.Header"
          subTitle={
            <Text style={styles.subTitle}>
              {texts.mandatory} <Text weight="bold">{texts.forPlayStore}</Text>
            </Text>
          }
        />
      }
      footer={
        goesOnAtOnce ? (
          <AddressVerificationSupport
            source={ADDRESS_VERIFICATION_SCREEN_SOURCE.documentSelection}
          />
        ) : (
          <ButtonPrimary title={texts.continue} size="xxxlg" onPress={() => goOnWith(docType)} />
        )
      }
    >
      <DocumentTopImage />
      <View style={styles.state}>
        <Image source={documentImages.location} style={styles.pin} resizeMode="contain" />
        <Text weight="bold" style={styles.text}>
          {state}
        </Text>
      </View>
      <Text accessibilityRole="header" style={[styles.text, styles.heading]}>
        {texts.heading}
      </Text>
      {methods.includes(ADDRESS_VERIFICATION_DOCUMENTS.AADHAAR) ? (
        <ChoiceTile
          name={texts.aadhaar}
          description={texts.redirection}
          {...tileOf(KYC_TYPE.AADHAR, KycImages.aadhaarIcon)}
        >
          <View style={styles.tag}>
            <Image source={walletImages.lightening} style={styles.lightning} />
            <Text weight="bold" style={styles.tagText}>
              {texts.faster}
            </Text>
          </View>
          {arrow}
        </ChoiceTile>
      ) : null}
      {methods.includes(ADDRESS_VERIFICATION_DOCUMENTS.VOTER_ID) ? (
        <ChoiceTile name={texts.voterId} {...tileOf(KYC_TYPE.VOTER_ID, KycImages.voterIdIcon)}>
          {arrow}
        </ChoiceTile>
      ) : null}
    </AddressPage>
  );
}

/**
 * The pin, the document icons and the arrow are drawn with resizeMode contain, so they keep their
 * proportions inside the boxes given here.
 */
const styles = StyleSheet.create({
  subTitle: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_11 },
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_6,
  },
  pin: { width: SIZES.s_18, height: SIZES.s_18 },
  text: { color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
  heading: { textAlign: 'center' },
  document: { width: SIZES.s_32, height: SIZES.s_32 },
  arrow: { width: SIZES.s_14, height: SIZES.s_14 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_2,
    paddingVertical: SIZES.s_2,
    paddingHorizontal: SIZES.s_6,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.secondary1,
  },
  lightning: { width: SIZES.s_12, height: SIZES.s_12 },
  tagText: { color: COLORS.support3, fontSize: SIZES.s_11 },
});
