/*
 * Shows two tiles in a strip that scrolls sideways, one with the number of scratch cards and one
 * with the number of spins. The counts come in as props and are shown as they are, zero included.
 * Pressing a tile goes through one shared function, which opens the history of that reward and
 * then reports the visit with the count.
 */
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { analyticManager } from '@/core/analytics';
import { NAVIGATION_SCREENS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { rewardImages } from '@/ui/images/rewardImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  scratchCards: 'ScratchCards.Text.ScratchCards',
  spins: 'VariableRewards.Text.SpinTheWheel',
} as const;

interface SurprisesProps {
  scratchCards: number;
  spins: number;
}

/** Scratch cards and spins, with the way to the history of each. */
export function Surprises({ scratchCards, spins }: SurprisesProps) {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  // The route does double duty: it opens the screen and looks up the event name, so a further
  // route would need an entry in NAVIGATION_SCREENS too. CleverTap is told only where the player
  // came from.
  const openHistory = (
    route: typeof ROUTES.ScratchCardsHistory | typeof ROUTES.SpinTheWheelHistory,
    counts: object,
  ) => {
    // Opening the screen comes first, so the player's way there does not depend on the reports
    // below.
    openScreen(route);
    const { CleverTapEvents, MixPanelEvents } = analyticManager;
    CleverTapEvents.recordEvent(NAVIGATION_SCREENS[route], { fromScreen: 'Wallet' });
    // The counts are spread into the event, so each tile sends just its own field: scratchCards or
    // spinRewards.
    MixPanelEvents.recordEventMixPanel(NAVIGATION_SCREENS[route], {
      fromScreen: 'Wallet',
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
        label={texts.scratchCards}
        count={scratchCards}
        onPress={() => openHistory(ROUTES.ScratchCardsHistory, { scratchCards })}
      />
      <Tile
        image={rewardImages.fortuneWheelIcon}
        label={texts.spins}
        count={spins}
        onPress={() => openHistory(ROUTES.SpinTheWheelHistory, { spinRewards: spins })}
      />
    </ScrollView>
  );
}

interface TileProps {
  image: ImageSourcePropType;
  label: string;
  count: number;
  onPress: () => void;
}

/**
 * The tile as a whole is the button. The label may take two lines, after which it is cut off, so
 * that a long translation does not stretch the tile.
 */
const Tile = ({ image, label, count, onPress }: TileProps) => (
  <TouchableView accessibilityRole="button" onPress={onPress} style={styles.tile}>
    <Image source={image} style={styles.image} resizeMode="contain" />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.label}>
        {label}
      </Text>
      <Text weight="bold" style={styles.count}>
        {count}
      </Text>
    </View>
  </TouchableView>
);

/**
 * Where there is room, flexGrow on both the strip and the tiles lets them fill the whole width.
 * Where there is not, minWidth keeps the tiles from shrinking and the strip scrolls.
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
  texts: { flexShrink: 1, gap: SIZES.s_2 },
  label: { color: COLORS.whiteAccentWithOpacity70, fontSize: SIZES.s_12 },
  count: { color: COLORS.white, fontSize: SIZES.s_18 },
});
