/*
 * Lists the boards that are over, three to a page, in a scrolling screen. The hook is told whether
 * the screen has focus and returns the past boards as one list, so asking for more only lengthens
 * the part that is drawn.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Spinner } from '@/ui/Spinner';
import { BoardList } from './widget/BoardList';
import { MoreBoards } from './widget/MoreBoards';
import { Failure, NoBoards } from './widget/notices';
import { useLeaderboards } from './widget/useLeaderboards';

const boardsOnPage = 3;

/** The boards that are over. */
export const PastLeaderboards = () => (
  <FullScreenGradient>
    <ScrollView>
      <PastBoards />
    </ScrollView>
  </FullScreenGradient>
);

function PastBoards() {
  const { boards, hasFailed } = useLeaderboards(useIsFocused());
  const [pages, setPages] = useState(1);
  if (hasFailed) return <Failure />;
  if (!boards) return <Spinner />;
  const past = boards.allPastLeaderboards;
  // Seven past boards show as 3, then 6, then 7, since `slice` stops at the end. The button goes
  // once both lengths are equal.
  const shown = past.slice(0, boardsOnPage * pages);
  if (shown.length === 0) return <NoBoards />;
  return (
    <BoardList boards={shown}>
      {shown.length < past.length ? (
        <MoreBoards isBelow onPress={() => setPages(pages + 1)} />
      ) : null}
    </BoardList>
  );
}
