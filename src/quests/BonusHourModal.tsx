/*
 * Presents the bonus hour in a bottom sheet: a picture, then either a congratulation or the
 * current status, then the instructions. `useBonusHour` holds the quest and the outcome of a
 * claim, and the modal only passes requests on and renders what comes back. Where it was opened
 * from decides whether the reward counts as won and what the button at the bottom does.
 */
import { Image, StyleSheet, View } from 'react-native';
import { BONUS_HOUR_WIDGET_ID } from '@/constants/banners';
import { ROUTES } from '@/constants/routes';
import { BONUS_HOUR_MODAL_VISIBILITY_SOURCE } from '@/constants/tooltips';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { ButtonGeneric } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { CloseButton } from '@/ui/modals/CloseButton';
import { BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS, COLORS, SIZES } from '@/ui/theme';
import { openScreen } from '@/utils/openScreen';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { BonusHourInstructions } from './bonusHour/BonusHourInstructions';
import { BonusHourStatus } from './bonusHour/BonusHourStatus';
import { Congratulation } from './bonusHour/Congratulation';
import { reportToBoth } from './bonusHour/reportToBoth';
import type { Quest } from './questsRecords';
import { useBonusHour } from './useBonusHour';

const textKeys = {
  viewMore: 'LobbyScreen.BonusHourModal.Text.Button',
  okay: 'Global.Text.Okay',
} as const;

const { BBubbleClaim, BBubbleRefreshClick, BBubbleTnC } = ANALYTIC_EVENTS.CleverTap;
/**
 * Taken out as constants so that the `source` prop can be typed by exactly these two values.
 */
const { bonusHourBubble, offersTnC } = BONUS_HOUR_MODAL_VISIBILITY_SOURCE;

interface BonusHourModalProps {
  isVisible: boolean;
  /** Who opens it from the offer's terms has just claimed the reward. */
  source: typeof bonusHourBubble | typeof offersTnC;
  /**
   * The modal does not hide itself; the owner has to set `isVisible` to false in answer to this
   * call.
   */
  handleClose: () => void;
}

/** Explains the bonus hour, shows what it has brought and lets the player claim it. */
export function BonusHourModal({ isVisible, source, handleClose }: BonusHourModalProps) {
  const texts = useResourceController(textKeys);
  const bonusHour = useBonusHour();
  const { quest, earnedAmount, fetchBonusHourQuests } = bonusHour;
  const isTestUser = useIsTestUser();

  // The result of the claim is not needed here, because success reaches the view through
  // `isClaimed`. The event is therefore reported after a refused claim as well, as long as `claim`
  // itself does not throw. The quest comes in as an argument, so the claim concerns the one that
  // was on screen at the press.
  const claim = useOneAtATime(async (hour: Quest) => {
    await bonusHour.claim(hour);
    reportToBoth(BBubbleClaim);
  });
  // Reported only after the fetch has ended, so a refresh that throws leaves no event.
  const refresh = async () => {
    await fetchBonusHourQuests();
    reportToBoth(BBubbleRefreshClick);
  };
  // Opens the terms and closes the sheet in the same press, so the player does not find it lying
  // over the new screen.
  const viewMore = () => {
    openScreen(ROUTES.OffersTnc, { tncId: BONUS_HOUR_WIDGET_ID });
    handleClose();
    reportToBoth(BBubbleTnC);
  };
  const isFromBubble = source === bonusHourBubble;
  // From the terms the reward counts as won without asking the hook; from the bubble it depends on
  // `isClaimed`. For example, 12 earned and claimed gives the congratulation, while 12 earned and
  // unclaimed gives the status with its claim button.
  const isWon = !isFromBubble || bonusHour.isClaimed;
  // The two middle blocks exclude each other through `isWon`. A won hour with an amount of 0 shows
  // neither, and without a quest the instructions are left out too. The button leads on to the
  // terms when the sheet came from the bubble, but merely closes it when the player came from
  // there.
  return (
    <BottomSheetScrollable
      isVisible={isVisible}
      handleClose={handleClose}
      headerContainer={() => (
        <View style={styles.close}>
          <CloseButton onPress={handleClose} />
        </View>
      )}
      actions={() => (
        <ButtonGeneric
          title={isFromBubble ? texts.viewMore : texts.okay}
          size="xxlg"
          fullWidth
          bgGradientColors={BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS.info}
          textStyles={[styles.buttonText]}
          onPress={isFromBubble ? viewMore : handleClose}
        />
      )}
      footerContainerStyle={styles.footer}
      scrollViewContainerStyle={styles.scroll}
    >
      <View style={styles.content}>
        <Image
          source={isTestUser ? appImages.ruvaRozoHourBubble : appImages.bonusHourBubble}
          style={styles.picture}
        />
        {isWon && earnedAmount > 0 ? <Congratulation amount={earnedAmount} /> : null}
        {quest && !isWon ? (
          <BonusHourStatus
            quest={quest}
            earnedAmount={earnedAmount}
            isMissed={bonusHour.isMissed}
            isClaiming={bonusHour.isClaiming}
            onClaim={() => claim(quest)}
            onRefresh={refresh}
          />
        ) : null}
        {quest ? <BonusHourInstructions quest={quest} /> : null}
      </View>
    </BottomSheetScrollable>
  );
}

/**
 * Either picture is fitted into the same box without distortion, so the content below starts at
 * the same height for test users and others.
 */
const styles = StyleSheet.create({
  close: { alignItems: 'flex-end', paddingHorizontal: SIZES.s_16 },
  scroll: { marginBottom: SIZES.s_64 },
  footer: { flexDirection: 'row', paddingBottom: SIZES.s_12 },
  buttonText: { color: COLORS.white },
  content: { gap: SIZES.s_16, paddingBottom: SIZES.s_12 },
  picture: { alignSelf: 'center', width: SIZES.s_80, height: SIZES.s_98, resizeMode: 'contain' },
});
