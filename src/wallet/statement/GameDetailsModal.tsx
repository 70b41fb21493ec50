/*
 * Lists the games of a statement entry as boxes and remembers which of them is unfolded. As the
 * state is a single id, opening one box closes the one before it; each box reports its own id, or
 * 0 when it closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { AccountStatementEntry } from '../walletRecords';
import { GameBox } from './GameBox';
import { getTxnBuyIn, isCancelledTxn } from './results';

const textKeys = { heading: 'StatementLabels.GameDetails' } as const;

/** The games that were played at a table; one at a time shows its invoice. */
export function GameDetailsModal({ entry }: { entry: AccountStatementEntry }) {
  const texts = useResourceController(textKeys);
  // 0 means that no box is open.
  const [openGame, setOpenGame] = useState(0);
  const { gameDetails = [], tableId, title, isPointsGame = false } = entry;
  // A game that was called off has cost nothing.
  if (gameDetails.length === 0 || isCancelledTxn(entry)) return null;
  // The buy-in is worked out from the whole entry, so each game is measured against the same
  // figure.
  return (
    <View style={styles.games}>
      <Text weight="bold" accessibilityRole="header" style={styles.heading}>
        {texts.heading}
      </Text>
      {gameDetails.map((game) => (
        <GameBox
          key={game.gameId}
          game={game}
          buyin={getTxnBuyIn(entry)}
          tableId={tableId}
          gameType={title}
          isPointsGame={isPointsGame}
          isExpanded={openGame === game.gameId}
          setIsExpanded={setOpenGame}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  games: { gap: SIZES.s_8, marginTop: SIZES.s_16 },
  heading: { color: COLORS.white, fontSize: SIZES.s_16 },
});
