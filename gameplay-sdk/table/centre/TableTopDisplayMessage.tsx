/*
 * Shows a message from the pre-toss state above the table until the toss, except at private
 * tables.
 */
import { StyleSheet } from 'react-native';
import { Text } from '../../foundation/components/Text';
import { TABLE_TYPE } from '../../foundation/constants/gameTypes';
import {
  GAME_PLAY_DIMENSIONS,
  HEADER_HEIGHT,
  TABLE_IMAGE_SCALED_DOWN,
} from '../../foundation/constants/layout';
import { useCurrentTable, usePreTossTable } from '../../store/hooks';
import { hasReached } from '../stages';

/** The host's words to players who wait for hidden opponents. */
export function TableTopDisplayMessage() {
  const mayShow = useCurrentTable(
    (table) => !hasReached(table, 'toss') && table.common.tableType !== TABLE_TYPE.PRIVATE,
  );
  const { messageToDisplay } = usePreTossTable();
  // A missing or empty message leaves no element behind.
  return mayShow && messageToDisplay ? <Text style={styles.line}>{messageToDisplay}</Text> : null;
}

const { height } = GAME_PLAY_DIMENSIONS;

/**
 * With a marginTop of 100 this line starts 15 above the progress bar, which takes 0.75 of that
 * margin where this takes 0.6.
 */
const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    alignSelf: 'center',
    // Over the progress bar.
    top: 0.6 * TABLE_IMAGE_SCALED_DOWN.marginTop - HEADER_HEIGHT,
    color: 'rgb(232, 211, 175)',
    fontSize: 0.043 * height,
    lineHeight: 0.05 * height,
  },
});
