/*
 * Draws the body of a KYC prompt over a picture: an optional close icon and header, a sub-header,
 * the reward row, a framed message and one button. A press on the button runs `complete`, which
 * closes the prompt through the store, tells the caller, reports the click and opens the KYC
 * screen last. `source` runs through all of this: it picks the layout and goes along with both the
 * analytics event and the route.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { ROUTES } from '@/constants/routes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { useAppDispatch } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { appImages, KycImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { openScreen } from '@/utils/openScreen';
import { setVerifyKYCModalVisibility } from '../promptActions';
import { RewardRow } from './RewardRow';

const textKeys = { complete: 'Global.CompleteKYC' } as const;

interface KYCVerificationModalContentProps {
  headerText?: string;
  subHeaderText: string;
  message: string;
  /** Why KYC is asked for; the KYC screen gets it too. */
  source?: string;
  /**
   * Called as a plain function during the render, so a hook inside it would count among this
   * component's own and upset their order when the prop comes or goes.
   */
  closeIcon?: () => ReactNode;
  /** The player goes to their KYC. */
  onLeave?: () => void;
}

/** Says what KYC is good for and leads to it. */
export function KYCVerificationModalContent({
  headerText,
  subHeaderText,
  message,
  source,
  closeIcon,
  onLeave = noop,
}: KYCVerificationModalContentProps) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const complete = () => {
    // Nothing waits for this dispatch, so the steps below run in the same press.
    void dispatch(setVerifyKYCModalVisibility(false));
    // Runs before the KYC screen opens, so the caller can still act from where the player stands.
    onLeave();
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.CompleteKYCCTAClickedOnVerifPopup, { source });
    // Leads there from a game table as well.
    openScreen(ROUTES.KYC, { source });
  };
  // Any other source, and none at all, gives the taller lobby layout.
  const isOnTable = source === KYC_PAGE_SOURCE.gameTable;
  return (
    <PictureBackground
      source={appImages.modalBackground}
      style={[styles.content, isOnTable ? styles.onTable : styles.inLobby]}
    >
      {closeIcon?.()}
      <View style={styles.headers}>
        {headerText ? (
          <Text weight="bold" accessibilityRole="header" style={styles.header}>
            {headerText}
          </Text>
        ) : null}
        <Text style={[styles.subHeader, isOnTable && styles.smallSubHeader]}>{subHeaderText}</Text>
      </View>
      <RewardRow />
      <Message text={message} />
      <View style={styles.action}>
        <ButtonPrimary title={texts.complete} size="xxxlg" fullWidth onPress={complete} />
      </View>
    </PictureBackground>
  );
}

/**
 * The frame's padding of `s_1` leaves the gradient visible as a thin border around the inner view.
 * The shield comes after the message so that it is painted over it.
 */
const Message = ({ text }: { text: string }) => (
  <Gradient colors={[COLORS.secondary2, COLORS.transparent]} style={styles.frame}>
    <View style={styles.message}>
      <Text style={styles.messageText}>{text}</Text>
    </View>
    <View style={styles.shieldPlace}>
      <Image source={KycImages.SafeNSecure} style={styles.shield} resizeMode="contain" />
    </View>
  </Gradient>
);

/**
 * Size, radius and offset all derive from this. With 24 the circle has a radius of 12 and a top of
 * -12, so its centre lies on the frame's upper edge.
 */
const shieldSize = SIZES.s_24;

/**
 * `overflow: 'hidden'` in `content` cuts the picture to the rounded corners that `onTable` or
 * `inLobby` adds.
 */
const styles = StyleSheet.create({
  content: {
    justifyContent: 'space-between',
    paddingHorizontal: SIZES.s_20,
    paddingBottom: SIZES.s_20,
    overflow: 'hidden',
  },
  onTable: {
    height: SIZES.s_270,
    aspectRatio: 4 / 3,
    borderBottomLeftRadius: SIZES.s_8,
    borderBottomRightRadius: SIZES.s_8,
    paddingTop: SIZES.s_12,
  },
  inLobby: { height: SIZES.s_380, paddingTop: SIZES.s_32, borderRadius: SIZES.s_12 },
  headers: { gap: SIZES.s_8 },
  header: { color: COLORS.white, fontSize: SIZES.s_20, textAlign: 'center' },
  subHeader: { color: COLORS.white, fontSize: SIZES.s_16, textAlign: 'center' },
  smallSubHeader: { fontSize: SIZES.s_14 },
  frame: { padding: SIZES.s_1, borderRadius: SIZES.s_12 },
  message: {
    paddingVertical: SIZES.s_16,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.primary3,
  },
  messageText: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_16,
    textAlign: 'center',
  },
  shieldPlace: {
    position: 'absolute',
    top: -shieldSize / 2,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: shieldSize,
    height: shieldSize,
    borderRadius: shieldSize / 2,
    backgroundColor: COLORS.primary3,
  },
  shield: { width: SIZES.s_16, height: SIZES.s_16 },
  action: { flexDirection: 'row' },
});
