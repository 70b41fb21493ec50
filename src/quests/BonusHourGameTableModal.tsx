/*
 * Shows the bonus hour inside a game table's sheet, with a toggle for its rules. `useBonusHour`
 * supplies the quest, its figures and the requests; `TableStatus` displays them and calls back to
 * claim or refresh. Both actions are reported with the table's variant once their request has
 * ended.
 */
import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { hitSlops } from '@/constants/layout';
import { CLAIM_BONUS_HOUR_QUEST_DEBOUNCE_INTERVAL } from '@/constants/timing';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useFirstOfPresses } from '@/foundation/useFirstOfPresses';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { appImages } from '@/ui/images/appImages';
import { TouchableView } from '@/ui/TouchableView';
import { SIZES } from '@/ui/theme';
import { useLastWord } from '@/utils/useLastWord';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { reportToBoth } from './bonusHour/reportToBoth';
import { TableRules } from './bonusHour/TableRules';
import { TableStatus } from './bonusHour/TableStatus';
import { rewardLine } from './questReward';
import type { Quest } from './questsRecords';
import { useBonusHour } from './useBonusHour';

const textKeys = { rules: 'VantorSDK.Modal.BonusHour.Text.HowItWorks' } as const;

const { BHGTFABClaim, BHGTFABRefreshClick } = ANALYTIC_EVENTS.MixPanel;

interface BonusHourGameTableModalProps {
  currentTableVariantId: number;
}

/** The bonus hour in a sheet of the game table, which opens and closes it. */
export function BonusHourGameTableModal({ currentTableVariantId }: BonusHourGameTableModalProps) {
  const texts = useResourceController(textKeys);
  const isTestUser = useIsTestUser();
  // The two requests are taken out here because the remaining fields are spread onto
  // `TableStatus`, which gets its own callbacks for them.
  const { claim, fetchBonusHourQuests, ...bonusHour } = useBonusHour();
  const { quest } = bonusHour;
  const [areRulesShown, setAreRulesShown] = useState(false);
  const sayLast = useLastWord();
  const report = (event: string) => reportToBoth(event, { gameVariant: currentTableVariantId });

  // `earnedAmount` belongs to the render whose press started the claim. If the server then answers
  // with a progress of 0, the message still names the amount claimed, such as ₹25. The event is
  // reported for a claim that returned false too; only the message depends on success.
  const claimReward = useOneAtATime(async (hour: Quest) => {
    if (await claim(hour)) {
      sayLast(rewardLine({ bonus: bonusHour.earnedAmount }, isTestUser));
    }
    report(BHGTFABClaim);
  });
  // Two guards work together: this one ignores presses that follow the first too closely, even if
  // its claim has already failed, and `claimReward` covers a claim that takes longer than the
  // interval.
  const pressClaim = useFirstOfPresses(() => {
    if (quest) void claimReward(quest);
  }, CLAIM_BONUS_HOUR_QUEST_DEBOUNCE_INTERVAL);
  const refresh = async () => {
    await fetchBonusHourQuests();
    report(BHGTFABRefreshClick);
  };

  // Needed to scroll from the size callback, which runs after the opened rules have been laid out
  // and so knows the new end of the page.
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
        {...bonusHour}
        variantId={currentTableVariantId}
        onClaim={pressClaim}
        onRefresh={refresh}
      />
      {areRulesShown && quest ? <TableRules quest={quest} /> : null}
    </ScrollView>
  );
}

/**
 * The info button is taken out of the flow, so it adds no row above the picture, and its `zIndex`
 * keeps it on top where the two could overlap.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.s_8, padding: SIZES.s_12 },
  info: { position: 'absolute', top: SIZES.s_12, right: SIZES.s_12, zIndex: 1 },
  infoIcon: { width: SIZES.s_20, height: SIZES.s_20 },
  picture: { alignSelf: 'center', width: SIZES.s_50, height: SIZES.s_60, resizeMode: 'contain' },
});
