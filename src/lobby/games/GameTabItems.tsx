import { useEffect, useRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { lookUp } from '@/foundation/lookUp';
import { ChoicePointer } from '@/foundation/ui/ChoicePointer';
import { Gradient } from '@/platform/gradient';
import { GameTabIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

const { Points, Pool101, Pool201, Deals, Pool61 } = GameTabIcons;
const pictures = { 1: Points, 2: Pool101, 3: Pool201, 4: Deals, 5: Pool61 };

const TAB = SIZES.s_60;
const GAP = SIZES.s_6;

interface GameTabItemsProps {
  games: readonly { type: number; name: string }[];
  currentGameType: number;
  handleTabPress: (place: number) => void;
}

/** The kinds of rummy in a row that scrolls to the chosen one. */
export function GameTabItems({ games, currentGameType, handleTabPress }: GameTabItemsProps) {
  const row = useRef<ScrollView>(null);
  const current = games.findIndex(({ type }) => type === currentGameType);
  useEffect(() => {
    row.current?.scrollTo({ x: Math.max(0, current - 1) * (TAB + GAP), animated: true });
  }, [current]);
  return (
    <ScrollView
      ref={row}
      accessibilityRole="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {games.map(({ type, name }, place) => {
        const isCurrent = place === current;
        return (
          <TouchableView
            key={type}
            accessibilityLabel={name}
            accessibilityRole="tab"
            aria-selected={isCurrent}
            onPress={() => handleTabPress(place)}
          >
            <View style={[styles.tab, isCurrent && styles.current]}>
              <Image source={lookUp(pictures, type)} style={styles.picture} />
              <Gradient
                colors={['rgba(34, 0, 39, 0)', 'rgba(34, 0, 39, 0.9)']}
                style={styles.shade}
              />
              <Text
                weight="bold"
                numberOfLines={1}
                style={[styles.name, isCurrent && styles.currentName]}
              >
                {name}
              </Text>
            </View>
            {isCurrent ? <ChoicePointer color={COLORS.warning4} /> : null}
          </TouchableView>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  row: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: GAP,
    paddingHorizontal: SIZES.s_16,
    paddingVertical: SIZES.s_8,
  },
  tab: {
    width: TAB,
    height: TAB,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    borderRadius: SIZES.s_10,
    borderWidth: SIZES.s_2,
    borderColor: 'transparent',
  },
  current: { borderColor: COLORS.warning4 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: SIZES.s_32 },
  name: {
    paddingBottom: SIZES.s_2,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_12,
    textAlign: 'center',
  },
  currentName: { color: COLORS.warning4 },
});
