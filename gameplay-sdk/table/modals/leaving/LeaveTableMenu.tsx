/*
 * Shows a sliding menu with the ways out of the current table: to the lobby while staying seated,
 * leaving for good, or marking this game as the last. Whether the menu is open is kept in the
 * store for each table, while the pending tournament question and the lock on the last-game row
 * are local state. A tap on leaving goes straight to the server, except in a tournament that can
 * still be won, where the menu closes and a confirmation asks first. Requests report back through
 * callbacks, and outside the tournament question the menu closes only when they succeed.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { GamesController } from '../../../engine/GamesController';
import { VARIANT_TYPE } from '../../../engine/protocol/enums';
import { sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { GamePlayImages } from '../../../foundation/assets';
import { Text } from '../../../foundation/components/Text';
import { TouchDown } from '../../../foundation/components/TouchDown';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { NAVIGATION_ROUTES } from '../../../foundation/constants/host';
import { HEADER_HEIGHT } from '../../../foundation/constants/layout';
import { readable, SIZES } from '../../../foundation/constants/style';
import { GamePlayMessages } from '../../../foundation/locale/GamePlayMessages';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { sdkNavigation } from '../../../foundation/navigation';
import { THEME } from '../../../foundation/theme';
import {
  useCurrentSeats,
  useCurrentTable,
  useCurrentTableId,
  useCurrentUiTable,
} from '../../../store/hooks';
import { getTableStateData } from '../../../store/selectors/tables';
import { setUIGamePlayProperty } from '../../../store/uiGamePlayActions';
import { recordMixpanelEvent } from '../../analytics/gameplayAnalytics';
import { ConfirmationModal } from '../../components/ConfirmationModal';
import { SlidingWindow } from '../../components/SlidingWindow';
import { useIsUnderWay } from '../../moves/makeMove';
import { hasReached } from '../../stages';
import { CheckboxInputGold } from './CheckboxInputGold';
import { givesUpTournament, leaveLine } from './leaveLine';
import { leaveTable } from './leaveTable';
import { markLastGame } from './markLastGame';
import { useIsLeaveAllowed } from './useIsLeaveAllowed';

/**
 * Takes the id instead of reading the current table, so that an effect's cleanup or a late answer
 * closes the menu it belongs to, even when the player is elsewhere by then.
 */
const close = (tableId: number) => setUIGamePlayProperty(tableId, 'showLeaveTableMenu', false);

/** The ways out of a table, and what leaving costs. */
export function LeaveTableMenu() {
  const tableId = useCurrentTableId();
  const isOpen = useCurrentUiTable((table) => table.showLeaveTableMenu);
  const hasResults = useCurrentUiTable((table) => table.scoreWindowVisibility);
  // The results take over the screen: the menu closes when they appear, and also when the player
  // arrives at a table that already shows them.
  useEffect(() => {
    if (hasResults) close(tableId);
  }, [tableId, hasResults]);
  // Open again on the way back, it would lie under the thumb.
  useEffect(() => (isOpen ? () => close(tableId) : undefined), [tableId, isOpen]);
  // Meanwhile another game may call the player to its table, which the answer must not leave.
  const [askedAt, setAskedAt] = useState<number>();
  // The question stands beside the sliding window, since LeaveRow closes the menu before it asks.
  // Comparing ids ties it to its table: asked at 9, it disappears once 10 is current.
  return (
    <>
      <SlidingWindow name="Leave" isVisible={isOpen} from="left" onClose={() => close(tableId)}>
        <Gradient colors={THEME.modal.background} style={styles.menu}>
          <Row
            icon={GamePlayImages.Home}
            title={sdkLocale.get('Gameplay.Header.Home')}
            onPress={() => goHome(tableId)}
          />
          <LeaveRow tableId={tableId} askFirst={() => setAskedAt(tableId)} />
          <LastGameRow tableId={tableId} />
        </Gradient>
      </SlidingWindow>
      {askedAt === tableId && (
        <TournamentQuestion tableId={tableId} close={() => setAskedAt(undefined)} />
      )}
    </>
  );
}

