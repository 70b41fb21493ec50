import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { BONUS_HOUR_WIDGET_ID } from '@/constants/banners';
import { QUEST_STATUS } from '@/constants/quests';
import { ROUTES } from '@/constants/routes';
import { BONUS_HOUR_MODAL_VISIBILITY_SOURCE } from '@/constants/tooltips';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { tellFailure } from '@/core/toast';
import { getPromotionsFromTovrin } from '@/lobby/promotionsApi';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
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
  failure: 'Global.Text.GenericError',
} as const;

const { BBubbleClaim, BBubbleRefreshClick, BBubbleTnC } = ANALYTIC_EVENTS.CleverTap;
const { bonusHourBubble, offersTnC } = BONUS_HOUR_MODAL_VISIBILITY_SOURCE;

interface BonusHourModalProps {
  isVisible: boolean;
  /** Who opens it from the offer's terms has just claimed the reward. */
  source: typeof bonusHourBubble | typeof offersTnC;
  handleClose: () => void;
}

/** Explains the bonus hour, shows what it has brought and lets the player claim it. */
export function BonusHourModal({ isVisible, source, handleClose }: BonusHourModalProps) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const { quest, earnedAmount, fetchBonusHourQuests, claim } = useBonusHour();
  const [isClaiming, setIsClaiming] = useState(false);
  const [claimedId, setClaimedId] = useState<number>();
  const isTestUser = useIsTestUser();

  const claimReward = useOneAtATime(async ({ questId }: Quest) => {
    setIsClaiming(true);
    try {
      await claim(questId);
      setClaimedId(questId);
      void dispatch(getPromotionsFromTovrin());
    } catch (error) {
      tellFailure(error, texts.failure);
      Logger.write('Error from claim quest in BonusHourModal', error);
    }
    setIsClaiming(false);
    reportToBoth(BBubbleClaim);
  });
  const refresh = async () => {
    await fetchBonusHourQuests();
    reportToBoth(BBubbleRefreshClick);
  };
  const viewMore = () => {
    openScreen(ROUTES.OffersTnc, { tncId: BONUS_HOUR_WIDGET_ID });
    handleClose();
    reportToBoth(BBubbleTnC);
  };
  const isFromBubble = source === bonusHourBubble;
  const isWon =
    !isFromBubble ||
    (quest && (quest.questId === claimedId || quest.status === QUEST_STATUS.CLAIMED));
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
            isClaiming={isClaiming}
            onClaim={() => claimReward(quest)}
            onRefresh={refresh}
          />
        ) : null}
        {quest ? <BonusHourInstructions quest={quest} /> : null}
      </View>
    </BottomSheetScrollable>
  );
}

const styles = StyleSheet.create({
  close: { alignItems: 'flex-end', paddingHorizontal: SIZES.s_16 },
  scroll: { marginBottom: SIZES.s_64 },
  footer: { flexDirection: 'row', paddingBottom: SIZES.s_12 },
  buttonText: { color: COLORS.white },
  content: { gap: SIZES.s_16, paddingBottom: SIZES.s_12 },
  picture: { alignSelf: 'center', width: SIZES.s_80, height: SIZES.s_98, resizeMode: 'contain' },
});
