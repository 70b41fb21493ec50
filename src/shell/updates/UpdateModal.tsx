/*
 * Offers an update of the app in a sheet that is either optional or mandatory, and reports to
 * analytics that it was seen and how the player answered. It neither decides nor downloads: the
 * owner passes in the state and two handlers, and the sheet follows. One value, mustStay, rules
 * each way of closing it, while isDownloading swaps the buttons for a progress bar. Below the text
 * stands a link to the website for those who update by hand.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { VELQUARON_WEBSITE_URL } from '@/constants/webAddresses';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { ButtonPrimary, ButtonTransparent } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { openWebsite } from '@/utils/appLinks';
import { DownloadProgress } from './DownloadProgress';

const textKeys = {
  main: 'MyProfile.UpdateModal.MainText',
  secondary: 'MyProfile.UpdateModal.SecondaryText',
  bullet1Heading: 'MyProfile.UpdateModal.Bullet1.Heading',
  bullet1Text: 'MyProfile.UpdateModal.Bullet1.Text',
  bullet2Heading: 'MyProfile.UpdateModal.Bullet2.Heading',
  bullet2Text: 'MyProfile.UpdateModal.Bullet2.Text',
  later: 'Global.Text.Later',
  install: 'Global.Text.Install',
} as const;

/**
 * The line is expected to contain the website's text as well, since WebsiteLine looks for the one
 * inside the other.
 */
const websiteKeys = {
  line: 'MyProfile.UpdateModal.LinkText',
  website: 'Global.Text.Velquaron.Url',
} as const;

/**
 * Hard stands for a mandatory update and soft for an optional one; each has its own event for
 * being seen and for the answer.
 */
const {
  HardUpgradeNudgeSeen,
  SoftUpgradeNudgeSeen,
  HardUpgradeNudgeInstallButtonClicked,
  SoftUpgradeNudgeResponse,
} = ANALYTIC_EVENTS.MixPanel;

/**
 * The owner holds all of this state; pressing a button changes nothing in the sheet until new
 * props come back.
 */
interface UpdateModalProps {
  isVisible: boolean;
  /** The player may not put the update off. */
  isMandatory: boolean;
  /**
   * Holds the sheet open even when the update is optional.
   */
  isDownloading: boolean;
  /** Percent. */
  progress: number;
  /**
   * Called for the Later button, the close button and the sheet's own closing alike, so it must
   * suit all three.
   */
  handleLater: () => void;
  handleInstall: () => void;
}

