import { useEffect, useState } from 'react';
import type { MeldsResult } from '../../../engine/connection/messages';
import { EM_EVENTS, engineBus } from '../../../engine/eventBus';
import { SHOW_TIPS_TO_DECLARE, USER_STATUS } from '../../../engine/protocol/enums';
import { UserInfo } from '../../../foundation/UserInfo';
import { useCurrentTable } from '../../../store/hooks';
import { getTableStateData } from '../../../store/selectors/tables';
import { myScoreIn } from '../outcome';
import type { Lesson } from './DeclarationReview';

/** What the player can learn from the declaration that they have just made, and how it was judged. */
export function useOwnDeclaration(tableId: number) {
  const lesson = useCurrentTable((table): Lesson | undefined => {
    const mine = myScoreIn(table, UserInfo.getInstance().userId);
    if (mine?.result === USER_STATUS.Invalid) return 'invalid';
    const { showTipsToDeclare, orderedScoreList } = table.settlement;
    // Without a finish nobody knows who has won before all have declared.
    const winner = orderedScoreList.find(({ result }) => result === USER_STATUS.Won);
    const isLost = winner !== undefined && winner !== mine;
    return isLost && showTipsToDeclare === SHOW_TIPS_TO_DECLARE.show ? 'better' : undefined;
  });
  const [declared, setDeclared] = useState<MeldsResult>();
  useEffect(() => {
    if (!lesson) return;
    judge(tableId, setDeclared);
    if (lesson === 'better') {
      engineBus.emit(EM_EVENTS.processUIRequest, {
        requestType: 'requestBestDeclaration',
        tableId,
      });
    }
  }, [tableId, lesson]);
  return { lesson, declared };
}

function judge(tableId: number, tell: (declared: MeldsResult) => void) {
  const table = getTableStateData(tableId);
  if (!table.common || !table.settlement) return;
  const { common, settlement } = table;
  const cards = myScoreIn({ settlement }, UserInfo.getInstance().userId)?.cards;
  if (!cards) return;
  engineBus.emit(EM_EVENTS.processHandDeckRequest, {
    requestType: 'requestGetCardsToMelds',
    tableId,
    cards,
    joker: settlement.gameJoker,
    winRule: common.winRule,
    fullDropPoints: common.fullDropPoints,
    callback: (failure, { points = 0, melds = [] } = {}) => {
      if (!failure) tell({ points, melds });
    },
  });
}
