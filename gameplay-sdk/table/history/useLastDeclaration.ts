/*
 * Works out whether the player's last hand holds a lesson and fetches what is needed to show it.
 * The lesson follows directly from the player's row in the store, while the melds and the best
 * grouping arrive later through callbacks. Callers must therefore expect a lesson with declared or
 * best still undefined.
 */
import { useEffect, useState } from 'react';
import type { MeldsResult, ScoreRow } from '../../engine/connection/messages';
import { EM_EVENTS, engineBus } from '../../engine/eventBus';
import { HISTORICAL_DECLARE_STATUS, USER_STATUS } from '../../engine/protocol/enums';
import { UserInfo } from '../../foundation/UserInfo';
import { useCurrentTable, useCurrentTableId } from '../../store/hooks';
import type { BestGrouping, Lesson } from '../results/declaration/DeclarationReview';

/** What the player can learn from their last hand, with the server's judgement of it. */
export function useLastDeclaration() {
  const tableId = useCurrentTableId();
  const { orderedScoreList, joker } = useCurrentTable((table) => table.common.previousTableHistory);
  // Undefined when the player has no row in the last hand; then there is no lesson and nothing is
  // asked.
  const mine = orderedScoreList.find(({ userId }) => userId === UserInfo.getInstance().userId);
  const lesson = mine && lessonOf(mine);
  const [declared, setDeclared] = useState<MeldsResult>();
  const [best, setBest] = useState<BestGrouping>();

  const cards = mine?.cards;
  useEffect(() => {
    if (!lesson || !cards) return;
    engineBus.emit(EM_EVENTS.processUIRequest, {
      requestType: 'requestGetHistoricalCardsToMelds',
      tableId,
      cards,
      joker,
      // A failed request leaves the state as it was.
      callback: (failure, reply) => {
        if (!failure && reply) setDeclared(reply);
      },
    });
    // An invalid declaration is explained by its own cards, so no best grouping is asked for.
    if (lesson === 'invalid') return;
    engineBus.emit(EM_EVENTS.processUIRequest, {
      requestType: 'requestGetBestHistoricalDeclaration',
      tableId,
      callback: (failure, reply) => {
        if (!failure && reply) setBest(reply);
      },
    });
  }, [tableId, lesson, cards, joker]);
  return { lesson, declared, best };
}

/**
 * Invalid is tested first and wins whatever the declareStatus says.
 */
function lessonOf({ result, declareStatus }: ScoreRow): Lesson | undefined {
  if (result === USER_STATUS.Invalid) return 'invalid';
  const { bestDeclareNotProvidedBestHandPresent } = HISTORICAL_DECLARE_STATUS;
  return declareStatus === bestDeclareNotProvidedBestHandPresent ? 'better' : undefined;
}
