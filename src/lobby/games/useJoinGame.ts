import { type Answer, GamesController } from '@gameplay-sdk';
import { useCallback, useRef } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ELK_LOG_TYPES } from '@/constants/appIdentity';
import { ROUTES } from '@/constants/routes';
import { CUSTOM_JOIN_GAME_ERROR_CODES, USER_TYPES } from '@/constants/serverCodes';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import {
  checkPermission,
  claimFreeVariants,
  setDeactivatedUserType20ModalVisibility,
} from '@/core/actions/userActions';
import { AF_EVENT_PARAMETERS, AF_EVENTS, analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { SUBMIT_LOCATION_ACTIONS } from '@/core/api/apiConstants';
import { showLoading, ToastMessage } from '@/core/api/apiCreator';
import { Logger } from '@/core/logger';
import { gressoClient, gressoFeatures } from '@/core/services/gressoClient';
import ResourceController from '@/locale';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { useAppDispatch } from '@/store';
import {
  getGameplayRoomReducerProperties,
  getJoinGameProperties,
  getUserSummaryFromState,
} from '@/store/selectors';
import { isCyberFraudUser } from '@/utils/validation';
import { setInfoModalVisibility } from '../actions/lobbyActions';
import { explainRefusal } from './explainRefusal';

const { AppsFlyerEvents, CleverTapEvents, MixPanelEvents } = analyticManager;
const { StartGame } = ANALYTIC_EVENTS.CleverTap;
const { gameNotFound, connectedFromAnotherDevice } = CUSTOM_JOIN_GAME_ERROR_CODES;

/** Asks the gameplay SDK for a seat. A cash game's location is checked there. */
async function takeSeat(variantId: number, answer: Answer): Promise<void> {
  const game = getJoinGameProperties(variantId);
  if (!game) return answer(false, { code: gameNotFound });
  const { isPractice, isRapid, gameType, currentGameVariant, isFreeVariant } = game;
  CleverTapEvents.recordEvent(StartGame, {
    variantId,
    cashGame: !isPractice,
    isRapidVariant: !!isRapid,
  });
  if (getGameplayRoomReducerProperties().isDoubleWindowVisible) {
    return answer(false, { code: connectedFromAnotherDevice });
  }
  void GamesController.setGameTypeVariantInAsyncStorage(gameType, currentGameVariant);
  if (isFreeVariant) await claimFreeVariants(variantId)(() => {});
  const sdk = await getRummyGameSDKInstance();
  if (!sdk) return answer(false);
  await sdk.joinGame(answer, variantId);
}

function reportRefusal(data: unknown): void {
  const text = 'Join Game Error from GameItems: ';
  CleverTapEvents.recordEvent(StartGame, { response: 'failed' });
  Logger.writeToELK(ELK_LOG_TYPES.joinGameGameItems, text, { isSuccess: false, data });
  gressoClient.joinGameFailed(gressoFeatures.joinGameFailedGameItems);
}

/** Takes the player from the lobby to a table; what stands in the way is told. */
export function useJoinGame(): (variantId: number, isCash: boolean) => void {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const isJoining = useRef(false);

  const mayPlay = useCallback(
    async (isCash: boolean): Promise<boolean> => {
      if (getUserSummaryFromState().userSummary.userType === USER_TYPES.deactivated) {
        void dispatch(setDeactivatedUserType20ModalVisibility(true));
        return false;
      }
      if (!isCash) return true;
      const permission = await dispatch(checkPermission(SUBMIT_LOCATION_ACTIONS.playGame));
      if (!isCyberFraudUser(permission)) return true;
      openScreen(ROUTES.CyberFraudOverlay);
      MixPanelEvents.recordEventMixPanel(ANALYTIC_EVENTS.MixPanel.CFScreenShown);
      MixPanelEvents.recordEventMixPanel(ANALYTIC_EVENTS.MixPanel.CFLobbyPlayGame);
      return false;
    },
    [dispatch, openScreen],
  );

  const finish: Answer = useCallback(
    (isSuccess, data) => {
      isJoining.current = false;
      void dispatch(showLoading(false));
      if (isSuccess) {
        AppsFlyerEvents.logEvent(AF_EVENTS.userPlayVariant, {
          [AF_EVENT_PARAMETERS.afSuccess]: true,
        });
        CleverTapEvents.recordEvent(StartGame, { response: 'success', source: 'lobbyGames' });
        void dispatch(setIsInGameplay(true));
        return;
      }
      reportRefusal(data);
      const { text, isObstacle } = explainRefusal(data);
      if (isObstacle) void dispatch(setInfoModalVisibility(true, text));
      else ToastMessage({ message: text });
    },
    [dispatch],
  );

  return useCallback(
    async (variantId, isCash) => {
      if (isJoining.current) return;
      isJoining.current = true;
      void dispatch(showLoading(true, ResourceController.get('Loader.Message.PreparingGame')));
      try {
        if (await mayPlay(isCash)) {
          await takeSeat(variantId, finish);
        } else {
          isJoining.current = false;
          void dispatch(showLoading(false));
        }
      } catch (error) {
        finish(false, error);
      }
    },
    [dispatch, mayPlay, finish],
  );
}
