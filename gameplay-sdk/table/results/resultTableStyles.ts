import { StyleSheet } from 'react-native';
import { SIZES } from '../../foundation/constants/style';

const cell = { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SIZES.s_6 } as const;
const figures = { ...cell, justifyContent: 'center' } as const;

/** So many take all the room there is. */
export const manyRows = 5;

/** The columns of the results, for the heading and the rows. */
export const resultTableStyles = StyleSheet.create({
  player: { ...cell, flexBasis: 10 * SIZES.s_12 },
  cards: { ...figures, flex: 8, gap: SIZES.s_12 },
  score: { ...figures, flexBasis: 4 * SIZES.s_12 },
  amount: { ...figures, flexBasis: 9 * SIZES.s_12 },
});
