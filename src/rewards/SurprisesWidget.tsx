/*
 * Puts a heading over the strip of surprise tiles and feeds it with counts. The hook supplies a
 * total, an active and a claimed number for each kind: the total goes on the tile, the active
 * number on its badge, and the claimed and active ones into the report of a tap.
 */
import { Image, StyleSheet, View } from 'react-native';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { useIsTabOpen } from '@/lobby/useIsTabOpen';
import { useResourceController } from '@/locale';
import { rewardImages } from '@/ui/images/rewardImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { Surprises } from './Surprises';
import { useSurpriseCounts } from './useSurpriseCounts';

const textKeys = { title: 'VariableRewards.Text.Surprises' } as const;

/** Scratch cards and spins among the ways to earn, with how many wait to be opened. */
export function SurprisesWidget() {
  const texts = useResourceController(textKeys);
  // The counts depend on whether the earning tab is open, so returning to it brings them up to
  // date. Until the server has answered, the totals are missing and the tiles show a dash.
  const { scratchCards, spins } = useSurpriseCounts(useIsTabOpen(LOBBY_TAB_INDEXES.earnMoney));
  // Passing `reported` replaces the default of `Surprises`, which would send the totals under
  // other names.
  return (
    <View style={styles.widget}>
      <View style={styles.heading}>
        <Image source={rewardImages.surprisesWidgetIcon} style={styles.icon} />
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {texts.title}
        </Text>
      </View>
      <Surprises
        scratchCards={scratchCards.total}
        spins={spins.total}
        open={{ scratchCards: scratchCards.active, spins: spins.active }}
        fromScreen="Earn Money"
        reported={{
          scratchCards: {
            claimedScratchCardCount: scratchCards.claimed,
            activeScratchCardCount: scratchCards.active,
          },
          // The service knows the property by this spelling.
          spins: { clamiedSpinTheWheelCount: spins.claimed, activeSpinTheWheelCount: spins.active },
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  widget: { gap: SIZES.s_8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  icon: { width: SIZES.s_16, height: SIZES.s_16 },
  title: { color: COLORS.white, fontSize: SIZES.s_14, textTransform: 'uppercase' },
});
