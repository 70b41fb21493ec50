import {
  Image,
  ImageBackground,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { dateFormats } from '@/constants/dates';
import { VARIABLE_REWARD_STATE } from '@/constants/rewards';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { depositImages } from '@/ui/images/depositImages';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { modifyToFormat } from '@/utils/time';
import { faceOf } from './scratchCards/faceOf';
import type { VariableReward } from './variableRewardsRecords';

const text = (name: string) => `ScratchCards.Text.${name}`;

const textKeys = {
  bonus: text('Bonus'),
  ruvaRozo: text('RuvaRozo'),
  extraCash: text('ExtraCash'),
  raraZara: text('RaraZara'),
  ticket: text('Ticket'),
  availableAt: text('AvailableAt'),
} as const;

const { CLAIMED, MISSED, ACTIVE, LOCKED } = VARIABLE_REWARD_STATE;

interface CardProps {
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
  const picture = [styles.picture, imageStyle];
  switch (cardType) {
    case CLAIMED:
      return (
        <View style={[styles.card, containerStyle]}>
          <Face data={data} sourceText={sourceText} imageStyle={imageStyle} />
        </View>
      );
    case MISSED:
      return (
        <View style={[styles.card, styles.missed, containerStyle]}>
          {data.allocatedReward ? (
            <Face data={data} sourceText={sourceText} imageStyle={imageStyle} />
          ) : (
            <Image source={depositImages.scratchCardYouMissed} style={picture} />
          )}
          <View style={styles.shade} />
        </View>
      );
    case ACTIVE:
      return (
        <View style={[styles.card, containerStyle]}>
          <Image source={depositImages.scratchNowImage} style={picture} />
        </View>
      );
    case LOCKED:
      return (
        <View style={[styles.card, containerStyle]}>
          <Image source={depositImages.scratchCard} style={picture} />
          <View style={styles.band}>
            <Text style={styles.bandText}>{texts.availableAt}</Text>
            <Text style={styles.bandText}>
              {data.unlocksAt ? modifyToFormat(data.unlocksAt, dateFormats.HMMDDMMMYYYY) : null}
            </Text>
          </View>
        </View>
      );
    default:
      return null;
  }
}

/** The prize of a card. */
function Face({
  data,
  sourceText,
  imageStyle,
}: Pick<CardProps, 'data' | 'sourceText' | 'imageStyle'>) {
  const texts = useResourceController(textKeys);
  const isTestUser = useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.experimentData?.isTestUser,
  );
  const face = faceOf(data.allocatedReward, isTestUser);
  if (!face) return null;
  return (
    <ImageBackground source={face.background} style={[styles.picture, styles.face, imageStyle]}>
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
  card: {
    width: SIZES.s_160,
    height: SIZES.s_160,
    marginRight: SIZES.s_8,
    marginBottom: SIZES.s_8,
    borderRadius: SIZES.s_16,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  face: { justifyContent: 'space-between', padding: SIZES.s_16, backgroundColor: COLORS.white },
  icon: { width: SIZES.s_40, height: SIZES.s_40 },
  prize: { color: COLORS.support3, fontSize: SIZES.s_24 },
  caption: { color: COLORS.support3, fontSize: readable(SIZES.s_10), textTransform: 'uppercase' },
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
