/*
 * Draws the result of the last hand as a grid, with an offer above it when the player's own
 * declaration holds a lesson. Taking the offer replaces it with the review, and closing the review
 * brings the offer back. The rows come from the previous hand in the store, the totals from the
 * deals history, and the lesson from useLastDeclaration, which asks the server.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import {
  CLEVERTAP_EVENTS_ACTIONS as ACTIONS,
  sdkAnalyticsEvents,
} from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { SIZES } from '../../foundation/constants/style';
import { UserInfo } from '../../foundation/UserInfo';
import { useCurrentTable } from '../../store/hooks';
import { MeldCardsDisplay } from '../cards/MeldCardsDisplay';
import { Grid } from '../components/Grid';
import { DeclarationReview, type Lesson } from '../results/declaration/DeclarationReview';
import { LessonOffer } from '../results/declaration/LessonOffer';
import { useOrderedByMeData } from '../results/useOrderedByMeData';
import { useLastDeclaration } from './useLastDeclaration';

/**
 * Being a Record over Lesson, this makes the compiler demand an action for any lesson that is
 * added.
 */
const OPENING: Record<Lesson, string> = {
  invalid: ACTIONS.seeInvalidHistoricalDeclaration,
  better: ACTIONS.seeBestHistoricalDeclaration,
};

/** How the last hand ended for everybody, and what there is to learn from the player's own. */
export function TableLastHand() {
  const { userId } = UserInfo.getInstance();
  const { orderedScoreList, joker } = useCurrentTable((table) => table.common.previousTableHistory);
  // The newest entry of the score board, or undefined while the board is empty.
  const totals = useCurrentTable((table) => table.common.previousDealsHistory.scoreBoard.at(-1));
  const rows = useOrderedByMeData(orderedScoreList, userId);
  const { lesson, declared, best } = useLastDeclaration();
  const [isReviewOpen, setIsReviewOpen] = useState(false);
  const review = (openedLesson: Lesson) => {
    setIsReviewOpen(true);
    recordEvent(sdkAnalyticsEvents.GameplayOpenGameHistory, { action: OPENING[openedLesson] });
  };
  // Reads the player's entry on the newest score board. The grid uses it whenever there is such a
  // board, and the row's own totalScore otherwise.
  const totalOf = (id: number) => totals?.scores.find((score) => score.userId === id)?.dealScore;
  // Offer and review both wait for declared, so nothing appears above the grid until the server
  // has answered. The best grouping may still be undefined when the review opens, as it arrives by
  // a separate request.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {lesson && declared && !isReviewOpen && (
        <LessonOffer lesson={lesson} onPress={() => review(lesson)} />
      )}
      {lesson && declared && isReviewOpen && (
        <DeclarationReview
          lesson={lesson}
          declared={declared}
          best={best}
          penalty={rows.find((row) => row.userId === userId)?.score}
          joker={joker}
          onClose={() => setIsReviewOpen(false)}
        />
      )}
      <Grid
        columns={[
          { title: 'Player', flex: 2, isLeft: true },
          { title: 'Cards', flex: 8 },
          { title: 'Score' },
          { title: 'Total' },
        ]}
        rows={rows.map((row) => ({
          key: row.userId,
          isMine: row.userId === userId,
          cells: [
            row.displayName,
            <MeldCardsDisplay key="cards" melds={row.cards} result={row.result} joker={joker} />,
            row.score,
            totals ? totalOf(row.userId) : row.totalScore,
          ],
        }))}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { gap: SIZES.s_8 } });
