/*
 * Shows boards as cards and the details of the one that is open. What is open is kept as an id and
 * looked up in the current list at each render, so the details follow refreshed data and close by
 * themselves when the board leaves the list. A tap, a card's own request or a link sets the id,
 * and 0 closes.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SupportLine } from '@/components/SupportLine';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { SIZES } from '@/ui/theme';
import { LeaderboardCTA } from '../card/LeaderboardCTA';
import { DetailsSheet } from '../details/DetailsSheet';
import { LeaderboardCardDetails } from '../details/LeaderboardCardDetails';
import { useEndReport } from '../details/useEndReport';
import type { Leaderboard } from '../leaderboardsRecords';
import { idsOf, reportLb } from '../reportLb';

const textKeys = { unnamed: 'GameplayLB.Text.Leaderboard' } as const;

/** What a link to the lobby may ask for. */
export interface LeaderboardLink {
  leaderboardId?: unknown;
}

interface BoardListProps {
  boards: readonly Leaderboard[];
  heading?: ReactNode;
  /** Stands between the boards and the ways to get help. */
  children?: ReactNode;
  link?: LeaderboardLink;
  handleAddTable?: () => void;
  /** At a game table, whose sheet scrolls the details: whether the player has come to their end. */
  isAtEnd?: boolean;
}

/** Boards, each with its details a tap away. */
export function BoardList({
  boards,
  heading,
  children,
  link,
  handleAddTable,
  isAtEnd = false,
}: BoardListProps) {
  const texts = useResourceController(textKeys);
  const isOnGameTable = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  const [openId, setOpenId] = useState(0);
  // A link's id may come as text, while the lookup compares strictly, hence Number. An id that is
  // not in the list opens nothing until a list with that board arrives.
  useEffect(() => {
    if (link?.leaderboardId) setOpenId(Number(link.leaderboardId));
  }, [link]);
  // The list may be newer than the tap.
  const open = boards.find(({ id }) => id === openId);
  const close = () => setOpenId(0);
  // The effect event sees the latest open board without being a dependency. The report therefore
  // runs when isAtEnd turns true, and not again each time the board's data is refreshed.
  const reportEnd = useEffectEvent(useEndReport(open));
  useEffect(() => {
    if (isAtEnd) reportEnd();
  }, [isAtEnd]);

  // At a game table the details take the place of the list; elsewhere DetailsSheet shows them with
  // the list still rendered. This return must stay below the hooks, which have to run on each
  // render.
  if (open && isOnGameTable) {
    return (
      <View style={styles.list}>
        <SheetHeading text={open.parentLeaderboard.name || texts.unnamed} onClose={close} />
        <LeaderboardCardDetails
          leaderboard={open}
          closeCardDetails={close}
          handleAddTable={handleAddTable}
        />
      </View>
    );
  }
  return (
    <View style={styles.list}>
      {heading}
      {boards.map((board) => (
        <LeaderboardCTA
          key={board.id}
          leaderboard={board}
          onPress={() => {
            setOpenId(board.id);
            // Only a tap on the card is reported; openCardDetails opens the same details without a
            // report.
            reportLb('LBcardClicked', { ...idsOf(board), isOnGameTable });
          }}
          openCardDetails={() => setOpenId(board.id)}
          closeCardDetails={close}
          handleAddTable={handleAddTable}
        />
      ))}
      {children}
      <SupportLine joint=" or " />
      <DetailsSheet leaderboard={open} closeCardDetails={close} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: SIZES.s_12, padding: SIZES.s_16 } });
