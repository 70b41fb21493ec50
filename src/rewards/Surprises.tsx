/*
 * Draws a sideways strip of two tiles, scratch cards and spins, each with a total and, where
 * given, a badge with the number that can be opened now. A tap opens the history of that kind and
 * reports it to both analytics services. The component fetches nothing: the caller supplies the
 * counts and may replace what is reported.
 */
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { ROUTES } from '@/constants/routes';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { NAVIGATION_SCREENS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { rewardImages } from '@/ui/images/rewardImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, readable, SIZES } from '@/ui/theme';

/**
 * The first two keys are the values of `fromScreen`, so `texts[fromScreen]` names the card tile
 * differently on each screen. A new screen needs a key here as well as in the props; the spins
 * have one label for both.
 */
const textKeys = {
  Wallet: 'ScratchCards.Text.ScratchCards',
  'Earn Money': 'VariableRewards.Text.ScratchCard',
  spins: 'VariableRewards.Text.SpinTheWheel',
} as const;

/**
 * Without `reported`, the totals themselves are sent. That default is built from `scratchCards`
 * and `spins`, so in the parameter list it has to come after them.
 */
interface SurprisesProps {
  /** Missing until they are known, as the spins are. */
  scratchCards?: number;
  spins?: number;
  fromScreen: 'Wallet' | 'Earn Money';
  /** How many can be opened now, where the tiles tell. */
  open?: { scratchCards?: number; spins?: number };
  /** What is reported with a tap. */
  reported?: { scratchCards: object; spins: object };
}

/** Scratch cards and spins, with the way to the history of each. */
export function Surprises({
  scratchCards,
  spins,
  fromScreen,
  open,
  reported = { scratchCards: { scratchCards }, spins: { spinRewards: spins } },
}: SurprisesProps) {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  // Navigation comes first, then the reports. Both services learn the screen, but only
  // `tellMixPanel` gets the counts; they are spread last, so a `fromScreen` among them would win.
  const openHistory = (
    route: typeof ROUTES.ScratchCardsHistory | typeof ROUTES.SpinTheWheelHistory,
    counts: object,
  ) => {
    openScreen(route);
    tellCleverTap(NAVIGATION_SCREENS[route], { fromScreen });
    tellMixPanel(NAVIGATION_SCREENS[route], {
      fromScreen,
      ...counts,
    });
  };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      <Tile
        image={rewardImages.surprisesScratchCards}
        label={texts[fromScreen]}
        count={scratchCards}
        openCount={open?.scratchCards}
        onPress={() => openHistory(ROUTES.ScratchCardsHistory, reported.scratchCards)}
      />
      <Tile
        image={rewardImages.fortuneWheelIcon}
        label={texts.spins}
        count={spins}
        openCount={open?.spins}
        onPress={() => openHistory(ROUTES.SpinTheWheelHistory, reported.spins)}
      />
    </ScrollView>
  );
}

interface TileProps {
  image: ImageSourcePropType;
  label: string;
  count?: number;
  openCount?: number;
  onPress: () => void;
}

/**
 * Zero is treated in two ways. An `openCount` of 0 or undefined shows no badge, whereas a `count`
 * of 0 is shown as 0, because `??` puts the unknown sign only in place of a missing value. Using
 * `||` there would make "none" look like "not known yet".
 */
const Tile = ({ image, label, count, openCount, onPress }: TileProps) => (
  <TouchableView accessibilityRole="button" onPress={onPress} style={styles.tile}>
    <View>
      <Image source={image} style={styles.image} resizeMode="contain" />
      {openCount ? (
        <Text weight="bold" style={styles.badge}>
          {openCount}
        </Text>
      ) : null}
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.label}>
        {label}
      </Text>
      <View style={styles.total}>
        <Text weight="bold" style={styles.count}>
          {count ?? UNICODE_SYMBOLS.unknown}
        </Text>
        <Image source={appImages.chevronRightWhite} style={styles.chevron} />
      </View>
    </View>
  </TouchableView>
);

/**
 * `flexGrow` on the strip stretches its content to the width of the screen, so the tiles can grow
 * to share it; when their minimum widths no longer fit, the strip scrolls. The badge is lifted out
 * of the layout and moved over the picture's corner, so it does not shift the label. Its
 * `overflow` lets iOS clip the background to the rounded corners.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 1, gap: SIZES.s_8 },
  tile: {
    flexGrow: 1,
    minWidth: SIZES.s_160,
    minHeight: SIZES.s_64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_10,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  image: { width: SIZES.s_32, height: SIZES.s_32 },
  badge: {
    position: 'absolute',
    top: -SIZES.s_6,
    right: -SIZES.s_6,
    minWidth: SIZES.s_16,
    paddingHorizontal: SIZES.s_4,
    borderRadius: SIZES.s_8,
    backgroundColor: 'rgba(223, 54, 56, 1)',
    color: COLORS.white,
    fontSize: readable(SIZES.s_10),
    textAlign: 'center',
    overflow: 'hidden',
  },
  texts: { flexShrink: 1, gap: SIZES.s_2 },
  label: {
    color: COLORS.whiteAccentWithOpacity70,
    fontSize: SIZES.s_12,
    textTransform: 'uppercase',
  },
  total: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  chevron: { width: SIZES.s_12, height: SIZES.s_12, resizeMode: 'contain' },
  count: { color: COLORS.white, fontSize: SIZES.s_18 },
});
