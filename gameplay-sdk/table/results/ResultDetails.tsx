/*
 * Judges the table's state for the player and spreads the result three ways: to the panels drawn
 * here, to the table's UI record for the rest of the screen, and to the screen reader. The outcome
 * is held once known, while the rest follows the live table. It is shown only when isOutcomeOut
 * agrees or the player is eliminated from a pool game. The same row holds the countdowns and the
 * next steps, and a lesson about the player's own declaration can be opened below it.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { announce } from '@/platform/announcer';
import { USER_STATUS, VARIANT_TYPE } from '../../engine/protocol/enums';
import { PLAYER_WIN_STATUS } from '../../foundation/constants/postGame';
import { SIZES } from '../../foundation/constants/style';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { UserInfo } from '../../foundation/UserInfo';
import { useCurrentTable, useCurrentUiTable } from '../../store/hooks';
import type { UiTable } from '../../store/records/table';
import { setUIGamePlayProperty } from '../../store/uiGamePlayActions';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { Countdowns } from './Countdowns';
import { DeclarationReview } from './declaration/DeclarationReview';
import { LessonOffer } from './declaration/LessonOffer';
import { useOwnDeclaration } from './declaration/useOwnDeclaration';
import { LINE_HEIGHT } from './GameSettlementInfo';
import { OUTCOME_HEIGHT, OutcomeBanner } from './OutcomeBanner';
import { hasEveryoneDeclared, isOutcomeOut, judgeOutcome, myScoreIn } from './outcome';
import { lostText, wonText } from './outcomeTexts';
import { BonusTDSInfo } from './panels/BonusTDSInfo';
import { MaxMoveAlert } from './panels/MaxMoveAlert';
import { NextSteps } from './panels/NextSteps';
import { ScoreWindowInfoContainer } from './panels/ScoreWindowInfoContainer';
import { manyRows } from './resultTableStyles';
import { SituationMessages } from './SituationMessages';

const { unknown } = PLAYER_WIN_STATUS;

/** How the deal or the game ended for the player, and what comes next. */
export function ResultDetails({ tableId }: { tableId: number }) {
  const { userId } = UserInfo.getInstance();
  // Takes the whole table, because the judging functions need it; the component therefore renders
  // again at every change of it.
  const table = useCurrentTable((current) => current);
  const isEliminated = useCurrentUiTable((ui) => ui.isEliminatedFromPoolGame);
  const outcome = useLastKnown(judgeOutcome(table, userId));
  const isOut = isEliminated || (outcome !== undefined && isOutcomeOut(table));
  const isComplete = hasEveryoneDeclared(table);

  // Elimination outweighs any outcome. Without either this stays undefined, and the table is told
  // unknown rather than lost.
  const hasWon = isEliminated ? false : outcome?.hasWon;
  useTellTable(tableId, 'playerWinStatus', hasWon ?? unknown, unknown);
  useTellTable(tableId, 'hasEveryoneDeclared', isComplete, false);

  const { common, settlement } = table;
  const isTournament = common.variantType === VARIANT_TYPE.Tournament;
  const mine = myScoreIn(table, userId);
  // An invalid declaration changes the words for the loser, except in tournaments.
  const hasFailed = !isTournament && mine?.result === USER_STATUS.Invalid;
  const words = outcome?.hasWon
    ? `${GamePlayMessages.Congratulations} ${wonText(common, outcome)}${outcome.ticket}`
    : lostText(hasFailed);
  // Tests for the row, not the number, so a score of 0 is spoken too.
  const score = isComplete && mine ? `Score: ${mine.score}` : '';
  // Before the outcome is out only the score is spoken, and an empty text not at all.
  useSpoken(isOut ? `${words} ${score}` : score);
  const { lesson, declared } = useOwnDeclaration(tableId);
  const [isReviewOpen, setIsReviewOpen] = useState(false);
  // Serves both the offer that opens the review and the review's own close button. An open review
  // also reaches Countdowns as isReading, which holds back the timed leaving.
  const toggleReview = () => {
    if (lesson === 'better') recordMixpanelEvent('BestGroupingOnScorecardClicked');
    setIsReviewOpen(!isReviewOpen);
  };

  // With fewer than manyRows players there is height to spare, so room for a countdown line is
  // kept from the start. From manyRows on, the table below needs it.
  return (
    <>
      <View style={[styles.row, settlement.orderedScoreList.length < manyRows && styles.roomy]}>
        <View style={styles.outcome}>
          {isOut && (
            <OutcomeBanner tableId={tableId} outcome={outcome} lostText={lostText(hasFailed)} />
          )}
          <View style={styles.messages}>
            <Countdowns
              tableId={tableId}
              isOutcomeOut={isOut}
              hasEveryoneDeclared={isComplete}
              isReading={isReviewOpen}
            />
            <SituationMessages outcome={outcome} />
            {lesson && <LessonOffer lesson={lesson} onPress={toggleReview} />}
          </View>
        </View>
        {outcome && <NextSteps outcome={outcome} hasWon={isOut && !!hasWon} />}
        <BonusTDSInfo />
      </View>
      {isReviewOpen && lesson && declared && (
        <View style={styles.review}>
          <DeclarationReview
            lesson={lesson}
            declared={declared}
            best={settlement.bestDeclaration}
            penalty={mine?.score}
            joker={settlement.gameJoker}
            onClose={toggleReview}
          />
        </View>
      )}
      <ScoreWindowInfoContainer />
      <MaxMoveAlert />
    </>
  );
}

/** A screen reader says at once how it ended. */
function useSpoken(result: string) {
  // Depends on the text itself: renders with the same words stay silent, while a score that
  // arrives later has the whole sentence spoken again.
  useEffect(() => {
    if (result) announce(result);
  }, [result]);
}

/** What was decided stays decided, though the table goes on to its next game. */
function useLastKnown<Value>(value: Value | undefined): Value | undefined {
  // Only undefined counts as not known; any other value replaces the one held. The ref is written
  // while rendering, so the same render already returns the new value. It lasts as long as the
  // component is mounted.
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
  // The cleanup also runs before each new value is written, so the property passes through unknown
  // for a moment on its way from one value to the next. On unmounting, unknown is what remains.
  useEffect(() => {
    setUIGamePlayProperty(tableId, property, value);
    return () => setUIGamePlayProperty(tableId, property, unknown);
  }, [tableId, property, value, unknown]);
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: SIZES.s_12,
    marginHorizontal: SIZES.s_42,
    minHeight: OUTCOME_HEIGHT,
  },
  // With a countdown under the outcome.
  roomy: { minHeight: OUTCOME_HEIGHT + LINE_HEIGHT },
  outcome: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    columnGap: SIZES.s_24,
  },
  messages: { flexShrink: 1, gap: SIZES.s_4 },
  review: { marginHorizontal: SIZES.s_42 },
});
