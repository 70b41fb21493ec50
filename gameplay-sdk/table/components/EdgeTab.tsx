/*
 * Draws a tab fixed to the left or right edge of the table, with a picture above a short title,
 * and calls its owner when touched. It reads the current table's state from the store and renders
 * nothing while the score window is visible.
 */
import { Image, StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import type { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { TouchDown } from '../../foundation/components/TouchDown';
import {
  GAME_SCREEN_DIMENSIONS,
  LAST_GAME_HISTORY_CONTAINER,
  PLAYER_COMPONENT_SIZE,
} from '../../foundation/constants/layout';
import { readable, SIZES, Z_INDEX } from '../../foundation/constants/style';
import { THEME } from '../../foundation/theme';
import { useCurrentUiTable } from '../../store/hooks';

interface EdgeTabProps {
  /**
   * Used twice: as the style property that pins the tab to its edge, and as the name of the style
   * that rounds the opposite corners. The names in the style sheet must therefore stay `left` and
   * `right`.
   */
  side: 'left' | 'right';
  icon: (typeof GamePlayImages)[keyof typeof GamePlayImages];
  /** One or two lines. */
  title: string;
  /**
   * The label for screen readers is the title with line breaks turned into spaces: "Last\nGame" is
   * read as "Last Game".
   */
  onPress: () => void;
}

/** Stands at an edge of the table and opens a sheet. The results of a game take its place. */
export function EdgeTab({ side, icon, title, onPress }: EdgeTabProps) {
  const isCovered = useCurrentUiTable((table) => table.scoreWindowVisibility);
  if (isCovered) return null;
  return (
    <TouchDown
      accessibilityLabel={title.replace(/\s+/g, ' ')}
      hitSlop={SIZES.s_8}
      onPress={onPress}
      style={[styles.tab, { [side]: 0 }]}
    >
      <Gradient colors={THEME.game_history_bg} style={[styles.face, styles[side]]}>
        <Image source={icon} resizeMode="contain" style={styles.icon} />
        <Text
          weight="bold"
          numberOfLines={2}
          style={[styles.title, { color: THEME.gameHistory.titleColor }]}
        >
          {title}
        </Text>
      </Gradient>
    </TouchDown>
  );
}

/**
 * The width sizes the face, whereas the height sets just the corner radius and the title's font
 * size; the tab's real height follows from its content.
 */
const { width, height } = LAST_GAME_HISTORY_CONTAINER;

const styles = StyleSheet.create({
  tab: { position: 'absolute', top: 0.38 * GAME_SCREEN_DIMENSIONS.height, zIndex: Z_INDEX.sm },
  face: { alignItems: 'center', width, paddingVertical: SIZES.s_4 },
  left: { borderTopRightRadius: height, borderBottomRightRadius: height },
  right: { borderTopLeftRadius: height, borderBottomLeftRadius: height },
  icon: { width: 0.6 * PLAYER_COMPONENT_SIZE, aspectRatio: 1.11 },
  title: { fontSize: readable(0.25 * height), textAlign: 'center', textTransform: 'uppercase' },
});
