import { useEffect, useRef } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { ChoicePointer } from '@/foundation/ui/ChoicePointer';
import { GameRoomLobbyIcons } from '../../../foundation/assets';
import { Text } from '../../../foundation/components/Text';
import { TouchDown } from '../../../foundation/components/TouchDown';
import { NUMBER_OF_GAME_TABS_IN_VIEWPORT } from '../../../foundation/constants/display';
import { COLORS, SIZES } from '../../../foundation/constants/style';
import { SHEET_MARGIN } from '../sheetSize';

const PICTURES = {
  1: 'Points',
  2: 'Pool101',
  3: 'Pool201',
  4: 'Deals',
  5: 'Pool61',
} as const;

interface GameTabItemsProps {
  games: readonly { type: number; name: string }[];
  currentGameType: number | null;
  handleTabPress: (place: number) => void;
}

/** The kinds of rummy in a row that scrolls to the chosen one. */
export function GameTabItems({ games, currentGameType, handleTabPress }: GameTabItemsProps) {
  const row = useRef<ScrollView>(null);
  const tabWidth = useRef(0);
  const current = games.findIndex(({ type }) => type === currentGameType);
  useEffect(() => {
    const hidden = current + 1 - NUMBER_OF_GAME_TABS_IN_VIEWPORT;
    if (current === 0) row.current?.scrollTo({ x: 0 });
    else if (hidden > 0) row.current?.scrollTo({ x: hidden * tabWidth.current });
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
          <TouchDown
            key={type}
            accessibilityLabel={name}
            accessibilityRole="tab"
            aria-selected={isCurrent}
            hitSlop={{ top: SIZES.s_6, bottom: SIZES.s_6 }}
            onLayout={({ nativeEvent }) => {
              tabWidth.current ||= nativeEvent.layout.width + SIZES.s_6;
            }}
            onPress={() => handleTabPress(place)}
            style={[styles.tab, isCurrent && styles.current]}
          >
            <Image
              source={GameRoomLobbyIcons[PICTURES[type as keyof typeof PICTURES]]}
              style={styles.picture}
            />
            <Text
              weight="bold"
              numberOfLines={1}
              style={[styles.name, isCurrent && styles.currentName]}
            >
              {name}
            </Text>
            {isCurrent && <ChoicePointer color={COLORS.warning4} />}
          </TouchDown>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  row: {
    flexGrow: 1,
    gap: SIZES.s_6,
    paddingHorizontal: SHEET_MARGIN,
    paddingBottom: SIZES.s_5,
  },
  tab: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_4,
    height: SIZES.s_32,
    paddingHorizontal: SIZES.s_8,
    borderRadius: SIZES.s_10,
    borderWidth: SIZES.s_1,
    borderColor: 'transparent',
    backgroundColor: 'rgba(255, 255, 255, 0.08)',
  },
  current: { borderColor: COLORS.warning4 },
  picture: { width: SIZES.s_24, height: SIZES.s_24, borderRadius: SIZES.s_6 },
  name: { color: '#ffffffCC', fontSize: SIZES.s_12, textTransform: 'uppercase' },
  currentName: { color: COLORS.warning4 },
});