/** There is no way back into a tournament, so its player is asked once. */
function TournamentQuestion({ tableId, close }: { tableId: number; close: () => void }) {
  // Here close is the prop, which clears askedAt, and not the function above that shuts the menu.
  // The modal stays up while the request is under way. The hook among the props runs on each
  // render like any other, so it must not be made conditional.
  return (
    <ConfirmationModal
      isVisible
      heading={sdkLocale.get('Gameplay.ScoreWindow.LeaveTableHeader')}
      bodyContent={GamePlayMessages.leaveTableMessage.tournament}
      handleClose={close}
      handleSuccess={() =>
        leave(tableId, (hasLeft) => {
          // Runs on a refusal too: the question goes away whatever the answer, and only a real
          // departure reloads the tournaments.
          close();
          // Its card says that the player is out.
          if (hasLeft) void GamesController.getTournaments();
        })
      }
      isSuccessAwaited={useIsUnderWay(tableId, 'requestLeaveTable')}
    />
  );
}

/**
 * Shared by the row and the tournament question. The callback gets true once the player has left
 * and false after a refusal, or at once if a request for this table is still unanswered.
 */
function leave(tableId: number, answered: (hasLeft: boolean) => void) {
  // Read before the request goes out, so that the event describes the table as it was at the tap.
  // It is a plain read of the store at that moment, not a subscription.
  const { common, currentState } = getTableStateData(tableId);
  recordEvent(sdkAnalyticsEvents.GameplayLeaveTable, {
    gameVariant: common?.variantType,
    gameState: currentState,
  });
  leaveTable(tableId, answered);
  recordMixpanelEvent('LeaveButtonClicked');
}

/** The player stays seated. */
function goHome(tableId: number) {
  // Sends no request to leave; the menu is closed first so that it is not open when the player
  // returns.
  close(tableId);
  sdkNavigation.navigate(NAVIGATION_ROUTES.LOBBY);
  recordMixpanelEvent('HomeButtonClicked');
}

function LeaveRow({ tableId, askFirst }: { tableId: number; askFirst: () => void }) {
  // The first of the seats is taken as the player's own; the cost and the tournament check are
  // both worked out from it.
  const [seat] = useCurrentSeats();
  const isOnTable = useCurrentUiTable((table) => table.isPlayerMeOnTable);
  const isLeaveAllowed = useIsLeaveAllowed();
  // Looks at the same request as the tournament question does, so the row is locked no matter
  // which of the two has sent it.
  const isLeaving = useIsUnderWay(tableId, 'requestLeaveTable');
  const line = useCurrentTable((table) => leaveLine(table, { seat, isOnTable, isLeaveAllowed }));
  const isInTournament = useCurrentTable((table) => givesUpTournament(table, seat));
  const press = () => {
    // After a refusal hasLeft is false and the menu stays open, with the row ready for another
    // try.
    if (!isInTournament) return leave(tableId, (hasLeft) => hasLeft && close(tableId));
    // The menu has to go before the question comes. Nothing has been sent so far; that is up to
    // the player's answer.
    close(tableId);
    askFirst();
  };
  // A row that is locked because leaving is not allowed still shows its line, which then gives the
  // reason instead of the cost.
  return (
    <Row
      icon={GamePlayImages.LeaveIcon}
      isIconTurned
      title={sdkLocale.get('Gameplay.Header.Leave')}
      line={line}
      disabled={!isLeaveAllowed || isLeaving}
      onPress={press}
    />
  );
}

