import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { hitSlops } from '@/constants/layout';
import { CLAIM_BONUS_HOUR_QUEST_DEBOUNCE_INTERVAL } from '@/constants/timing';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { tellFailure } from '@/core/toast';
import { runAt } from '@/foundation/runAt';
import { useFirstOfPresses } from '@/foundation/useFirstOfPresses';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { appImages } from '@/ui/images/appImages';
import { TouchableView } from '@/ui/TouchableView';
import { SIZES } from '@/ui/theme';
import { reportToBoth } from './bonusHour/reportToBoth';
import { TableRules } from './bonusHour/TableRules';
import { TableStatus } from './bonusHour/TableStatus';
import { useBonusHour } from './useBonusHour';

const textKeys = {
  rules: 'VantorSDK.Modal.BonusHour.Text.HowItWorks',
  failure: 'Global.Text.GenericError',
} as const;

const { BHGTFABClaim, BHGTFABRefreshClick } = ANALYTIC_EVENTS.MixPanel;

interface BonusHourGameTableModalProps {
  currentTableVariantId: number;
}

/** The bonus hour in a sheet of the game table, which opens and closes it. */
export function BonusHourGameTableModal({ currentTableVariantId }: BonusHourGameTableModalProps) {
  const texts = useResourceController(textKeys);
  const isTestUser = useIsTestUser();
  const { quest, earnedAmount, fetchBonusHourQuests, claim } = useBonusHour();
  const [areRulesShown, setAreRulesShown] = useState(false);
  const [isClaimed, setIsClaimed] = useState(false);
  const isClaimOver = useIsClaimOver(quest?.claimTime);
  const report = (event: string) => reportToBoth(event, { gameVariant: currentTableVariantId });

  const claimReward = async (questId: number) => {
    try {
      await claim(questId);
      setIsClaimed(true);
    } catch (error) {
      tellFailure(error, texts.failure);
      Logger.write('Error from claim quest in BonusHourModal', error);
    }
    report(BHGTFABClaim);
  };
  const pressClaim = useFirstOfPresses(() => {
    if (quest) void claimReward(quest.questId);
  }, CLAIM_BONUS_HOUR_QUEST_DEBOUNCE_INTERVAL);
  const refresh = async () => {
    await fetchBonusHourQuests();
    report(BHGTFABRefreshClick);
  };

  const page = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={page}
      // Rules that open out of sight would look like a dead button.
      onContentSizeChange={() => areRulesShown && page.current?.scrollToEnd()}
      contentContainerStyle={styles.page}
    >
      <TouchableView
        accessibilityLabel={texts.rules}
        accessibilityRole="button"
        hitSlop={hitSlops.infoIcon}
        onPress={() => setAreRulesShown(!areRulesShown)}
        style={styles.info}
      >
        <Image source={appImages.InformationTransparent} style={styles.infoIcon} />
      </TouchableView>
      <Image
        source={isTestUser ? appImages.ruvaRozoHourBubble : appImages.bonusHourBubble}
        style={styles.picture}
      />
      <TableStatus
        quest={quest}
        variantId={currentTableVariantId}
        earnedAmount={earnedAmount}
        isClaimed={isClaimed}
        isClaimOver={isClaimOver}
        onClaim={pressClaim}
        onRefresh={refresh}
      />
      {areRulesShown && quest ? <TableRules quest={quest} /> : null}
    </ScrollView>
  );
}

/** Once the time for a claim is over it stays so until the sheet is opened again. */
function useIsClaimOver(claimTime?: string): boolean {
  const [isOver, setIsOver] = useState(false);
  useEffect(
    () => (claimTime ? runAt(Date.parse(claimTime), () => setIsOver(true)) : undefined),
    [claimTime],
  );
  return isOver;
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_8, padding: SIZES.s_12 },
  info: { position: 'absolute', top: SIZES.s_12, right: SIZES.s_12, zIndex: 1 },
  infoIcon: { width: SIZES.s_20, height: SIZES.s_20 },
  picture: { alignSelf: 'center', width: SIZES.s_50, height: SIZES.s_60, resizeMode: 'contain' },
});
