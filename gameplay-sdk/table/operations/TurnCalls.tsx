import { useEffect, useEffectEvent } from 'react';
import { runAt } from '@/foundation/runAt';
import { announce } from '@/platform/announcer';
import { DISPLAY_STATES, type DisplayState } from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { UserInfo } from '../../foundation/UserInfo';
import { getCurrentTimeStamp } from '../../foundation/utils/time';
import { useCurrentTableId, useSdkSelector, useTable } from '../../store/hooks';
import { cardName } from '../cards/cardName';
import { getPlayerStatus, isOutOfDeal } from '../players/playerStatus';
import { getDisplayState } from '../switcher/displayState';
import { fullSecondsUntil } from '../time/useSecondsLeft';

/** Has a screen reader say when a table waits for the player. Draws nothing. */
export function TurnCalls() {
  const joinedGames = useSdkSelector((state) => state.joinedGamesReducer.joinedGames) ?? {};
  return Object.entries(joinedGames).map(([tableId, { shortName }]) => (
    <TurnCall key={tableId} tableId={Number(tableId)} game={shortName} />
  ));
}

/** What is waited for, as the table's bubble says it. */
const CALLS: Partial<Record<DisplayState, string>> = {
  [DISPLAY_STATES.yourTurnPlayerMoveTimer]: 'YourTurnPlayerMoveTimer',
  [DISPLAY_STATES.yourTurnGraceTimer]: 'YourTurnGraceTimer',
  [DISPLAY_STATES.declareIn]: 'DeclareIn',
};
/** Whoever has finished declares first; the others see only that somebody does. */
function whatIsDue(table: TableStateData): DisplayState {
  const { userId } = UserInfo.getInstance();
  const state = getDisplayState(table, userId);
  const isFinisher = state === DISPLAY_STATES.finish && table.finish.userId === userId;
  return isFinisher ? DISPLAY_STATES.declareIn : state;
}

/** Enough to hear it and still make the move. */
const lastCallMs = 10_000;

function TurnCall({ tableId, game }: { tableId: number; game: string }) {
  const state = useTable(tableId, whatIsDue);
  const endsAt = useTable(tableId, ({ running }) => running.currentTimerExpiry);
  const openCard = useTable(tableId, ({ running }) => running.openDeckCard);
  const isShown = useCurrentTableId() === tableId;
  const isOut = useTable(tableId, (table) =>
    isOutOfDeal(getPlayerStatus(UserInfo.getInstance().userId, table)),
  );
  const call = isOut ? undefined : CALLS[state];

  const say = useEffectEvent((text: string) => {
    const what = sdkLocale.get(`GameBubble.Text.DisplayState.${call}`);
    announce(`${isShown ? '' : `${game}: `}${what} ${fullSecondsUntil(endsAt)} seconds${text}`);
  });
  const sayFirst = useEffectEvent(() => {
    const isMove = state === DISPLAY_STATES.yourTurnPlayerMoveTimer;
    say(isMove && openCard ? `. Open deck: ${cardName(openCard)}` : '');
  });

  useEffect(() => {
    if (call) sayFirst();
  }, [call]);
  // The extra time is a last call itself.
  const hasLastCall = !!call && state !== DISPLAY_STATES.yourTurnGraceTimer;
  useEffect(() => {
    const at = endsAt - lastCallMs;
    return hasLastCall && at > getCurrentTimeStamp()
      ? runAt(at, () => say(''), getCurrentTimeStamp)
      : undefined;
  }, [hasLastCall, endsAt]);
  return null;
}
