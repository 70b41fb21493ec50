/*
 * Presents the KYC request as a scrollable sheet and reports what becomes of it to MixPanel. An
 * effect reports the showing, while the close button and the main button each close the sheet
 * through the caller's handler and then send their own event; the main button goes on to the KYC
 * screen. The same source accompanies the three events and the navigation. Further choices come in
 * as children, below the button.
 */
import { type ReactNode, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { HeaderCloseButton } from '@/components/header/HeaderBar';
import { useOpenScreen } from '@/components/useOpenScreen';
import { KYC_PAGE_SOURCE, KYC_VERIFY_SOURCE_HEADER_MAP } from '@/constants/kyc';
import { ROUTES } from '@/constants/routes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { formatText, useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { KycImages } from '@/ui/images/appImages';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  title: 'Global.CompleteYourKYC',
  subtitle: 'AddCash.LimitBreach.VerifyKyc.Modal.SubHeader.ToContinueTo',
  message: 'AddCash.LimitBreach.VerifyKyc.Modal.Message',
  button: 'Global.CompleteKYC',
} as const;

/**
 * Taken from the table once, when the module loads; the names are the table's own spelling and
 * have to match it.
 */
const {
  KYCVerifyPopupShown,
  KYCVerifPopupShownCloseButtonClicked,
  CompleteKYCCTAClickedOnVerifPopup,
} = ANALYTIC_EVENTS.MixPanel;

/**
 * Fixed for the module, so the effect below need not list it as a dependency.
 */
const source = KYC_PAGE_SOURCE.addCash;
/**
 * Fills the placeholder of both the subtitle and the message, so the two speak of the same
 * purpose.
 */
const purpose = KYC_VERIFY_SOURCE_HEADER_MAP[source];

interface LimitBreachKYCModalProps {
  isVisible: boolean;
  /**
   * Has to make `isVisible` false, since the sheet holds no visibility of its own.
   */
  handleClose: () => void;
  /** What else the player can do. */
  children?: ReactNode;
}

/** Asks for KYC from players who want to add more than they may without. */
export function LimitBreachKYCModal({
  isVisible,
  handleClose,
  children,
}: LimitBreachKYCModalProps) {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  // Keyed on visibility, because the sheet may be mounted long before it is shown. Other renders
  // while it is open send nothing, and opening it again reports again.
  useEffect(() => {
    if (isVisible) tellMixPanel(KYCVerifyPopupShown, { source });
  }, [isVisible]);
  // For the close button alone. The sheet's own dismissal calls `handleClose` directly and so is
  // not counted as a press of the button.
  const pressClose = () => {
    handleClose();
    tellMixPanel(KYCVerifPopupShownCloseButtonClicked, { source });
  };
  // Closes first, so that the sheet is not left open behind the KYC screen.
  const completeKyc = () => {
    handleClose();
    tellMixPanel(CompleteKYCCTAClickedOnVerifPopup, { source });
    openScreen(ROUTES.KYC, { source });
  };
  // `actions` renders nothing because the button is part of the content, where the children can
  // follow it.
  return (
    <BottomSheetScrollable isVisible={isVisible} handleClose={handleClose} actions={() => null}>
      <View style={styles.content}>
        <View style={styles.close}>
          <HeaderCloseButton size={SIZES.s_28} onPress={pressClose} />
        </View>
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {texts.title}
        </Text>
        <Text style={styles.subtitle}>{formatText(texts.subtitle, purpose)}</Text>
        <Image
          source={KycImages.KYCVerificationNoReward}
          style={styles.picture}
          resizeMode="contain"
        />
        <View style={styles.message}>
          <Image source={KycImages.SafeNSecure} style={styles.badge} resizeMode="contain" />
          <Text style={styles.messageText}>{formatText(texts.message, purpose)}</Text>
        </View>
        <View style={styles.action}>
          <ButtonPrimary title={texts.button} size="xxxlg" fullWidth onPress={completeKyc} />
        </View>
        {children}
      </View>
    </BottomSheetScrollable>
  );
}

/**
 * The close button lies over the content, and its `zIndex` keeps later siblings from covering it.
 * The badge is raised by `s_16`, half of its `s_32` height, so it straddles the upper border of
 * the message box; the larger top padding there keeps the text clear of its lower half.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: SIZES.s_16 },
  close: { position: 'absolute', top: 0, right: 0, zIndex: 1 },
  title: { color: COLORS.secondary1, fontSize: SIZES.s_24, textAlign: 'center' },
  subtitle: { color: COLORS.white, fontSize: SIZES.s_16, textAlign: 'center' },
  picture: { width: SIZES.s_160, height: SIZES.s_110, marginVertical: SIZES.s_16 },
  message: {
    alignSelf: 'stretch',
    marginTop: SIZES.s_16,
    padding: SIZES.s_12,
    paddingTop: SIZES.s_24,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.secondary1,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.darkGrey,
  },
  badge: {
    position: 'absolute',
    top: -SIZES.s_16,
    alignSelf: 'center',
    width: SIZES.s_32,
    height: SIZES.s_32,
  },
  messageText: {
    color: COLORS.whiteAccentWithOpacity70,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_18,
    textAlign: 'center',
  },
  action: { alignSelf: 'stretch', flexDirection: 'row', marginTop: SIZES.s_16 },
});