export function UpdateModal({
  isVisible,
  isMandatory,
  isDownloading,
  progress,
  handleLater,
  handleInstall,
}: UpdateModalProps) {
  const texts = useResourceController(textKeys);
  // Reported each time the sheet comes into view, not with each render; a sheet that turns
  // mandatory while visible is reported again, as hard.
  useEffect(() => {
    if (isVisible) tellMixPanel(isMandatory ? HardUpgradeNudgeSeen : SoftUpgradeNudgeSeen);
  }, [isVisible, isMandatory]);

  // An optional update can be put off until its download starts: with isMandatory false and
  // isDownloading true the sheet stays, just as for a mandatory one.
  const mustStay = isMandatory || isDownloading;
  const install = () => {
    handleInstall();
    if (isMandatory) tellMixPanel(HardUpgradeNudgeInstallButtonClicked);
    else tellMixPanel(SoftUpgradeNudgeResponse, { action: 'upgrade' });
  };
  // Only the soft event is needed, as the Later button is not drawn for a mandatory update.
  const putOff = () => {
    handleLater();
    tellMixPanel(SoftUpgradeNudgeResponse, { action: 'later' });
  };
  // Three outcomes: the bar during a download, Install alone for a mandatory update, Later and
  // Install for an optional one.
  const actions = () => {
    if (isDownloading) return <DownloadProgress percent={progress} />;
    return (
      <View style={styles.buttons}>
        {isMandatory ? null : (
          <ButtonTransparent
            title={texts.later}
            size="xlg"
            color={COLORS.white}
            fullWidth
            onPress={putOff}
          />
        )}
        <ButtonPrimary title={texts.install} size="xlg" fullWidth onPress={install} />
      </View>
    );
  };

  // When the sheet must stay, the swipe, the close handler and the close button go together;
  // leaving one of them would let the player out of a mandatory update.
  return (
    <BottomSheet
      isVisible={isVisible}
      modalImportance={mustStay ? MODAL_IMPORTANCE.high : MODAL_IMPORTANCE.low}
      swipeDirection={mustStay ? [] : 'down'}
      // To close it is to put the update off, which only the player does.
      isFilledIn
      handleClose={mustStay ? undefined : handleLater}
      actions={actions}
    >
      {mustStay ? null : (
        <View style={styles.close}>
          <CloseButton onPress={handleLater} />
        </View>
      )}
      <Image source={appImages.updateAppModal} style={styles.picture} resizeMode="contain" />
      <Text weight="bold" accessibilityRole="header" style={styles.main}>
        {texts.main}
      </Text>
      <Text style={styles.secondary}>{texts.secondary}</Text>
      <Bullet heading={texts.bullet1Heading} text={texts.bullet1Text} />
      <Bullet heading={texts.bullet2Heading} text={texts.bullet2Text} />
      <WebsiteLine />
    </BottomSheet>
  );
}

/** Where to get the update by hand. */
function WebsiteLine() {
  const { line, website } = useResourceController(websiteKeys);
  // Cuts the line around the website so that only that part can be pressed: "Get it from our site
  // today" with "our site" gives "Get it from " and " today". If a translation lacks the website's
  // text, the whole line comes first and the link follows it.
  const [before, after] = line.split(website, 2);
  return (
    <Text style={styles.fallback}>
      {before}
      <Text
        accessibilityRole="link"
        style={styles.link}
        onPress={() => openWebsite(VELQUARON_WEBSITE_URL)}
      >
        {website}
      </Text>
      {after}
    </Text>
  );
}

/**
 * One picture beside a heading and its text; the texts take the width that is left, so long ones
 * wrap instead of pushing past the edge.
 */
const Bullet = ({ heading, text }: { heading: string; text: string }) => (
  <View style={styles.bullet}>
    <Image source={appImages.updateAppModalFeatureBullet} style={styles.bulletPicture} />
    <View style={styles.bulletTexts}>
      <Text weight="bold" style={styles.bulletHeading}>
        {heading}
      </Text>
      <Text style={styles.bulletText}>{text}</Text>
    </View>
  </View>
);

/**
 * The close button is taken out of the flow and raised by its zIndex, so it lies over the corner
 * without moving the picture down.
 */
const styles = StyleSheet.create({
  close: { position: 'absolute', top: SIZES.s_4, right: 0, zIndex: 1 },
  picture: { height: SIZES.s_64, alignSelf: 'center', marginTop: SIZES.s_8 },
  main: {
    marginTop: SIZES.s_16,
    color: COLORS.white,
    fontSize: SIZES.s_18,
    textAlign: 'center',
  },
  secondary: {
    marginTop: SIZES.s_4,
    marginBottom: SIZES.s_8,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    textAlign: 'center',
  },
  bullet: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12, marginTop: SIZES.s_12 },
  bulletPicture: { width: SIZES.s_24, height: SIZES.s_24 },
  bulletTexts: { flex: 1 },
  bulletHeading: { color: COLORS.white, fontSize: SIZES.s_14 },
  bulletText: { color: COLORS.whiteAccentWithOpacity70, fontSize: SIZES.s_12 },
  fallback: {
    marginVertical: SIZES.s_16,
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_18,
    textAlign: 'center',
  },
  link: { color: COLORS.accent5 },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: SIZES.s_12 },
});
