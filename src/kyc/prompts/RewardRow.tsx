/*
 * Shows the reward picture between two thin lines that fade outwards, with small stars laid over
 * its corners, the picture's address coming from the app config in the store.
 */
import { Image, StyleSheet, View } from 'react-native';
import { KYC_WHITE_STAR_DELAY } from '@/constants/timing';
import { DEFAULT_REWARD_URL } from '@/constants/webAddresses';
import { Gradient } from '@/platform/gradient';
import { useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { COLORS, SIZES } from '@/ui/theme';
import { AnimatedStars } from './AnimatedStars';

const { delay400, delay600 } = KYC_WHITE_STAR_DELAY;
/**
 * With `sideways` this runs from clear on the left to coloured beside the picture. The right line
 * reverses a copy, because `reverse` works in place and would flip this shared array.
 */
const fading = [COLORS.transparent, COLORS.secondary2];
const sideways = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/** What a player gets for their KYC, under stars that pulse out of step. */
export function RewardRow() {
  // Undefined while the config lacks its KYC part. The `||` below then takes the default picture,
  // and does so for an empty address too.
  const reward = useAppSelector(
    (state) => state.appConfigReducer.appConfig.KycFeatureMetaInfo?.meta?.rewardImgUrl,
  );
  return (
    <View style={styles.row}>
      <Gradient {...sideways} colors={fading} style={styles.line} />
      <View>
        <Image
          source={{ uri: reward || DEFAULT_REWARD_URL }}
          resizeMode="contain"
          style={styles.reward}
        />
        {stars.map(({ delay, place }) => (
          <AnimatedStars key={delay} delay={delay} customStyle={[styles.star, place]}>
            <Image source={appImages.whiteStar} style={styles.starPicture} />
          </AnimatedStars>
        ))}
      </View>
      <Gradient {...sideways} colors={[...fading].reverse()} style={styles.line} />
    </View>
  );
}

/**
 * The delay also serves as the React key, so no two stars may share one.
 */
const stars = [
  { delay: 0, place: { top: 0, left: 0 } },
  { delay: delay400, place: { top: SIZES.s_6, right: 0 } },
  { delay: delay600, place: { bottom: 0, right: SIZES.s_12 } },
];

/**
 * The width follows at 49 to 34: a height of 66 gives about 95.
 */
const height = SIZES.s_66;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SIZES.s_12 },
  line: { width: SIZES.s_40, height: SIZES.s_1 },
  reward: { width: (height * 49) / 34, height },
  star: { position: 'absolute' },
  starPicture: { width: SIZES.s_12, height: SIZES.s_12 },
});
