/*
 * Draws the tile for one allocated prize: picture behind, icon, amount and caption on top. What to
 * show is decided in `faceOf`, which returns the caption as a key into the texts loaded here. The
 * tile keeps no state, and a prize type that `faceOf` doesn't know leaves nothing on screen.
 */
import {
  Image,
  ImageBackground,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';
import type { AllocatedReward } from '../variableRewardsRecords';
import { faceOf } from './faceOf';

const text = (name: string) => `ScratchCards.Text.${name}`;

/**
 * The names on the left have to match the captions that `faceOf` returns, since the tile looks its
 * text up by them.
 */
const textKeys = {
  bonus: text('Bonus'),
  ruvaRozo: text('RuvaRozo'),
  extraCash: text('ExtraCash'),
  raraZara: text('RaraZara'),
  ticket: text('Ticket'),
} as const;

interface PrizeFaceProps {
  prize?: AllocatedReward;
  /** What the prize was won with. */
  sourceText?: string;
  /** In place of the picture that belongs to the prize. */
  background?: ImageSourcePropType;
  /**
   * Laid over the tile's own style, so a width or height given here replaces the full size.
   */
  imageStyle?: StyleProp<ImageStyle>;
}

/** A tile that shows a prize; nothing without one. */
export function PrizeFace({ prize, sourceText, background, imageStyle }: PrizeFaceProps) {
  const texts = useResourceController(textKeys);
  // Both hooks run before the early return, so their order stays the same when a prize appears
  // later.
  const face = faceOf(prize, useIsTestUser());
  if (!face) return null;
  return (
    <ImageBackground source={background ?? face.background} style={[styles.face, imageStyle]}>
      <Image source={face.icon} style={styles.icon} resizeMode="contain" />
      <Text weight="bold" style={styles.prize}>
        {face.text}
      </Text>
      <View>
        <Text style={styles.caption}>{texts[face.caption]}</Text>
        {sourceText ? <Text style={styles.caption}>{sourceText}</Text> : null}
      </View>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  face: {
    width: '100%',
    height: '100%',
    justifyContent: 'space-between',
    padding: SIZES.s_16,
    backgroundColor: COLORS.white,
  },
  icon: { width: SIZES.s_40, height: SIZES.s_40 },
  prize: { color: COLORS.support3, fontSize: SIZES.s_24 },
  caption: { color: COLORS.support3, fontSize: readable(SIZES.s_10), textTransform: 'uppercase' },
});
