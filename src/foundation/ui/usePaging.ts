import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from 'react-native';

/** How far from its place a page may come to rest: browsers round what they scroll. */
const ROUNDING = 2;

interface Paging {
  count: number;
  page: number;
  onPageChange: (page: number) => void;
  width: number;
  isEndless: boolean;
}

/**
 * Keeps a scrolled row of pages and the page that its owner wants to see in step. A browser never says
 * that a swipe has ended, so a page counts as reached when it stands in its place.
 */
export function usePaging({ count, page, onPageChange, width, isEndless }: Paging) {
  // An endless row has a copy of the last page before the first, and one of the first after the last.
  const lead = isEndless && count ? 1 : 0;
  const places = Array.from(
    { length: count + 2 * lead },
    (_, place) => (place - lead + count) % count,
  );
  const home = page + lead;

  const row = useRef<ScrollView>(null);
  const offset = useRef(0);
  const isAt = (place: number) => Math.abs(offset.current - place * width) <= ROUNDING;
  /** The place at which the row stands, or to which it slides. */
  const goal = useRef(home);
  /** Set while the app moves the row: what passes by then was not chosen by the player. */
  const isLed = useRef(false);

  const goTo = (place: number, animated: boolean) => {
    goal.current = place;
    isLed.current = animated && !isAt(place);
    if (!animated) offset.current = place * width;
    row.current?.scrollTo({ x: place * width, animated });
  };

  /** From a copy on to the page itself, which looks the same and has a page on both sides. */
  const leaveCopy = (place: number, shown: number) => {
    if (place !== shown + lead) goTo(shown + lead, false);
  };

  const laidOutWidth = useRef<number>(undefined);
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A browser takes a hidden row back to its start.
    if (laidOutWidth.current === 0) return;
    offset.current = nativeEvent.contentOffset.x;
    const place = Math.round(offset.current / width);
    const shown = places[place];
    const isPassingBy = isLed.current && place !== goal.current;
    if (shown === undefined || !isAt(place) || isPassingBy) return;
    isLed.current = false;
    goal.current = place;
    leaveCopy(place, shown);
    if (shown !== page) onPageChange(shown);
  };

  // Pages of another width have moved: a turn of the phone, or a row that was hidden until now. Where
  // nothing has, the browser is spared: before it scrolls, it lays out the whole screen.
  // biome-ignore lint/correctness/useExhaustiveDependencies: nothing else moves the pages themselves
  useLayoutEffect(() => {
    if (goal.current !== home || !isAt(home)) goTo(home, false);
  }, [width, count]);
  const settle = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width === laidOutWidth.current) return;
    laidOutWidth.current = layout.width;
    goTo(goal.current, false);
  };

  const slide = useEffectEvent((to: number) => {
    if (places[goal.current] !== to) goTo(home, true);
  });
  useEffect(() => slide(page), [page]);

  /** Goes on to the next page, from the last one to the first. */
  const step = () => {
    const next = goal.current + 1 < places.length ? goal.current + 1 : 0;
    const shown = places[next];
    goTo(next, true);
    if (shown !== undefined && shown !== page) onPageChange(shown);
  };

  /** The finger takes over from a slide that is under way. */
  const letGo = () => {
    isLed.current = false;
    const place = Math.round(offset.current / width);
    const shown = places[place];
    if (shown !== undefined) leaveCopy(place, shown);
  };

  return { row, places, home, follow, settle, step, letGo };
}
