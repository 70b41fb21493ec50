/*
 * Puts a thin white ring around the live picture, for use beside a row of the results. The table
 * id comes in as a prop and is not read from the store, so the caller decides whose room is shown.
 */
import { StyleSheet, View } from 'react-native';
import { PLAYER_SCORE_WINDOW_VIDEO_COMPONENT } from '../../foundation/constants/layout';
import { SIZES } from '../../foundation/constants/style';
import { LivePicture } from './PlayerPicture';

interface PlayerScoreWindowVideoProps {
  size?: number;
  isMe: boolean;
  playerUserId: number;
  /** The table whose room is shown. */
  currentTableId: number;
}

/** A player's picture beside their row of the results. */
export const PlayerScoreWindowVideo = ({
  size = PLAYER_SCORE_WINDOW_VIDEO_COMPONENT,
  isMe,
  playerUserId,
  currentTableId,
}: PlayerScoreWindowVideoProps) => (
  <View style={[styles.frame, { borderRadius: size / 2 }]}>
    <LivePicture size={size} isMe={isMe} playerUserId={playerUserId} tableId={currentTableId} />
  </View>
);

/**
 * The ring has no width or height of its own and wraps the picture.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'center', borderWidth: SIZES.s_1, borderColor: '#ffffff' },
});
