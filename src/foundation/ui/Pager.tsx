import {
  Children,
  type ReactNode,
  startTransition,
  useEffect,
  useEffectEvent,
  useMemo,
  useState,
} from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { covered } from '@/platform/covered';
import { afterNextFrame } from '@/platform/screen';
import { usePaging } from './usePaging';

interface PagerProps {
  /** The pages from left to right. */
  children: ReactNode;
  /** The page that stands. A change slides there; a page that does not exist changes nothing. */
  page: number;
  /** Hears where the player's swipes lead, and the pager's own steps. */
  onPageChange: (page: number) => void;
  /** The width of the pager and of each page. */
  width: number;
  /** The first page follows the last one. */
  isEndless?: boolean;
  /** How long a page stands until the pager goes on to the next; without it, the pager waits. */
  advanceAfterMs?: number;
  style?: StyleProp<ViewStyle>;
}

/** Pages side by side, one for each swipe. */
export function Pager({
  children,
  page: asked,
  onPageChange,
  width,
  isEndless = false,
  advanceAfterMs,
  style,
}: PagerProps) {
  const pages = useMemo(() => Children.toArray(children), [children]);
  const count = pages.length;
  const page = useExisting(asked, count);
  const reach = useReach(count);
  const paging = usePaging({ count, page, onPageChange, width, isEndless });
  // A phone goes at once to each new value, past the slide that leads there.
  const [start] = useState({ x: paging.home * width, y: 0 });
  const { hold, release } = useSteps(paging.step, advanceAfterMs);

  return (
    <ScrollView
      ref={paging.row}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      contentOffset={start}
      scrollEventThrottle={16}
      onLayout={paging.settle}
      onScroll={paging.follow}
      onMomentumScrollEnd={paging.follow}
      onTouchStart={() => {
        hold();
        paging.letGo();
      }}
      onTouchEnd={release}
      onTouchCancel={release}
      // On a phone a drag cancels the touch that it began as.
      onScrollBeginDrag={hold}
      onScrollEndDrag={release}
      style={[styles.row, { width }, style]}
    >
      {paging.places.map((shown, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: only its place tells a page from its copy
          key={place}
          {...covered(place !== paging.home)}
          style={[styles.page, { width }]}
        >
          {Math.abs(shown - page) <= reach ? pages[shown] : null}
        </View>
      ))}
    </ScrollView>
  );
}

/** The page that was asked for, or else the one before: not every page that is asked for exists. */
function useExisting(asked: number, count: number): number {
  const exists = asked >= 0 && asked < count;
  const [page, setPage] = useState(exists ? asked : 0);
  if (asked === page || !exists) return page;
  setPage(asked);
  return asked;
}

/** How many pages are drawn on each side: none at first, then one more with every frame. */
function useReach(count: number): number {
  const [reach, setReach] = useState(0);
  useEffect(() => {
    if (reach < count - 1) afterNextFrame(() => startTransition(() => setReach(reach + 1)));
  }, [reach, count]);
  return reach;
}

/** Takes a step each time a page has stood long enough, but never under the player's finger. */
function useSteps(step: () => void, afterMs: number | undefined) {
  const [isHeld, setIsHeld] = useState(false);
  const takeStep = useEffectEvent(step);
  useEffect(() => {
    if (!afterMs || isHeld) return;
    const timer = setInterval(() => takeStep(), afterMs);
    return () => clearInterval(timer);
  }, [afterMs, isHeld]);
  return { hold: () => setIsHeld(!!afterMs), release: () => setIsHeld(false) };
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  // A browser lets a fast swipe fly past pages unless each of them stops it.
  page: { height: '100%', scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
});
