/*
 * Draws one player's line of the result table: name, cards, score and amount over a gradient that
 * marks the winner. What a cell shows follows from the row's result, while the amount waits for
 * isPaid, which the table decides for all rows together. The column widths come from the shared
 * resultTableStyles, so that the cells stand under their headings. At private tables the player's
 * picture is hung outside the row.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Ellipses } from '@/foundation/ui/Ellipses';
import { Gradient } from '@/platform/gradient';
import type { ScoreRow } from '../../engine/connection/messages';
import { USER_STATUS } from '../../engine/protocol/enums';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { ConfigController } from '../../foundation/config/ConfigController';
import { readable, SIZES } from '../../foundation/constants/style';
import { THEME } from '../../foundation/theme';
import { UserInfo } from '../../foundation/UserInfo';
import { getVexaRoomNameFromTableId } from '../../foundation/utils/ids';
import { useCurrentTableId, useIsPrivate, useSdkSelector } from '../../store/hooks';
import { MeldCardsDisplay } from '../cards/MeldCardsDisplay';
import { PlayerScoreWindowVideo } from '../players/PlayerScoreWindowVideo';
import { resultTableStyles as columns } from './resultTableStyles';

interface ResultRowProps {
  row: ScoreRow;
  joker: string;
  isPaid: boolean;
  isLast: boolean;
  /** Takes less height, so that six of them fit. */
  isCompact: boolean;
}

/**
 * A player still waiting gets moving dots instead of cards and a dash instead of a score. The Face
 * stands outside the gradient, beside the cells, so that it takes no part in their layout.
 */
export function ResultRow({ row, joker, isPaid, isLast, isCompact }: ResultRowProps) {
  const { userId, result, score, amount, cards } = row;
  const isMe = userId === UserInfo.getInstance().userId;
  const isWinner = result === USER_STATUS.Won;
  const isWaiting = result === USER_STATUS.Waiting;
  const { winner, looser } = THEME.scoreWindow;
  // Shared by score and amount, so that both turn dark together on the winner's gradient.
  const figure = (value: ReactNode) => (
    <Text weight="bold" style={[styles.figure, isWinner && styles.winnersFigure]}>
      {value}
    </Text>
  );
  return (
    <View role="row">
      <Gradient
        colors={isWinner ? winner : looser}
        style={[styles.row, isCompact && styles.compact, isLast && styles.last]}
        testID={`result-${userId}`}
      >
        <Name row={row} isMe={isMe} />
        <View role="cell" style={columns.cards}>
          {isWaiting ? (
            <Ellipses size="xs" />
          ) : (
            <MeldCardsDisplay
              melds={cards}
              result={result}
              cardSize={isCompact ? 'xxs' : 'xs'}
              joker={joker}
            />
          )}
        </View>
        <View role="cell" style={columns.score}>
          {figure(isWaiting ? '-' : score)}
        </View>
        <View role="cell" style={columns.amount}>
          {figure(isPaid ? amount : '-')}
        </View>
      </Gradient>
      <Face userId={userId} isMe={isMe} />
    </View>
  );
}

/**
 * The winner's colour comes first: a player who has won sees the own name in it, not in the gold
 * that otherwise marks the own row.
 */
function Name({ row: { displayName, result }, isMe }: { row: ScoreRow; isMe: boolean }) {
  const isWinner = result === USER_STATUS.Won;
  const color = isWinner ? THEME.scoreWindow.winnerTextColor : isMe ? '#CDA777' : '#ffffff';
  return (
    <View role="cell" style={columns.player}>
      <View style={styles.who}>
        <Text numberOfLines={1} style={[styles.name, { color }]}>
          {displayName}
        </Text>
        {result === USER_STATUS.Invalid && (
          <Text weight="bold" style={styles.invalid}>
            Invalid Declare
          </Text>
        )}
      </View>
      {isWinner && (
        <Image
          source={GamePlayImages.WonTag}
          accessibilityLabel="Won"
          resizeMode="contain"
          style={styles.wonTag}
        />
      )}
    </View>
  );
}

/** Where friends see each other, the player's picture stands beside the row. */
function Face({ userId, isMe }: { userId: number; isMe: boolean }) {
  const tableId = useCurrentTableId();
  const isPrivate = useIsPrivate();
  // A room that is not in the store gives undefined, which counts as not connected. Selecting the
  // comparison rather than the room spares a render when other details of it change.
  const isConnected = useSdkSelector(
    ({ vexaSdkReducer: { vexaRoomsDetails } }) =>
      vexaRoomsDetails[getVexaRoomNameFromTableId(tableId)]?.status === 'connected',
  );
  const hasPictures = ConfigController.getIsAudioVideoInPrivateTablesEnabled();
  // Stands after all the hooks, which must run in the same order in every render. All three
  // conditions are needed: a private table, a connected room and the setting that allows pictures.
  if (!isPrivate || !isConnected || !hasPictures) return null;
  return (
    <View style={styles.face}>
      <PlayerScoreWindowVideo
        size={SIZES.s_32}
        isMe={isMe}
        currentTableId={tableId}
        playerUserId={userId}
      />
    </View>
  );
}

/**
 * Compact and last come after row in the style list, so the lower minHeight of compact wins. In
 * face, right at 100% sets the picture's right edge on the row's left edge, in the margin that the
 * table leaves; top and bottom at 0 centre it on the row's height.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    minHeight: SIZES.s_36,
    borderTopWidth: 1,
    borderTopColor: '#ffffff1A',
  },
  compact: { minHeight: SIZES.s_28 },
  last: { borderBottomLeftRadius: SIZES.s_8, borderBottomRightRadius: SIZES.s_8 },
  who: { flexShrink: 1 },
  name: { fontSize: SIZES.s_12 },
  invalid: { color: '#FB5263', fontSize: readable(SIZES.s_8), textTransform: 'uppercase' },
  wonTag: { height: SIZES.s_18, width: SIZES.s_36, marginLeft: SIZES.s_6 },
  figure: { color: '#ffffff', fontSize: SIZES.s_12 },
  winnersFigure: { color: '#220027' },
  face: {
    position: 'absolute',
    right: '100%',
    top: 0,
    bottom: 0,
    justifyContent: 'center',
  },
});
