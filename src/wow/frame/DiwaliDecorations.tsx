/*
 * Lays out the Diwali theme's background: two patterns, two crackers and a pair of diyas at each
 * side. The animations come from the store, and Moving shows a still picture for as long as one is
 * null. The pieces are placed absolutely, so they take no room in the layout of whatever holds
 * them.
 */
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { AnimationDocument } from '@/core/records/animations';
import { Animation } from '@/platform/animation';
import { useAppSelector } from '@/store';
import { eventImages } from '@/ui/images/eventImages';
import { SIZES } from '@/ui/theme';
import { DiwaliPattern } from './DiwaliPattern';

const { wowDiwaliCracker, wowDiwaliDiya } = eventImages;

/** What the festival theme lays behind the page. */
export function DiwaliDecorations() {
  // Each animation is looked at separately, so the crackers may already move while the diyas are
  // still pictures.
  const { cracker, diya } = useAppSelector(
    (state) => state.wowDiwaliLottiesReducer.wowDiwaliLotties,
  );
  const crackers = { animation: cracker, image: wowDiwaliCracker };
  const diyas = { animation: diya, image: wowDiwaliDiya };
  // Both elements are used twice. The left pair puts the large one first and the right pair puts
  // it last, so the large diya stands on the outer side at both edges.
  const large = <Moving {...diyas} style={styles.diya} />;
  const small = <Moving {...diyas} style={[styles.diya, styles.smallDiya]} />;
  return (
    <>
      <View style={styles.firstPattern}>
        <DiwaliPattern />
      </View>
      <View style={styles.secondPattern}>
        <DiwaliPattern />
      </View>
      <Moving {...crackers} style={[styles.cracker, styles.firstCracker]} />
      <Moving {...crackers} style={[styles.cracker, styles.secondCracker]} />
      <View style={[styles.diyas, styles.atLeft]}>
        {large}
        {small}
      </View>
      <View style={[styles.diyas, styles.atRight]}>
        {small}
        {large}
      </View>
    </>
  );
}

interface MovingProps {
  animation: AnimationDocument | null;
  /** Stands there until the animation has come. */
  image: ImageSourcePropType;
  style: StyleProp<ViewStyle>;
}

/**
 * The outer View carries the size and place, and its content fills it. Swapping the picture for
 * the animation therefore shifts nothing.
 */
const Moving = ({ animation, image, style }: MovingProps) => (
  <View style={style}>
    {animation ? (
      <Animation source={animation} autoPlay loop style={styles.fill} />
    ) : (
      <Image source={image} style={styles.fill} />
    )}
  </View>
);

/**
 * The order in the style arrays matters: smallDiya follows diya and overrides its width and
 * height, while firstCracker and secondCracker only add a place to cracker.
 */
const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%', resizeMode: 'contain' },
  firstPattern: { position: 'absolute', top: 0, right: 0 },
  secondPattern: { position: 'absolute', top: SIZES.s_100, left: 0 },
  cracker: { position: 'absolute', width: SIZES.s_100, height: SIZES.s_100, opacity: 0.5 },
  firstCracker: { top: 0, left: 0 },
  secondCracker: { top: SIZES.s_72, right: 0 },
  diyas: {
    position: 'absolute',
    top: SIZES.s_150,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: SIZES.s_4,
  },
  atLeft: { left: SIZES.s_12 },
  atRight: { right: SIZES.s_12 },
  diya: { width: SIZES.s_16, height: SIZES.s_16 },
  smallDiya: { width: SIZES.s_12, height: SIZES.s_12, opacity: 0.8 },
});
