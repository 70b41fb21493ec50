/*
 * Draws one scratch card in one of four looks, chosen by `cardType`. A claimed card shows its
 * prize, a missed one its prize or a substitute picture under a shade, an active one the picture
 * to scratch, and a locked one the time from which it can be opened. It holds no state and handles
 * no touches, so pressing is up to whoever places it.
 */
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { dateFormats } from '@/constants/dates';
import { VARIABLE_REWARD_STATE } from '@/constants/rewards';
import { useResourceController } from '@/locale';
import { depositImages } from '@/ui/images/depositImages';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { modifyToFormat } from '@/utils/time';
import { PrizeFace } from './scratchCards/PrizeFace';
import { tileStyles } from './scratchCards/tileStyles';
import type { VariableReward } from './variableRewardsRecords';

const textKeys = { availableAt: 'ScratchCards.Text.AvailableAt' } as const;

const { CLAIMED, MISSED, ACTIVE, LOCKED } = VARIABLE_REWARD_STATE;

interface CardProps {
  /**
   * Decides the look alone: `data.state` is not read here, so the caller has to pass the state it
   * wants shown.
   */
  cardType: number;
  data: VariableReward;
  /** What the prize was won with. */
  sourceText?: string;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
}

/** A scratch card as it stands: to be scratched, locked, or with its prize. */
export function Card({ cardType, data, sourceText, containerStyle, imageStyle }: CardProps) {
  const texts = useResourceController(textKeys);
  // Later styles win, so `imageStyle` can override the tile's own measures; `containerStyle`
  // stands last for the same reason.
  const picture = [tileStyles.picture, imageStyle];
  switch (cardType) {
    case CLAIMED:
      return (
        <View style={[tileStyles.tile, containerStyle]}>
          <PrizeFace prize={data.allocatedReward} sourceText={sourceText} imageStyle={imageStyle} />
        </View>
      );
    // The shade comes after the picture so that it lies on top. It and the half opacity of the
    // tile add up: a white of 255 falls to about 191 under the shade, and is then mixed half and
    // half with what is behind the tile.
    case MISSED:
      return (
        <View style={[tileStyles.tile, styles.missed, containerStyle]}>
          {data.allocatedReward ? (
            <PrizeFace
              prize={data.allocatedReward}
              sourceText={sourceText}
              imageStyle={imageStyle}
            />
          ) : (
            <Image source={depositImages.scratchCardYouMissed} style={picture} />
          )}
          <View style={styles.shade} />
        </View>
      );
    case ACTIVE:
      return (
        <View style={[tileStyles.tile, containerStyle]}>
          <Image source={depositImages.scratchNowImage} style={picture} />
        </View>
      );
    // The band lies over the lower edge of the picture and takes no room of its own. Without
    // `unlocksAt` its second line stays empty.
    case LOCKED:
      return (
        <View style={[tileStyles.tile, containerStyle]}>
          <Image source={depositImages.scratchCard} style={picture} />
          <View style={styles.band}>
            <Text style={styles.bandText}>{texts.availableAt}</Text>
            <Text style={styles.bandText}>
              {data.unlocksAt ? modifyToFormat(data.unlocksAt, dateFormats.HMMDDMMMYYYY) : null}
            </Text>
          </View>
        </View>
      );
    // A state that is not known here draws nothing, not even an empty tile.
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  missed: { opacity: 0.5 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.25)' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: SIZES.s_4,
    backgroundColor: 'rgba(243, 125, 16, 1)',
  },
  bandText: { color: COLORS.white, fontSize: readable(SIZES.s_10), textAlign: 'center' },
});
