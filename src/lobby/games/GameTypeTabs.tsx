import { GAME_TYPE_NAME_MAP } from '@gameplay-sdk';
import { useEffect, useRef } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { GameTabIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { lookUp } from '@/utils/lookUp';

const { Points, Pool101, Pool201, Deals, Pool61 } = GameTabIcons;
const pictures = { 1: Points, 2: Pool101, 3: Pool201, 4: Deals, 5: Pool61 };

const TAB = SIZES.s_72;
const GAP = SIZES.s_8;

interface GameTypeTabsProps {
  types: readonly number[];
  current: number;
  onChoose: (type: number) => void;
}

/** The kinds of rummy in a row that scrolls to the chosen one. */
export function GameTypeTabs({ types, current, onChoose }: GameTypeTabsProps) {
  const row = useRef<ScrollView>(null);
  const place = types.indexOf(current);
  useEffect(() => {
    row.current?.scrollTo({ x: Math.max(0, place - 1) * (TAB + GAP), animated: true });
  }, [place]);
  return (
    <ScrollView
      ref={row}
      accessibilityRole="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {types.map((type) => {
        const isCurrent = type === current;
        const name = lookUp(GAME_TYPE_NAME_MAP, type);
        return (
          <TouchableView
            key={type}
            accessibilityLabel={name}
            accessibilityRole="tab"
            aria-selected={isCurrent}
            onPress={() => onChoose(type)}
            style={[styles.tab, isCurrent && styles.current]}
          >
            <Image source={lookUp(pictures, type)} style={styles.picture} />
            <Gradient
              colors={['rgba(34, 0, 39, 0)', 'rgba(34, 0, 39, 0.9)']}
              style={styles.shade}
            />
            <Text weight="bold" style={[styles.name, isCurrent && styles.currentName]}>
              {name}
            </Text>
          </TouchableView>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  row: { gap: GAP, paddingHorizontal: SIZES.s_16, paddingVertical: SIZES.s_12 },
  tab: {
    width: TAB,
    height: TAB,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    borderRadius: SIZES.s_12,
    borderWidth: SIZES.s_2,
    borderColor: 'transparent',
  },
  current: { borderColor: COLORS.warning4 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: SIZES.s_36 },
  name: {
    paddingBottom: SIZES.s_4,
    color: COLORS.white,
    fontSize: SIZES.s_12,
    textAlign: 'center',
  },
  currentName: { color: COLORS.warning4 },
});