/** The server takes the player off the table once this game is over. */
function LastGameRow({ tableId }: { tableId: number }) {
  const isOffered = useCurrentTable((table) => table.common.variantType === VARIANT_TYPE.Points);
  const isLastGame = useCurrentTable((table) => table.common.isLastGame);
  // The mark can be set once play is running, but not in the declare state, nor at a table with
  // autoDropEnabled.
  const isTooEarlyOrLate = useCurrentTable(
    (table) =>
      table.common.autoDropEnabled ||
      !hasReached(table, 'running') ||
      table.currentState === 'declare',
  );
  // True from the tap to the answer, whichever way it goes. It locks the row and the checkbox
  // together.
  const [isAsked, setIsAsked] = useState(false);
  // The hook has to stay the first operand: behind isTooEarlyOrLate it would be skipped on some
  // renders, and React needs the same hooks in the same order each time.
  const disabled = !useIsLeaveAllowed() || isTooEarlyOrLate || isAsked;
  // For the same reason this early return comes after the last hook.
  if (!isOffered || !ConfigController.getGamePlayConfig().enableMarkAsLastGame) return null;
  const title = sdkLocale.get('Gameplay.Header.markLastGameText');
  // A second tap would take back what the first one has done.
  const mark = () => {
    setIsAsked(true);
    // Sends the opposite of the present mark, so a tap on a game already marked, with isLastGame
    // true, sends false and takes the mark back.
    markLastGame(tableId, !isLastGame, (isDone) => {
      setIsAsked(false);
      // A refusal leaves the menu open, so the player can try again at once.
      if (isDone) close(tableId);
    });
  };
  // The row and the checkbox inside it share one handler and one lock, so a tap on either does the
  // same thing.
  return (
    <>
      <View style={styles.separator} />
      <Row
        title={title}
        line={sdkLocale.get('Gameplay.Header.markLastGameSubText')}
        disabled={disabled}
        onPress={mark}
      >
        <CheckboxInputGold label={title} checked={isLastGame} disabled={disabled} onPress={mark} />
      </Row>
    </>
  );
}

interface RowProps {
  icon?: typeof GamePlayImages.Home;
  /**
   * Turns the icon by 180 degrees, for a picture that has to point the other way.
   */
  isIconTurned?: boolean;
  title: string;
  /**
   * An empty text counts as no line, which is what leaveLine returns when there is nothing to say.
   */
  line?: string;
  disabled?: boolean;
  onPress: () => void;
  children?: ReactNode;
}

/**
 * The line is tested with a ternary because an empty string left by && would land directly in a
 * View, where React Native accepts text only inside a Text. The faint style sits on the whole row,
 * so children such as the checkbox fade along with it.
 */
const Row = ({ icon, isIconTurned, title, line, disabled, onPress, children }: RowProps) => (
  <TouchDown
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.row, (disabled || pressed) && styles.faint]}
  >
    {icon && <Image source={icon} style={[styles.icon, isIconTurned && styles.turned]} />}
    <View style={styles.texts}>
      <Text weight="bold" style={styles.title}>
        {title}
      </Text>
      {line ? <Text style={styles.line}>{line}</Text> : null}
    </View>
    {children}
  </TouchDown>
);

/**
 * The menu hangs directly below the header and is set in by half the header's height. Icons scale
 * with the header as well: at a height of 40 they would be 20 high and 24.4 wide.
 */
const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    top: HEADER_HEIGHT,
    left: 0.5 * HEADER_HEIGHT,
    width: SIZES.s_220,
    borderRadius: SIZES.s_4,
    overflow: 'hidden',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    paddingHorizontal: SIZES.s_16,
    paddingVertical: SIZES.s_12,
  },
  faint: { opacity: 0.5 },
  icon: { height: 0.5 * HEADER_HEIGHT, aspectRatio: 1.22 },
  turned: { transform: [{ rotate: '180deg' }] },
  texts: { flex: 1 },
  title: { color: '#ffffff', fontSize: SIZES.s_12, lineHeight: SIZES.s_15 },
  line: {
    color: '#ffffffB3',
    fontSize: readable(SIZES.s_10),
    lineHeight: SIZES.s_13,
    marginTop: SIZES.s_2,
  },
  separator: {
    alignSelf: 'center',
    width: '90%',
    height: SIZES.s_1,
    backgroundColor: '#ffffff33',
  },
});
