/*
 * Holds the state and the handlers behind a card's buttons: join, claim and play. Join and claim
 * run through `take`, which lets one request run at a time and keeps isBusy up meanwhile. Their
 * outcome can be checked against a freshly fetched list, so a lost reply does not hide a success.
 * A paid claim raises isCongratulating, which the card passes to its modal. Play, and a claim that
 * still needs KYC, send no request and lead to another screen or table.
 */
import { useState } from 'react';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { KYC_MIN_AMOUNT_GAMEPLAY_LEADERBOARD } from '@/constants/limits';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { CLEVERTAP_GAMESPLAY_LEADERBOARD_SOURCES } from '@/core/analytics/events';
import { serverNow } from '@/foundation/serverClock';
import { openGamesTab } from '@/lobby/lobbyWays';
import { rewardLine } from '@/quests/questReward';
import { claimReward } from '@/rewards/claimReward';
import { useAppDispatch, useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { carryOut } from '@/utils/carryOut';
import { isKycVerified } from '@/utils/kycStatusHelpers';
import { openScreen } from '@/utils/openScreen';
import { useLastWord } from '@/utils/useLastWord';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { leaderboardJoinedValues, rewardStatusValues } from '../leaderboardConstants';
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
  /**
   * Called before the player is led elsewhere, so the details do not stay open over the new
   * screen.
   */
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
  const isTestUser = useIsTestUser();
  const sayLast = useLastWord();
  const [isCongratulating, setIsCongratulating] = useState(false);
  const { id, reward, cohorts, parentLeaderboard } = board;
  // Follows from the player's rank: rank 2 with 500 rupees for ranks 1 to 3 gives 500.
  const prize = getPrizeAmount(board.prizeStructure, getUserRankDetails(board.scoreBoard).rank);
  const { moreDetails, widget } = CLEVERTAP_GAMESPLAY_LEADERBOARD_SOURCES;
  const origin = { ...idsOf(board), source: isInCardDetails ? moreDetails : widget };
  // The limit itself is still free of KYC; the prize has to exceed it.
  const needsKyc = prize > KYC_MIN_AMOUNT_GAMEPLAY_LEADERBOARD && !hasKyc;

  // A tap during a running step starts no second one. The step has to resolve for isBusy to be
  // lowered again, so failures are to be turned into a result inside it.
  const take = useOneAtATime(async (step: () => Promise<void>) => {
    setIsBusy(true);
    await step();
    setIsBusy(false);
  });
  // Fetching also renews the store, so the card is redrawn from the same data that is checked
  // here. The result is undefined when the list no longer holds this parent.
  const readGroup = async () => {
    const { data } = await dispatch(getGameplayLeaderBoard());
    return data.find((group) => group.parentLeaderboard?.id === parentLeaderboard.id);
  };

  const join = () =>
    take(async () => {
      // Gathered before the request, so the click and the success are reported with the same
      // values.
      const properties = { ...origin, cohorts, isOnGameTable };
      reportLb('LBJoinNowClicked', properties);
      const isIn = await carryOut({
        request: () => dispatch(joinGameplayLeaderboard(parentLeaderboard.id)),
        isDone: async () =>
          (await readGroup())?.parentLeaderboard.joined === leaderboardJoinedValues.joined,
        failureLog: 'LeaderboardCTA: Error in joinLeaderboard',
      });
      if (isIn) reportLb('LBJoined', properties);
    });

  const claim = () => {
    // Stays outside `take`, as nothing is requested and the button need not go busy.
    if (needsKyc) {
      closeCardDetails();
      openScreen(ROUTES.KYC, { source: KYC_PAGE_SOURCE.leaderbaord });
      return;
    }
    void take(async () => {
      reportLb('LBClaimClicked', origin, { cohorts });
      // Keeps the board in sight once it is claimed, also when the answer gets lost.
      void dispatch(setGameplayLeaderboardClaimTime(id, serverNow()));
      const isPaid = await claimReward({
        request: () => dispatch(claimLeaderBoardRewards(reward?.id ?? 0)),
        isDone: async () => {
          // Looks the board up in the new list, because `board` is still the one from the render
          // in which the button was tapped and would go on saying unclaimed.
          const fresh = (await readGroup())?.leaderboards[id];
          return fresh && fresh.reward?.status === rewardStatusValues.claimed;
        },
        failureLog: 'LeaderboardCTA: Error in claimReward',
      });
      // Without a payment nothing is celebrated or reported, and `take` still lowers isBusy.
      if (!isPaid) return;
      setIsCongratulating(true);
      sayLast(rewardLine({ instantCash: prize }, isTestUser));
      reportLb('LBSuccessfulClaim', origin, { cohorts });
    });
  };

  const play = () => {
    closeCardDetails();
    // Both are needed: at a table without a handler, or with one but away from a table, the games
    // tab is opened instead. The report belongs to that second path alone.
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
