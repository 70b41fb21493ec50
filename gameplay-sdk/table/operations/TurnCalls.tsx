/*
 * Renders one TurnCall per joined game, which speaks when its table starts to wait for the player
 * and again shortly before the time runs out. Both calls go through say, which adds the seconds
 * left.
 */
import { useEffect, useEffectEvent } from 'react';
import { runAt } from '@/foundation/runAt';
import { announce } from '@/platform/announcer';
import { DISPLAY_STATES } from '../../engine/protocol/enums';
import { UserInfo } from '../../foundation/UserInfo';
import { getCurrentTimeStamp } from '../../foundation/utils/time';
import { useCurrentTableId, useSdkSelector, useTable } from '../../store/hooks';
import { cardName } from '../cards/cardName';
import { expiryIn, getDisplayState, isCalling } from '../switcher/displayState';
import { bubbleText, getDisplayStateData } from '../switcher/gameBubbleStyles';
import { nameOfTable } from '../switcher/nameOfTable';
import { fullSecondsUntil } from '../time/useSecondsLeft';

/** Has a screen reader say when a table waits for the player. Draws nothing. */
export function TurnCalls() {
  const joinedGames = useSdkSelector((state) => state.joinedGamesReducer.joinedGames) ?? {};
  return Object.entries(joinedGames).map(([tableId, game]) => (
    <TurnCall key={tableId} tableId={Number(tableId)} name={nameOfTable(game)} />
  ));
}

/** Enough to hear it and still make the move. */
const lastCallMs = 10_000;

function TurnCall({ tableId, name }: { tableId: number; name: string }) {
  const state = useTable(tableId, (table) => getDisplayState(table, UserInfo.getInstance().userId));
  const endsAt = useTable(tableId, (table) => expiryIn(state, table));
  const openCard = useTable(tableId, ({ running }) => running.openDeckCard);
  const isShown = useCurrentTableId() === tableId;
  const isCalled = useTable(tableId, isCalling);
  // Undefined while nothing waits. Going from one calling state straight to another changes it
  // too, and so is announced.
  const call = isCalled ? state : undefined;

  // As an effect event it reads the latest name, time and table on screen, without a change in
  // those repeating the first call.
  const say = useEffectEvent((text: string) => {
    const what = bubbleText(getDisplayStateData(state).textToShow);
    announce(`${isShown ? '' : `${name}: `}${what} ${fullSecondsUntil(endsAt)} seconds${text}`);
  });
  const sayFirst = useEffectEvent(() => {
    // The open card is named only when it is the player's move and there is one.
    const isMove = state === DISPLAY_STATES.yourTurnPlayerMoveTimer;
    say(isMove && openCard ? `. Open deck: ${cardName(openCard)}` : '');
  });

  useEffect(() => {
    if (call) sayFirst();
  }, [call]);
  // The extra time is a last call itself.
  const hasLastCall = !!call && state !== DISPLAY_STATES.yourTurnGraceTimer;
  useEffect(() => {
    // With 30 seconds left the last call comes after 20. With 8 left that moment is past and none
    // is set, as the first call has just told the time.
    const at = endsAt - lastCallMs;
    return hasLastCall && at > getCurrentTimeStamp()
      ? runAt(at, () => say(''), getCurrentTimeStamp)
      : undefined;
  }, [hasLastCall, endsAt]);
  return null;
}
