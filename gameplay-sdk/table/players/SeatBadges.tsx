/*
 * Lays small marks over the edge of a seat: the dealer's once the game runs, the host's at any
 * stage, and a badge that the host app may supply. The badge is foreign code, so it sits inside an
 * error boundary: if it throws while rendering, it vanishes and the other marks remain.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { normalize } from '@/foundation/ui/normalize';
import { GamePlayImages } from '../../foundation/assets';
import { ErrorBoundary } from '../../foundation/components/ErrorBoundary';
import { PLAYER_COMPONENT_SIZE as S } from '../../foundation/constants/layout';
import { getSDKCallbacks } from '../../foundation/hostCallbacks';
import { useCurrentTable } from '../../store/hooks';
import { hasReached } from '../stages';

/** The marks at the edge of a seat: who deals, who hosts, and what the player has reached. */
export function SeatBadges({ userId }: { userId: number }) {
  const isDealer = useCurrentTable(
    (table) => table.common.dealer === userId && hasReached(table, 'running'),
  );
  const isHost = useCurrentTable((table) => table.common.host === userId);
  return (
    <>
      {isDealer && <Image source={GamePlayImages.Dealer} style={styles.dealer} />}
      {isHost && <Image source={GamePlayImages.Host} style={styles.host} />}
      <ErrorBoundary fallback={() => null}>
        <Milestone userId={userId} isBelowHost={isHost} />
      </ErrorBoundary>
    </>
  );
}

function Milestone({ userId, isBelowHost }: { userId: number; isBelowHost: boolean }) {
  // The initializer asks the app once per mount, which keeps the component's identity stable
  // between renders. The arrow function is needed: React would call a component handed over
  // directly as if it were the initializer.
  const [Badge] = useState(() => getSDKCallbacks()?.getBrandMileStoneComponent?.());
  const isDealt = useCurrentTable((table) => hasReached(table, 'running'));
  if (!Badge || !isDealt) return null;
  return (
    <View style={[styles.milestone, isBelowHost && styles.belowHost]}>
      <Badge userId={userId} />
    </View>
  );
}

const milestoneSize = normalize(20);

/**
 * The host mark ends 0.63 S above the seat's bottom, which is 0.37 S below its top. That is the
 * top given to the badge under it, so the two touch without overlapping. Later styles win, so
 * belowHost replaces the badge's usual place in the corner.
 */
const styles = StyleSheet.create({
  dealer: {
    position: 'absolute',
    left: -0.12 * S,
    bottom: 0.5 * S,
    width: 0.35 * S,
    height: 0.35 * S,
  },
  host: {
    position: 'absolute',
    right: -0.12 * S,
    bottom: 0.63 * S,
    width: 0.3 * S,
    height: 0.3 * S,
  },
  milestone: {
    position: 'absolute',
    top: -normalize(2),
    right: -normalize(2),
    maxWidth: milestoneSize,
    maxHeight: milestoneSize,
  },
  belowHost: { top: 0.37 * S, right: -0.12 * S },
});
