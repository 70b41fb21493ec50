/*
 * Lays out a table of figures from a list of columns and a list of rows. The heading and the rows
 * go through the same `Cell` with the same column, which is what keeps them aligned. Plain texts
 * and numbers get the grid's own style, while elements are put in as they are.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../foundation/components/Text';
import { COLORS, readable, SIZES } from '../../foundation/constants/style';
import { THEME } from '../../foundation/theme';

/**
 * `flex` defaults to 1 and is relative to the other columns: shares of 2, 1 and 1 give a half and
 * two quarters of the width.
 */
interface Column {
  title: string;
  /** Its share of the width. */
  flex?: number;
  isLeft?: boolean;
  /**
   * Highlights the heading and the plain cells of this column; a row can be marked likewise, and
   * either mark is enough. Elements passed as cells aren't recoloured.
   */
  isMine?: boolean;
}

interface Row {
  /**
   * Has to be unique among the rows, as React tells them apart by it.
   */
  key: string | number;
  /** Texts and numbers are drawn by the grid. */
  cells: readonly ReactNode[];
  isMine?: boolean;
}

interface GridProps {
  columns: readonly Column[];
  /**
   * Cells are matched to columns by position. A row that is too short leaves its last cells empty,
   * and cells beyond the last column aren't drawn.
   */
  rows: readonly Row[];
}

/** Rows of figures under their headings. */
export const Grid = ({ columns, rows }: GridProps) => (
  <View style={[styles.grid, { backgroundColor: THEME.modal.itemBackground }]}>
    <View style={[styles.row, styles.heading]}>
      {columns.map((column, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: columns don't change places.
        <Cell key={i} column={column}>
          <Text
            weight="bold"
            numberOfLines={1}
            style={[styles.title, column.isMine && styles.mine]}
          >
            {column.title}
          </Text>
        </Cell>
      ))}
    </View>
    {rows.map(({ key, cells, isMine }) => (
      <View key={key} style={[styles.row, styles.line]}>
        {columns.map((column, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: columns don't change places.
          <Cell key={i} column={column}>
            {Children.map(cells[i], (cell) =>
              typeof cell === 'object' ? (
                cell
              ) : (
                <Text
                  numberOfLines={1}
                  style={[styles.text, (isMine || column.isMine) && styles.mine]}
                >
                  {cell}
                </Text>
              ),
            )}
          </Cell>
        ))}
      </View>
    ))}
  </View>
);

/**
 * Paddings count within the share, so heading and figures stay in line whatever they contain.
 */
const Cell = ({ column, children }: { column: Column; children: ReactNode }) => (
  <View style={[styles.cell, { flex: column.flex ?? 1 }, column.isLeft && styles.left]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  grid: { borderRadius: SIZES.s_8, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  heading: { backgroundColor: '#00000080' },
  line: { minHeight: SIZES.s_32, borderTopWidth: 1, borderTopColor: '#ffffff1A' },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SIZES.s_6,
    paddingVertical: SIZES.s_4,
  },
  left: { alignItems: 'flex-start' },
  title: { color: '#ffffffCC', fontSize: readable(SIZES.s_10), textTransform: 'uppercase' },
  text: { color: '#ffffff', fontSize: SIZES.s_12 },
  mine: { color: COLORS.accent6 },
});
