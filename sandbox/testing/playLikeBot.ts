/*
 * Makes at most one move from a table snapshot: pick, then discard or show, and declare once a
 * hand has ended. It remembers nothing, so the caller passes a new snapshot for each step.
 */
import {
  SERVER_TABLE_STATES as STATE,
  type TableSnapshot,
} from '../../gameplay-sdk/engine/connection/messages';
import { chooseDiscard, wantsOpenCard } from '../games/bots/brain';
import type { TestPlayer } from './testPlayer';

/** Makes a test player's next move, if it is their turn. */
export async function playLikeBot(player: TestPlayer, userId: number, table: TableSnapshot) {
  const { tableId, joker, playerCards = [], openDeckCard = '' } = table;
  const hand = playerCards.flat();
  const isMine = table.currentPlayer === userId;
  const own = table.playerList.find(({ id }) => id === userId);
  if (table.state === STATE.RUNNING && table.currentTimer.timerType !== 'TOSS' && isMine) {
    // Source 0 takes the open card, 1 leaves it.
    const source = wantsOpenCard(hand, openDeckCard, joker) ? 0 : 1;
    await player.ask('pickCard', { tableId, source, myCards: playerCards });
  } else if (table.state === STATE.PICK && isMine) {
    // A complete hand is shown with this card; otherwise the card is discarded.
    const { card, groups, isComplete } = chooseDiscard(hand, joker);
    if (isComplete) await player.ask('show', { tableId, card, cards: groups });
    else await player.ask('discardCard', { tableId, discardedCard: card, myCards: groups });
  } else if (
    (table.state === STATE.FINISH && table.finisher === userId) ||
    (table.state === STATE.DECLARE && own?.state === 'playing')
  ) {
    // The finisher declares first, then whoever is still playing.
    await player.ask('declare', { tableId, cards: playerCards });
  }
}
