/*
 * Draws the player's own cards while the table is in play and keeps the local hand in step with
 * the server's. Cards from the server go through `followServer` into the local hand, and the
 * drawing reads that local hand, not the server's. A discard made by the server is taken out
 * separately. If drawing fails, the error boundary shows `SecondTry`, which puts the server's
 * cards in place and draws again.
 */
import { PRINTED_JOKER } from '@rummy';
import { useEffect, useLayoutEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { GAME_TABLE_RUNNING_STATES } from '../../engine/protocol/enums';
import { reportHandDeckErrorAnomaly } from '../../foundation/anomalyReports';
import { ErrorBoundary } from '../../foundation/components/ErrorBoundary';
import { HAND_DECK_HEIGHT } from '../../foundation/constants/layout';
import { Z_INDEX } from '../../foundation/constants/style';
import { UserInfo } from '../../foundation/UserInfo';
import { useCurrentTable, useCurrentTableId, useSdkSelector } from '../../store/hooks';
import { isInPlay } from '../stages';
import { CardHolder } from './CardHolder';
import { CardShiftState, type HandInPlay } from './CardShiftState';
import { CardsGroupMelds } from './CardsGroupMelds';
import { isCardJoker } from './cards';
import { HandDeckOverlay } from './HandDeckOverlay';
import { HandGroups } from './HandGroups';
import { followServer, loseDiscarded, sendHand, takeServersHand } from './localHand';
import { useHints } from './useHints';

/** The player's own cards, while cards are played. */
export function HandDeck() {
  const tableId = useCurrentTableId();
  const isPlaying = useCurrentTable(isInPlay);
  if (!isPlaying) return null;
  // The key mounts everything below anew on a switch of tables, so neither a caught error nor the
  // state of a drag is carried over to the next table.
  return (
    <ErrorBoundary
      key={tableId}
      disableReportingSentry
      fallback={(error, drawAgain) => <SecondTry error={error} drawAgain={drawAgain} />}
    >
      <Hand tableId={tableId} />
    </ErrorBoundary>
  );
}

function Hand({ tableId }: { tableId: number }) {
  // Layout effects run before plain ones, so when the hand is mounted `followServer` has done its
  // work before `loseDiscarded` and `sendHand` run.
  useServersHand(tableId);
  useServersDiscard(tableId);
  // The server may have missed how the hand was arranged last.
  useEffect(() => sendHand(tableId), [tableId]);
  const hasHints = useHints();
  return (
    <View style={styles.hand}>
      <Cards tableId={tableId} hasHints={hasHints} />
      {hasHints && <CardsGroupMelds tableId={tableId} />}
      <HandDeckOverlay tableId={tableId} />
    </View>
  );
}

const useCardsFromServer = (tableId: number) =>
  useSdkSelector((state) => state.gamePlayHandDeckReducer.tables[tableId]?.myCards);

function useServersHand(tableId: number) {
  const cards = useCardsFromServer(tableId);
  // Before the hand is drawn: what lies there may be left from the last deal.
  useLayoutEffect(() => {
    if (cards) followServer(tableId, cards);
  }, [tableId, cards]);
}

/** The server discards for a player whose time is up. */
function useServersDiscard(tableId: number) {
  // Gives a plain string, so the effect below runs only when the card changes. Between two
  // discards it can fall back to '', and that lets the same code count again: '4h', then '', then
  // '4h' loses a card twice.
  const discardedCard = useCurrentTable(({ running }) => {
    const isForMe =
      running.isServerDiscard &&
      running.pickDiscardUserId === UserInfo.getInstance().userId &&
      running.runningSubState === GAME_TABLE_RUNNING_STATES.pick;
    return isForMe ? running.discardedCard : '';
  });
  useEffect(() => {
    if (discardedCard) loseDiscarded(tableId, discardedCard);
  }, [tableId, discardedCard]);
}

function Cards({ tableId, hasHints }: { tableId: number; hasHints: boolean }) {
  const hand = useSdkSelector((state) => state.uiHandDeckReducer.tables[tableId]);
  const joker = useCurrentTable(({ common }) => common.joker);
  const movedKey = useSharedValue('');
  // All cards share this one object. A new one at each render would defeat the `memo` of
  // `CardHolder` and forget how far the cards have slid aside.
  const inPlay = useMemo(
    (): HandInPlay => ({ tableId, shifts: new CardShiftState(), movedKey }),
    [tableId, movedKey],
  );
  if (!hand) return null;
  // The cards are drawn as one flat list beside the groups and not inside them. A card that
  // changes its group keeps its key among the same siblings and is not mounted anew.
  return (
    <>
      <HandGroups tableId={tableId} groups={hand.myCardsObj} hasHints={hasHints} />
      {hand.myCardsObj.flat().map(({ key, value }) => {
        const slot = hand.myCardsProperties[key];
        // A printed joker gets no tag, and without hints no card does.
        const isTagged = hasHints && value !== PRINTED_JOKER && isCardJoker(value, joker);
        // A key without properties draws nothing.
        return slot && <CardHolder key={key} slot={slot} hand={inPlay} isTagged={isTagged} />;
      })}
    </>
  );
}

const secondTryMs = 1000;

/** Whatever kept the hand from being drawn, the server knows the cards. */
function SecondTry({ error, drawAgain }: { error: Error; drawAgain: () => void }) {
  const tableId = useCurrentTableId();
  const cards = useCardsFromServer(tableId);
  useEffect(() => reportHandDeckErrorAnomaly(error), [error]);
  useEffect(() => {
    const timer = setTimeout(() => {
      // Must come before `drawAgain`, or the same hand that failed would be drawn. Without cards
      // from the server it is simply drawn again.
      if (cards) takeServersHand(tableId, cards);
      drawAgain();
    }, secondTryMs);
    // If other cards arrive during the second of waiting, the timer starts over with those.
    return () => clearTimeout(timer);
  }, [tableId, cards, drawAgain]);
  return null;
}

const styles = StyleSheet.create({
  hand: { height: HAND_DECK_HEIGHT, width: '100%', zIndex: Z_INDEX.sm },
});
