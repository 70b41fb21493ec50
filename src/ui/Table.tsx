import { Fragment, type ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { Text } from './Text';
import { TouchableView } from './TouchableView';
import { COLORS, SIZES } from './theme';

export interface TableColumn {
  colName: string;
  /** The column's share of the width. */
  flexValue: number;
}

export interface TableCell {
  /** A text, or what draws a view in its place. */
  textDisplay: string | number | (() => ReactNode);
  icon?: ReactNode;
}

interface TableProps {
  columns: readonly TableColumn[];
  listItems: readonly (readonly TableCell[])[];
  tableTheme?: 'dark' | 'light';
  cellTextStyles?: StyleProp<TextStyle>;
  cellTextHeadingStyles?: StyleProp<TextStyle>;
  /** Offers more rows after the last one. */
  onViewMoreClick?: (() => void) | null;
  hideHeader?: boolean;
}

const textKeys = { viewMore: 'GameplayLB.Text.ViewMore' } as const;

/** Rows of figures under their headings. */
export function Table({
  columns,
  listItems,
  tableTheme,
  cellTextStyles,
  cellTextHeadingStyles,
  onViewMoreClick,
  hideHeader = false,
}: TableProps) {
  const texts = useResourceController(textKeys);
  const { width, height } = useWindowDimensions();
  const theme = lookUp(themes, tableTheme);
  const cellText = [styles.cellText, theme?.cellText, cellTextStyles];
  return (
    <View style={[styles.table, { width: Math.min(width, height) - SIZES.s_32 }, theme?.table]}>
      {hideHeader ? null : (
        <View style={[styles.row, styles.headingRow, theme?.headingRow]}>
          {columns.map(({ colName, flexValue }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
            <View key={place} style={[styles.cell, { flex: flexValue }]}>
              <Text style={[styles.heading, theme?.heading, cellTextHeadingStyles]}>{colName}</Text>
            </View>
          ))}
        </View>
      )}
      {listItems.map((cells, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
        <Fragment key={place}>
          {place > 0 ? <View style={[styles.line, theme?.line]} /> : null}
          <Row cells={cells} columns={columns} textStyle={cellText} />
        </Fragment>
      ))}
      {onViewMoreClick ? (
        <TouchableView accessibilityRole="button" onPress={onViewMoreClick} style={styles.row}>
          <Text style={[cellText, styles.more]}>{texts.viewMore}</Text>
        </TouchableView>
      ) : null}
    </View>
  );
}

interface RowProps {
  cells: readonly TableCell[];
  columns: readonly TableColumn[];
  textStyle: StyleProp<TextStyle>;
}

const Row = ({ cells, columns, textStyle }: RowProps) => (
  <View style={styles.row}>
    {cells.map(({ textDisplay, icon }, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a cell belongs to the column in its place
      <View key={place} style={[styles.cell, { flex: columns[place]?.flexValue }]}>
        {icon}
        {typeof textDisplay === 'function' ? (
          <View style={styles.view}>{textDisplay()}</View>
        ) : (
          <Text weight="regular" style={textStyle}>
            {textDisplay}
          </Text>
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  table: {
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  row: {
    minHeight: SIZES.s_36,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SIZES.s_8,
  },
  headingRow: { backgroundColor: COLORS.blackWithOpacity32 },
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_4,
  },
  view: { flex: 1 },
  heading: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12, textAlign: 'center' },
  cellText: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12, textAlign: 'center' },
  more: { flex: 1, textTransform: 'uppercase' },
  line: { height: SIZES.s_1, backgroundColor: COLORS.whiteAccentWithOpacity15 },
});

interface TableTheme {
  table?: ViewStyle;
  headingRow?: ViewStyle;
  heading?: TextStyle;
  cellText?: TextStyle;
  line?: ViewStyle;
}

const themes: Record<'dark' | 'light', TableTheme> = {
  dark: {
    heading: { color: COLORS.white },
    cellText: { color: COLORS.white },
    line: { backgroundColor: COLORS.whiteAccentWithOpacity08 },
  },
  light: {
    table: { backgroundColor: COLORS.grey.lightGrey2 },
    headingRow: { backgroundColor: COLORS.grey.lightGrey },
    heading: { color: COLORS.support3 },
    cellText: { color: COLORS.support3 },
    line: { backgroundColor: COLORS.grey.lightest },
  },
};
