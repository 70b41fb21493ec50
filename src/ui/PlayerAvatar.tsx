import { memo } from 'react';
import { Image, StyleSheet } from 'react-native';
import { PLAYER_AVATAR_BG } from '@/constants/visual';
import { Gradient } from '@/platform/gradient';
import { shellImages } from './images/shellImages';
import { SIZES } from './theme';

interface PlayerAvatarProps {
  size?: number;
}

/** The profile picture of a player who has chosen none. */
export const PlayerAvatar = memo(
  function PlayerAvatar({ size = SIZES.s_40 }: PlayerAvatarProps) {
    const box = { width: size, height: size };
    return (
      <Gradient colors={PLAYER_AVATAR_BG} style={[box, styles.round]}>
        <Image source={shellImages.profileIcon} style={box} />
      </Gradient>
    );
  },
  (before, after) => before.size === after.size,
);

const styles = StyleSheet.create({ round: { borderRadius: 500, overflow: 'hidden' } });
