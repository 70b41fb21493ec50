/*
 * Draws one seat from its record: name, picture or invite button, turn timer, badges, tag and
 * amount. The seat's status, the stage of the table and the user's own id are first reduced to a
 * few flags, and these decide which parts appear, how the seat moves and whether it can be
 * pressed. The own seat and those of the others share this code; the differences hang on the
 * comparison of ids. Parts that need more of the table's state, such as the timer and the badges,
 * read it from the store themselves.
 */
import { Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useHearing } from '@/foundation/ui/useHearing';
import { Gradient } from '@/platform/gradient';
import { USER_STATUS } from '../../engine/protocol/enums';
import { Text } from '../../foundation/components/Text';
import { ConfigController } from '../../foundation/config/ConfigController';
import { TABLE_TYPE } from '../../foundation/constants/gameTypes';
import { PLAYER_COMPONENT_SIZE as S } from '../../foundation/constants/layout';
import { readable } from '../../foundation/constants/style';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { THEME } from '../../foundation/theme';
import { UserInfo } from '../../foundation/UserInfo';
import { useCurrentTable, useIsElsewhere } from '../../store/hooks';
import type { SeatRecord } from '../../store/records/table';
import { setBrandModalInfo } from '../../store/uiGamePlayActions';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { BRAND_MODAL_TYPE } from '../modals/brand/brandModalType';
import { hasReached, isInPlay } from '../stages';
import { FreeSeat } from './FreeSeat';
import { PlayerAvatar } from './PlayerAvatar';
import { holdsCards, isOutOfDeal } from './playerStatus';
import { SeatBadges } from './SeatBadges';
import { SeatTag } from './SeatTag';
import { TurnTimer } from './TurnTimer';
import { isOnTurn } from './turnClock';
import { UserDisconnectedTag } from './UserDisconnectedTag';
import { useMeasuredSeat } from './useMeasuredSeat';
import { useSeatMotion } from './useSeatMotion';

interface PlayerProps {
  data: SeatRecord;
  showDisplayName?: boolean;
}

/**
 * Sets the dialog's contents and visibility in one call, then records the click.
 */
function openProfile(playerUserId: number) {
  const type = BRAND_MODAL_TYPE.PLAYER_PROFILE;
  setBrandModalInfo({ type, isVisible: true, playerUserId });
  recordMixpanelEvent('GTProfileClick', { playerUserId });
}

