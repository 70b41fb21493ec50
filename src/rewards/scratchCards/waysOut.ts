import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { openGamesTab } from '@/lobby/lobbyWays';
import { isReleased } from '../surprises/prizeState';
import { reportSurprise } from '../surprises/surpriseReports';
import type { Prize } from '../surprises/usePrize';
import { refreshScratchCards } from '../variableRewardsApi';

/** The ways out of a scratch card. A prize that is not paid by then is given up. */
export function waysOut(
  { state, giveUp: giveUpPrize }: Prize,
  isComplete: boolean,
  onClose: () => void,
) {
  const leave = () => {
    refreshScratchCards();
    onClose();
  };
  const giveUp = () => {
    // The lists tell of it only once the server knows.
    void giveUpPrize().then(refreshScratchCards);
    onClose();
  };
  const close = () => {
    if (!isComplete) reportSurprise('ScratchIncomplete');
    if (!isComplete || isReleased(state)) return leave();
    reportSurprise('ScratchCardQuestionClose');
    giveUp();
  };
  const playNow = () => {
    reportSurprise(
      state.disbursal ? 'ScratchCardQuestionPlayNowClicked' : 'ScratchCardPlayNowClicked',
    );
    close();
    openGamesTab(GAMES_TAB_INDEXES.games);
  };
  return { leave, giveUp, close, playNow };
}
