/*
 * Gives a component a function that takes the chosen stake and starts a join through useTableJoin,
 * with the question whether the player may play handed over as a callback. That question looks at
 * the account first and asks for permission only for cash games; the chosen table is reported
 * after a yes. A recommendation changes how the join is reported, not the checks.
 */
import { useOpenScreen } from '@/components/useOpenScreen';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { ROUTES } from '@/constants/routes';
import { USER_TYPES } from '@/constants/serverCodes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS, MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { isSignedOut } from '@/core/api/firstError';
import {
  checkPermission,
  SUBMIT_LOCATION_ACTIONS,
  setDeactivatedUserType20ModalVisibility,
} from '@/core/api/userApi';
import { EVENT_EMIT_LOCATION } from '@/core/appEventEmitter';
import { gressoFeatures } from '@/core/services/gressoClient';
import { useAppDispatch } from '@/store';
import { getUserSummaryFromState } from '@/store/selectors';
import { chosenGame } from '@/utils/chosenGame';
import { isCyberFraudUser } from '@/utils/refusals';
import { type JoinPlace, useTableJoin } from '../useTableJoin';

const gameList: JoinPlace = {
  source: EVENT_EMIT_LOCATION.joinGame.gameItems,
  screenName: MIX_PANEL_ACTION_VALUE_CONSTANTS.lobby,
  reportedAs: 'lobbyGames',
  failures: {
    from: 'GameItems',
    logType: ELK_LOG_TYPES.joinGameGameItems,
    counter: gressoFeatures.joinGameFailedGameItems,
  },
};

/** The deposit after which games are recommended. */
export interface Recommendation {
  amount?: number;
  offerId?: number | string | null;
}

/**
 * Only the report name and the extra event differ. The failures stay those of gameList, so a
 * failed join from a recommendation is labelled GameItems too.
 */
const recommendedGames = ({ amount, offerId }: Recommendation): JoinPlace => ({
  ...gameList,
  reportedAs: 'recommendationGameList',
  onAnswer: () =>
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.AddCashRecommendedGames, {
      addCashValue: amount,
      addCashPromoApplied: offerId,
    }),
});

interface ChosenStake {
  variantId: number;
  value: number;
  players: string;
  isCash: boolean;
}

/** Takes the player from the lobby to a table, if they may play. */
export function useJoinGame(recommendation?: Recommendation): (stake: ChosenStake) => void {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const join = useTableJoin(recommendation ? recommendedGames(recommendation) : gameList);

  const mayPlay = async (isCash: boolean): Promise<boolean> => {
    // Read from the store at the moment of the check, not at render. It stands before the test for
    // cash, so a deactivated account is kept from practice games as well.
    if (getUserSummaryFromState().userSummary.userType === USER_TYPES.deactivated) {
      void dispatch(setDeactivatedUserType20ModalVisibility(true));
      return false;
    }
    if (!isCash) return true;
    const permission = await dispatch(checkPermission(SUBMIT_LOCATION_ACTIONS.playGame));
    // Being signed out ends the join without a notice from here, and is settled before the answer
    // is examined for fraud.
    if (isSignedOut(permission)) return false;
    if (!isCyberFraudUser(permission)) return true;
    openScreen(ROUTES.CyberFraudOverlay);
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.CFScreenShown);
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.CFLobbyPlayGame);
    return false;
  };
  return ({ variantId, value, players, isCash }) =>
    void join(variantId, async () => {
      // The order matters: a player who is turned away must not be counted as having selected a
      // table.
      if (!(await mayPlay(isCash))) return false;
      tellMixPanel(ANALYTIC_EVENTS.MixPanel.GameTableSelected, {
        ...chosenGame(),
        maxPlayersSelected: players,
        buyin: value,
      });
      return true;
    });
}