/** One player at the table. Whoever is on turn comes forward. */
export function Player({ data, showDisplayName = true }: PlayerProps) {
  // A record without an id counts as player 0, so the hooks and children below get a number in any
  // case.
  const { id = 0, displayName, state: status, amount } = data;
  const myUserId = UserInfo.getInstance().userId;
  const isMe = id === myUserId;
  const isFree = status === USER_STATUS.Empty;

  const measured = useMeasuredSeat(id);
  const tableType = useCurrentTable((table) => table.common.tableType);
  // The server holds back who plays where players could choose their opponents.
  const isKnown = !!displayName;
  // True from the running stage on. Before that nobody holds cards yet, so this flag keeps the
  // seats from being dimmed as onlookers while the table waits.
  const isDealt = useCurrentTable((table) => hasReached(table, 'running'));
  // The order matters: the running part of the table is read only once the player is known to hold
  // cards and the table to be in play.
  const hasTurn = useCurrentTable(
    (table) => holdsCards(status) && isInPlay(table) && isOnTurn(table.running, id, myUserId),
  );
  const looksOn = isDealt && !holdsCards(status);
  // Takes away only the timer further down; the seat of whoever is on turn still moves and is
  // still announced as on turn.
  const isElsewhere = useIsElsewhere();
  const isPrivate = tableType === TABLE_TYPE.PRIVATE;
  // At a private table the second argument is true for each taken seat, whoever is on turn; at
  // other tables it follows the turn.
  const motion = useSeatMotion(isMe, isPrivate ? !isFree : hasTurn);
  const hears = useHearing();
  // One flag governs the role, the tab stop, the disabled state and the press handler, so that a
  // seat is never announced as a button that does nothing. It takes the configuration, a dealt
  // game and a taken seat.
  const hasProfile = !!ConfigController.getIsPlayerClickable() && isDealt && !isFree;

  // The measuring props are spread first, so those written out after them win if both set the same
  // one. The label joins only the parts that apply: a player named Guest on turn with 80 is read
  // as "Guest, on turn, 80", and without the turn as "Guest, 80".
  return (
    <Pressable
      {...measured}
      accessibilityRole={hasProfile ? 'button' : undefined}
      accessibilityLabel={[
        displayName,
        hasTurn && 'on turn',
        isOutOfDeal(status) && GamePlayMessages.playerOverlayState.dropped,
        amount,
      ]
        .filter(Boolean)
        .join(', ')}
      // A free seat holds a button of its own, which would be hidden or disabled with it.
      accessible={!isFree}
      tabIndex={hasProfile ? 0 : -1}
      disabled={!hasProfile && !isFree}
      pointerEvents={hasProfile || isFree ? 'auto' : 'none'}
      onPress={hasProfile ? (press) => hears(press) && openProfile(id) : undefined}
      style={[styles.seat, looksOn && styles.onlooker]}
    >
      {showDisplayName && isKnown && (
        <Animated.View style={[styles.name, motion.name]}>
          <Text numberOfLines={1} style={styles.nameText}>
            {displayName}
          </Text>
        </Animated.View>
      )}
      <Animated.View
        // Forward, the own seat reaches over the hand: touches there belong to the cards.
        pointerEvents={isMe ? 'none' : 'auto'}
        style={[styles.seat, motion.seat]}
      >
        {isFree ? (
          <FreeSeat />
        ) : (
          <PlayerAvatar size={S} isMe={isMe} tableType={tableType} playerUserId={id} />
        )}
        {hasTurn && !isElsewhere && <TurnTimer />}
        <SeatBadges userId={id} />
        <SeatTag userId={id} status={status} />
        {!isFree && (isMe || isKnown) && <Balance amount={amount} />}
      </Animated.View>
      {hasTurn && !isMe && <LostConnection userId={id} />}
    </Pressable>
  );
}

/** What the player has at the table, or the score at a pool table. */
const Balance = ({ amount }: { amount?: number }) => (
  <Gradient colors={THEME.player.amount_bg} style={styles.balance}>
    <Text numberOfLines={1} style={[styles.balanceText, { color: THEME.player.amount_text }]}>
      {amount}
    </Text>
  </Gradient>
);

/**
 * Shown only in the seat of an opponent on turn. The id in the meta data is turned into a number
 * first, as a strict comparison with a string would never match. The configuration can switch the
 * tag off altogether.
 */
function LostConnection({ userId }: { userId: number }) {
  const isLost = useCurrentTable(
    ({ common: { nextPlayerMeta } }) =>
      nextPlayerMeta.isUserDisconnected && Number(nextPlayerMeta.userId) === userId,
  );
  return isLost && ConfigController.getEnableUserDisconnectedTag() && <UserDisconnectedTag />;
}

/**
 * Positions are fractions of the seat's size S. A bottom of 1.1 S puts the name a tenth of a seat
 * above the top edge, 6 units for a seat of 60, and the negative sides let it run 20 units beyond
 * the seat on either side. The balance hangs over the lower edge by the same tenth.
 */
const styles = StyleSheet.create({
  seat: { width: S, height: S },
  onlooker: { opacity: 0.45 },
  name: { position: 'absolute', bottom: 1.1 * S, left: -20, right: -20 },
  nameText: {
    color: 'rgba(255, 255, 255, 0.8)',
    fontSize: readable(0.25 * S),
    textAlign: 'center',
    // The name may cross the table's edge.
    alignSelf: 'center',
    borderRadius: S,
    paddingHorizontal: 0.12 * S,
    backgroundColor: 'rgba(15, 2, 49, 0.55)',
  },
  balance: {
    position: 'absolute',
    bottom: -0.1 * S,
    alignSelf: 'center',
    maxWidth: 2 * S,
    borderRadius: S,
    paddingHorizontal: 0.15 * S,
  },
  balanceText: { fontSize: readable(0.25 * S) },
});
