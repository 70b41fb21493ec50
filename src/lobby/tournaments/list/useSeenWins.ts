import { useEffect, useRef } from 'react';
import type { LayoutRectangle } from 'react-native';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { getTournamentObjectFromState } from '@/store/selectors';
import { engageTournament } from '../reports';

const LOOKED_AT_MS = 1000;
const LOOKED_AT_SHARE = 0.7;

type Span = Pick<LayoutRectangle, 'y' | 'height'>;

const isInSight = (card: Span, window: Span): boolean => {
  const top = Math.max(card.y, window.y);
  const bottom = Math.min(card.y + card.height, window.y + window.height);
  return card.height > 0 && (bottom - top) / card.height >= LOOKED_AT_SHARE;
};

/** Reports the cards of tournaments that the player has won, each time they come to rest in sight. */
export function useSeenWins() {
  const cards = useRef(new Map<number, Span>()).current;
  const seen = useRef(new Set<number>()).current;
  const shown = useRef<Span>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const look = () => {
    const window = shown.current;
    if (!window) return;
    for (const [id, card] of cards) {
      if (!isInSight(card, window)) {
        seen.delete(id);
      } else if (!seen.has(id)) {
        seen.add(id);
        if (!getTournamentObjectFromState(id)?.userWinnerDetails) continue;
        const userId = UserInfo.getInstance().getUserId();
        engageTournament(ANALYTIC_EVENTS.CleverTap.NewTournamentWinCardShown, id, { userId });
      }
    }
  };
  const lookLater = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(look, LOOKED_AT_MS);
  };
  return {
    /** Cards also move when another filter is chosen. */
    place: (id: number, card: Span) => {
      cards.set(id, card);
      lookLater();
    },
    /** To be told of what the list shows, as often as that changes. */
    show: (window: Span) => {
      shown.current = window;
      lookLater();
    },
  };
}
