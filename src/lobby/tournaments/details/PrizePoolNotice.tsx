/*
 * Puts an information button beside the prizes when the pool has been changed, with a bubble that
 * explains it. The bubble can open in two ways: the tooltip arbitration shows it, or the player
 * presses the button. Local state holds the press, the arbitrated tooltip holds the other, and
 * closing resets both. Without a changed pool nothing is rendered.
 */
import type { TournamentRecord } from '@gameplay-sdk';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { useArbitratedTooltip } from '@/overlays/tooltips/useArbitratedTooltip';
import { appImages } from '@/ui/images/appImages';
import { LobbyIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { TooltipBubble } from '@/ui/TooltipBubble';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';

const textKeys = {
  header: 'Tournament.Text.PrizePoolUpdatedHeader',
  details: 'Tournament.Text.PrizePoolUpdatedDetails',
} as const;

/** Explains why the prizes are no longer those that were announced. */
export function PrizePoolNotice({ id, tournament }: { id: number; tournament: TournamentRecord }) {
  const texts = useResourceController(textKeys);
  // A tournament that lacks the flag counts as unchanged.
  const { groupId, tournamentGroupTypeId: groupType, isPrizePoolUpdated = false } = tournament;
  // True from the player's press until the bubble closes, whatever the arbitration decides.
  const [isWanted, setIsWanted] = useState(false);
  // Called even when there is nothing to explain, because hooks can't follow the early return
  // below. `hasCause` then tells the arbitration that this tooltip has no reason to appear.
  const tooltip = useArbitratedTooltip(TOOLTIP_TYPES.PRIZE_POOL_UPDATED_TOOLTIP, {
    hasCause: isPrizePoolUpdated,
    isInSight: true,
    onShown: noop,
  });
  if (!isPrizePoolUpdated) return null;
  // Only a press is recorded as a click; a bubble that opens through the arbitration doesn't pass
  // through here.
  const explain = () => {
    setIsWanted(true);
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.TournamentRevisedPrizePoolClicked, {
      tournamentId: id,
      groupId,
      groupType,
      from: 'lobby',
    });
  };
  // The spread comes first so that `isVisible` and `onClose` below replace the tooltip's own
  // values. In the other order a press would set the state without opening the bubble.
  return (
    <TooltipBubble
      {...tooltip}
      isVisible={isWanted || tooltip.isVisible}
      onClose={() => {
        // Both sources have to be reset, since either one keeps the bubble open. If the player
        // presses while the tooltip is already showing, clearing just `isWanted` would leave
        // `false || true`.
        setIsWanted(false);
        tooltip.onClose();
      }}
      content={(close) => (
        <View style={styles.notice}>
          <View>
            <Text weight="bold" style={styles.text}>
              {texts.header}
            </Text>
            <Text weight="regular" style={styles.text}>
              {texts.details}
            </Text>
          </View>
          <TouchableView accessibilityLabel="Close" accessibilityRole="button" onPress={close}>
            <Image source={appImages.closeCircle} style={styles.icon} />
          </TouchableView>
        </View>
      )}
    >
      <TouchableView
        accessibilityLabel={texts.header}
        accessibilityRole="button"
        hitSlop={SIZES.s_10}
        onPress={explain}
      >
        <Image source={LobbyIcons.InformationButton} style={styles.icon} />
      </TouchableView>
    </TooltipBubble>
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', gap: SIZES.s_8 },
  text: { color: COLORS.support3, fontSize: readable(SIZES.s_10), lineHeight: SIZES.s_14 },
  icon: { width: SIZES.s_16, height: SIZES.s_16 },
});
