import { useState } from 'react';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { KYC_MIN_AMOUNT_GAMEPLAY_LEADERBOARD } from '@/constants/limits';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { CLEVERTAP_GAMESPLAY_LEADERBOARD_SOURCES } from '@/core/analytics/events';
import { getUserSummary } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { openGamesTab } from '@/lobby/lobbyWays';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { isKycVerified } from '@/utils/kycStatusHelpers';
import { openScreen } from '@/utils/openScreen';
import { useOneAtATime } from '@/utils/useOneAtATime';
import {
  claimLeaderBoardRewards,
  getGameplayLeaderBoard,
  joinGameplayLeaderboard,
  setGameplayLeaderboardClaimTime,
} from '../leaderboardsApi';
import type { Leaderboard } from '../leaderboardsRecords';
import { idsOf, reportLb } from '../reportLb';
import { getPrizeAmount } from '../rules/prizes';
import { getUserRankDetails } from '../rules/ranks';

export interface BoardWays {
  closeCardDetails: () => void;
  /** At a game table, where more games are opened beside the first. */
  handleAddTable?: () => void;
}

/** What a player can do with a board. One request runs at a time, and is shown from the tap on. */
export function useBoardSteps(
  board: Leaderboard,
  isInCardDetails: boolean,
  { closeCardDetails, handleAddTable }: BoardWays,
) {
  const dispatch = useAppDispatch();
  const hasKyc = useAppSelector((state) => isKycVerified(state.userKYCReducer.getUserKYCResult));
  const isOnGameTable = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  const [isBusy, setIsBusy] = useState<boolean>();
  const [isCongratulating, setIsCongratulating] = useState(false);
  const { id, reward, cohorts, parentLeaderboard } = board;
  const prize = getPrizeAmount(board.prizeStructure, getUserRankDetails(board.scoreBoard).rank);
  const { moreDetails, widget } = CLEVERTAP_GAMESPLAY_LEADERBOARD_SOURCES;
  const origin = { ...idsOf(board), source: isInCardDetails ? moreDetails : widget };
  const needsKyc = prize > KYC_MIN_AMOUNT_GAMEPLAY_LEADERBOARD && !hasKyc;

  const take = useOneAtATime(async (name: string, step: () => Promise<void>) => {
    setIsBusy(true);
    try {
      await step();
    } catch (error) {
      Logger.write(`LeaderboardCTA: Error in ${name}`, error);
      // The step was taken nevertheless if only its answer got lost.
      await dispatch(getGameplayLeaderBoard()).catch(noop);
    }
    setIsBusy(false);
  });

  const join = () =>
    take('joinLeaderboard', async () => {
      const properties = { ...origin, cohorts, isOnGameTable };
      reportLb('LBJoinNowClicked', properties);
      await dispatch(joinGameplayLeaderboard(parentLeaderboard.id));
      reportLb('LBJoined', properties);
      await dispatch(getGameplayLeaderBoard()).catch(noop);
    });

  const claim = () => {
    if (needsKyc) {
      closeCardDetails();
      openScreen(ROUTES.KYC, { source: KYC_PAGE_SOURCE.leaderbaord });
      return;
    }
    void take('claimReward', async () => {
      reportLb('LBClaimClicked', origin, { cohorts });
      // Keeps the board in sight once it is claimed, also when the answer gets lost.
      void dispatch(setGameplayLeaderboardClaimTime(id, Date.now()));
      await dispatch(claimLeaderBoardRewards(reward?.id ?? 0));
      void dispatch(getUserSummary());
      await dispatch(getGameplayLeaderBoard());
      setIsCongratulating(true);
      reportLb('LBSuccessfulClaim', origin, { cohorts });
    });
  };

  const play = () => {
    closeCardDetails();
    if (isOnGameTable && handleAddTable) {
      handleAddTable();
      return;
    }
    openGamesTab(GAMES_TAB_INDEXES.games);
    const joinedStatus = parentLeaderboard.joined;
    reportLb('LBgoToCashGamesTab', { ...origin, isOnGameTable, joinedStatus }, { cohorts });
  };

  return {
    prize,
    /** Unknown until a step has been taken. */
    isBusy,
    needsKyc,
    join,
    claim,
    play,
    isCongratulating,
    stopCongratulating: () => setIsCongratulating(false),
  };
}
