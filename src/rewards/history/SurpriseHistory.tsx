/*
 * Lays out a list of surprises as a grid, or shows a spinner, an error or an empty state when
 * there is nothing to lay out. The caller supplies the rewards, the summary, the drawing of each
 * tile and what a tap does, so the same screen can serve scratch cards and wheels. On mount it
 * also goes through the location gate, which is handed the step that opens a reward promised by
 * the route's show parameter. A player who turned back at the gate is taken off the screen.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { ErrorComponent } from '@/components/ErrorComponent';
import { SupportLine } from '@/components/SupportLine';
import { useScreenParameters } from '@/components/useScreenParameters';
import { VARIABLE_REWARD_STATE, VARIABLE_REWARDS_DEFAULT } from '@/constants/rewards';
import type { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';
import type { LocationOccasion } from '@/location/occasions';
import { passLocationGate } from '@/location/passLocationGate';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { openingOrder } from '../surpriseOrder';
import type { VariableReward } from '../variableRewardsRecords';

const textKeys = { none: 'ScratchCards.Text.NoRewardsTitle' } as const;
const { SHOW_FIRST_ACTIVE, SHOW_FIRST_EXPIRY } = VARIABLE_REWARDS_DEFAULT;

interface SurpriseHistoryProps {
  /**
   * Drawn in the order given. The order also matters for SHOW_FIRST_ACTIVE, which looks at the
   * first entry alone.
   */
  rewards: readonly VariableReward[];
  isLoading: boolean;
  /** Whether one of their lists could not be fetched. */
  hasFailed: boolean;
  onTryAgain: () => void;
  occasion: LocationOccasion;
  summary: ReactNode;
  emptyPicture: ImageSourcePropType;
  /**
   * Read out by screen readers for each tile, as the tiles are told apart only by what drawTile
   * draws.
   */
  tileName: string;
  drawTile: (reward: VariableReward) => ReactNode;
  onTap: (reward: VariableReward) => void;
  /** Opens a reward that the player was promised on the way here. */
  open: (reward: VariableReward) => void;
}

/** All of a player's surprises of one kind, for those who are where they may have them. */
export function SurpriseHistory({
  rewards,
  isLoading,
  hasFailed,
  onTryAgain,
  occasion,
  summary,
  emptyPicture,
  tileName,
  drawTile,
  onTap,
  open,
}: SurpriseHistoryProps) {
  const texts = useResourceController(textKeys);
  const { show } = useScreenParameters<
    typeof ROUTES.ScratchCardsHistory | typeof ROUTES.SpinTheWheelHistory
  >();
  // An effect event sees the rewards and the show parameter of the latest render. As ordinary
  // dependencies of the effect below they would send the player through the gate again with each
  // new list.
  const openPromised = useEffectEvent(async () => {
    // Looked up once, when the gate calls back; if nothing fits in the list at that time, nothing
    // opens.
    const promised = promisedReward(rewards, show);
    if (promised) open(promised);
  });
  const navigation = useNavigation();
  // The verdict can come late, when the player has already gone elsewhere. Without the focus
  // check, goBack could then close a different screen.
  const leave = useEffectEvent(() => navigation.isFocused() && navigation.goBack());
  useEffect(() => {
    void passLocationGate(occasion, async () => openPromised()).then((verdict) => {
      // Both conditions are needed: a dropped passage without a turning back leaves the player
      // here.
      if (verdict.answer === 'dropped' && verdict.hasTurnedBack) leave();
    });
  }, [occasion]);

  // A refresh with rewards already on show keeps the grid instead of flashing a spinner.
  if (rewards.length === 0 && isLoading) {
    return (
      <FullScreenGradient>
        <Spinner />
      </FullScreenGradient>
    );
  }
  // Nothing is loading any more, so an empty list means either a failure, which can be tried
  // again, or truly no rewards. If one list failed but the other brought rewards, this is passed
  // by and the grid shows without an error.
  if (rewards.length === 0) {
    return (
      <FullScreenGradient>
        {hasFailed ? (
          <ErrorComponent onTryAgain={onTryAgain} />
        ) : (
          <View style={styles.none}>
            <Image source={emptyPicture} resizeMode="contain" style={styles.picture} />
            <Text weight="bold" style={styles.noneText}>
              {texts.none}
            </Text>
            <SupportLine />
          </View>
        )}
      </FullScreenGradient>
    );
  }
  return (
    <FullScreenGradient>
      {summary}
      <ScrollView>
        <View style={styles.grid}>
          {rewards.map((reward) => (
            <TouchableView
              key={reward.allocationId}
              accessibilityLabel={tileName}
              accessibilityRole="button"
              onPress={() => onTap(reward)}
            >
              {drawTile(reward)}
            </TouchableView>
          ))}
        </View>
        <SupportLine />
      </ScrollView>
    </FullScreenGradient>
  );
}

/**
 * For SHOW_FIRST_EXPIRY the first in openingOrder is taken, not the first on screen. For
 * SHOW_FIRST_ACTIVE the first on screen must itself be active: claimed followed by active gives
 * undefined, and so does an empty list. Any other show value promises nothing.
 */
function promisedReward(rewards: readonly VariableReward[], show?: string) {
  if (show === SHOW_FIRST_EXPIRY) return openingOrder(rewards)[0];
  const [first] = rewards;
  const isOpen = first?.state === VARIABLE_REWARD_STATE.ACTIVE;
  return show === SHOW_FIRST_ACTIVE && isOpen ? first : undefined;
}

const styles = StyleSheet.create({
  none: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZES.s_12 },
  picture: { width: SIZES.s_80, height: SIZES.s_80 },
  noneText: { color: COLORS.white, fontSize: SIZES.s_16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: SIZES.s_16 },
});
