/*
 * Draws a flat list of cells in two columns, where a cell is either a reward or a header. Sections
 * exist only through the order of the cells: a reward belongs to the nearest header before it that
 * has a status. The caller supplies the tile, and the grid tells it that status. With no cells at
 * all it shows a spinner, an error with a retry, or an empty picture instead.
 */
import type { ReactElement } from 'react';
import { FlatList, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ErrorComponent } from '@/components/ErrorComponent';
import { SupportLine } from '@/components/SupportLine';
import { useResourceController } from '@/locale';
import { rewardImages } from '@/ui/images/rewardImages';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  shownFrom: 'Rewards.Text.RewardsShownFrom',
  none: 'Rewards.Text.OopsNoReward',
} as const;

/**
 * A header with a status is a visible title; one without is a blank that fills a place in the two
 * columns.
 */
type Cell<Item> = Item | { header: string; status?: number };

interface RewardGridProps<Item extends { id: number }> {
  /**
   * The grid does not pad. To have a title on the left with an empty place beside it, the caller
   * must add the blanks. Keys are made from ids and headers alike, so each header in the list has
   * to be different.
   */
  cells: readonly Cell<Item>[];
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
  /** The day from which on rewards are shown. */
  since: string;
  /**
   * Without a title of its own the general one is used.
   */
  none: { picture: ImageSourcePropType; title?: string; text: string };
  /** The status is that of the section in which the reward stands. */
  drawTile: (item: Item, status: number) => ReactElement;
}

/**
 * Having an `id` is the whole difference, so a header must not carry one.
 */
const isReward = <Item extends { id: number }>(cell: Cell<Item>): cell is Item => 'id' in cell;

/** Rewards in two columns, section by section. */
export function RewardGrid<Item extends { id: number }>({
  cells,
  isLoading,
  hasFailed,
  onRetry,
  since,
  none,
  drawTile,
}: RewardGridProps<Item>) {
  // The day is joined to `shownFrom` with nothing between them, so a space has to be part of the
  // translation.
  const texts = useResourceController(textKeys);
  // Loading and failure matter only without cells. Rewards that are already there stay on screen
  // during a reload, even one that fails.
  if (cells.length === 0) {
    if (isLoading) return <Spinner />;
    if (hasFailed) return <ErrorComponent onTryAgain={onRetry} />;
    return (
      <View style={styles.none}>
        <Image source={none.picture} resizeMode="contain" style={styles.picture} />
        <Text weight="bold" style={styles.noneTitle}>
          {none.title ?? texts.none}
        </Text>
        <Text style={styles.noneText}>{none.text}</Text>
      </View>
    );
  }
  // Finds the section of a reward by looking back from its place. With a title of status s at 0, a
  // blank at 1 and a reward at 2, the search covers 0 and 1, passes over the blank and returns s.
  const statusAt = (index: number): number => {
    const title = cells.slice(0, index).findLast((cell) => !isReward(cell) && cell.status);
    // `findLast` does not narrow the type, hence the second check. A reward with no title before
    // it gets 0.
    return (title && !isReward(title) && title.status) || 0;
  };
  return (
    <FlatList
      data={cells}
      numColumns={2}
      initialNumToRender={10}
      keyExtractor={(cell) => `${isReward(cell) ? cell.id : cell.header}`}
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.list}
      renderItem={({ item: cell, index }) => (
        <View style={styles.cell}>
          {isReward(cell) ? drawTile(cell, statusAt(index)) : null}
          {!isReward(cell) && cell.status ? (
            <Text weight="bold" accessibilityRole="header" style={styles.title}>
              {cell.header}
            </Text>
          ) : null}
        </View>
      )}
      ListFooterComponent={
        <View style={styles.footer}>
          <View style={styles.since}>
            <Image source={rewardImages.infoIcon} style={styles.info} />
            <Text style={styles.sinceText}>{`${texts.shownFrom}${since}`}</Text>
          </View>
          <SupportLine callUs="MyProfile.Modal.CallUs" />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: SIZES.s_8, padding: SIZES.s_16 },
  row: { gap: SIZES.s_8 },
  // The last reward may have a row to itself.
  cell: { flex: 1, maxWidth: '49%' },
  title: { color: COLORS.white, fontSize: SIZES.s_14, textTransform: 'uppercase' },
  none: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZES.s_8 },
  picture: { width: SIZES.s_80, height: SIZES.s_80 },
  noneTitle: { color: COLORS.white, fontSize: SIZES.s_24 },
  noneText: {
    paddingHorizontal: SIZES.s_32,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    textAlign: 'center',
  },
  footer: { gap: SIZES.s_12, paddingVertical: SIZES.s_12 },
  since: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SIZES.s_6 },
  info: { width: SIZES.s_16, height: SIZES.s_16 },
  sinceText: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
});
