import { useState } from 'react';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { openGamesTab } from '@/lobby/lobbyWays';
import { refreshLists, type SurpriseKind } from './askForPrize';
import { isAtStake, isLastChanceGone } from './prizeState';
import { reportSurprise } from './surpriseReports';
import type { Prize } from './usePrize';

interface WaysOutOptions {
  kind: SurpriseKind;
  prize: Prize;
  /** Whether the player has seen what there is to lose. */
  isRevealed: boolean;
  onClose: () => void;
}

/** The ways out of a surprise. A prize that could still be won is given up, but not without a question. */
export function useWaysOut({ kind, prize, isRevealed, onClose }: WaysOutOptions) {
  const { state, giveUp } = prize;
  const [isWarned, setIsWarned] = useState(false);
  const hasStake = isRevealed && isAtStake(state);

  const close = () => {
    if (hasStake) {
      reportSurprise(`${kind}QuestionClose`);
      void giveUp();
    } else {
      if (kind === 'ScratchCard' && !isRevealed) reportSurprise('ScratchIncomplete');
      refreshLists[kind]();
    }
    onClose();
  };
  return {
    close,
    /** The close icon. */
    leave: () => {
      if (!hasStake || isLastChanceGone(state)) return close();
      setIsWarned(true);
      if (kind === 'ScratchCard') reportSurprise('ScratchQuestionClosePopupSeen');
    },
    isWarned,
    stay: () => setIsWarned(false),
    playNow: () => {
      reportSurprise(`${kind}${state.disbursal ? 'Question' : ''}PlayNowClicked`);
      close();
      openGamesTab(GAMES_TAB_INDEXES.games);
    },
  };
}
