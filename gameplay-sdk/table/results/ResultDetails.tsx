import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { USER_STATUS, VARIANT_TYPE } from '../../engine/protocol/enums';
import { UI_GAME_PLAY } from '../../foundation/constants/actionTypes';
import { SIZES } from '../../foundation/constants/style';
import { UserInfo } from '../../foundation/userInfo';
import { useCurrentTable, useCurrentUiTable } from '../../store/hooks';
import type { UiTable } from '../../store/records/table';
import { dispatchToStore } from '../../store/storeHolder';
import { Countdowns } from './Countdowns';
import { OutcomeBanner } from './OutcomeBanner';
import { hasEveryoneDeclared, isOutcomeOut, judgeOutcome, myScoreIn } from './outcome';
import { lostText } from './outcomeTexts';
import { SituationMessages } from './SituationMessages';

/** How the deal or the game ended for the player, and what comes next. */
export function ResultDetails({ tableId }: { tableId: number }) {
  const { userId } = UserInfo.getInstance();
  const table = useCurrentTable((current) => current);
  const isEliminated = useCurrentUiTable((ui) => ui.isEliminatedFromPoolGame);
  const outcome = useLastKnown(judgeOutcome(table, userId));
  const isOut = isEliminated || (outcome !== undefined && isOutcomeOut(table));
  const isComplete = hasEveryoneDeclared(table);

  const hasWon = isEliminated ? false : outcome?.hasWon;
  useTellTable(tableId, 'playerWinStatus', hasWon ?? null, null);
  useTellTable(tableId, 'hasEveryoneDeclared', isComplete, false);

  const hasFailed =
    myScoreIn(table, userId)?.result === USER_STATUS.Invalid &&
    table.common.variantType !== VARIANT_TYPE.Tournament;
  return (
    <View style={styles.row}>
      <View style={styles.column}>
        {isOut && (
          <OutcomeBanner tableId={tableId} outcome={outcome} lostText={lostText(hasFailed)} />
        )}
        <Countdowns tableId={tableId} isOutcomeOut={isOut} hasEveryoneDeclared={isComplete} />
        <SituationMessages outcome={outcome} />
      </View>
    </View>
  );
}

/** What was decided stays decided, though the table goes on to its next game. */
function useLastKnown<Value>(value: Value | undefined): Value | undefined {
  const known = useRef(value);
  if (value !== undefined) known.current = value;
  return known.current;
}

/** Lets the rest of the screen know, for as long as the results are shown. */
function useTellTable<Property extends 'playerWinStatus' | 'hasEveryoneDeclared'>(
  tableId: number,
  property: Property,
  value: UiTable[Property],
  unknown: UiTable[Property],
) {
  useEffect(() => {
    const tell = (news: UiTable[Property]) =>
      dispatchToStore(UI_GAME_PLAY.setUIGamePlayProperty, { tableId, property, value: news });
    tell(value);
    return () => tell(unknown);
  }, [tableId, property, value, unknown]);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: SIZES.s_42, minHeight: SIZES.s_48 },
  column: { flex: 1 },
});
