/*
 * Fills the common Notice for three cases in which the list of boards is not shown: loading
 * failed, there is no board, or the player has yet to add cash. Each picks its picture, texts and
 * button action from shared keys, and the button leads to a new request, the games tab or the
 * packs screen.
 */
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { openGamesTab } from '@/lobby/lobbyWays';
import { formatText, useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { leaderboardImages } from '@/ui/images/leaderboardImages';
import { openScreen } from '@/utils/openScreen';
import type { Leaderboard } from '../leaderboardsRecords';
import { reportLb } from '../reportLb';
import { getTotalWinnersNumber, getWinningAmount } from '../rules/prizes';
import { Notice } from './Notice';
import { refreshLeaderboards } from './useLeaderboards';

const textKeys = {
  oops: 'GameplayLB.Text.Oops',
  failure: 'GameplayLB.Text.SomethingWentWrong',
  retry: 'GameplayLB.Button.Text.RetryAgain',
  noBoard: 'GameplayLB.Text.NoActiveLeaderboard',
  weNotify: 'GameplayLB.Text.NotifyText',
  playCash: 'GameplayLB.Button.Text.PlayCashGames',
  unlock: 'GameplayLB.Text.UnlockPrizes',
  addCash: 'GameplayLB.Text.AddCash',
  addCashNow: 'GameplayLB.Button.Text.AddCashNow',
} as const;

/**
 * A retry reports nothing back here, because refreshLeaderboards swallows a rejected request. Its
 * outcome reaches the screen through the store, from which useLeaderboards works out hasFailed.
 */
export function Failure() {
  const texts = useResourceController(textKeys);
  return (
    <Notice
      image={appImages.warningExclamation}
      title={texts.oops}
      text={texts.failure}
      action={{ title: texts.retry, onPress: refreshLeaderboards }}
    />
  );
}

export function NoBoards() {
  const texts = useResourceController(textKeys);
  return (
    <Notice
      image={leaderboardImages.gameplayLeaderboardBlue}
      title={texts.noBoard}
      text={texts.weNotify}
      action={{ title: texts.playCash, onPress: () => openGamesTab(GAMES_TAB_INDEXES.games) }}
    />
  );
}

/** What a player who has never added cash could win. */
export function LockedBoard({ board: { prizeStructure } }: { board: Leaderboard }) {
  // The amount and the number of winners are computed from the board's own prize bands and put
  // into the translated texts, so those texts need a place for them.
  const texts = useResourceController(textKeys);
  const isOnGameTable = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  // The same flag goes into the report and to the packs screen, which is thus told whether the
  // player came from a game table.
  const addCash = () => {
    reportLb('LBTabAddCashButtonClicked', { isOnGameTable });
    openScreen(ROUTES.Packs, { isPrevScreenGamePlay: isOnGameTable });
  };
  return (
    <Notice
      image={leaderboardImages.gameplayLeaderboardLocked}
      title={formatText(texts.unlock, getWinningAmount(prizeStructure))}
      text={formatText(texts.addCash, getTotalWinnersNumber(prizeStructure))}
      action={{ title: texts.addCashNow, onPress: addCash }}
    />
  );
}
