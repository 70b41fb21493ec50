import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { quietly } from '@/foundation/http/followRequest';
import { announceUnheardTable } from '../../engine/announceTable';
import { EM_EVENTS, type EngineEvents, engineBus } from '../../engine/eventBus';
import { GamesController } from '../../engine/GamesController';
import { reportTableStuck } from '../../foundation/anomalyReports';
import { ConfigController } from '../../foundation/config/ConfigController';
import { GUIElementsController } from '../../foundation/GUIElementsController';
import {
  disposePollGames,
  disposePollJoinedGames,
  startPollGameplayJoinedGames,
  startPollGames,
} from '../../host/polls';
import { useCurrentTable, useCurrentTableId, useSdkSelector } from '../../store/hooks';
import { GamePlayReduxStore } from '../../store/storeHolder';
import { getGameTableInfo } from '../../store/updateGamePlay';
import { sendSettings } from '../header/settings/serverSettings';
import {
  setInsufficientBalance,
  setVerifyKYCModalVisibility,
  uncoverTable,
} from '../modals/notices/notices';
import { LottieAnimationController } from '../results/LottieAnimationController';
import { TOOLTIP_TYPES } from '../tooltips/tooltipConstants';
import { settleMissedMoves } from './missedMoves';
import { handleGameAnalyticsEvent } from './recordGameEvents';
import { lastTournamentSeating } from './tournamentStart';

/** What goes on in the background for as long as the player is at the tables. Draws nothing. */
export function GeneralOperations() {
  useEffect(endOldJoin, []);
  useEffect(() => engineBus.on(EM_EVENTS.reportAnomaly, reportAnomaly), []);
  useEffect(reportGames, []);
  useEffect(measureNetwork, []);
  useEffect(followWins, []);
  useEffect(pauseLobby, []);
  useEffect(() => letBatteryHintsReturn, []);
  useTableInfo();
  useTournamentStart();
  useServerSettings();
  return null;
}

/** What came of a join after the player had left the tables says nothing about this one. */
function endOldJoin() {
  uncoverTable();
  setInsufficientBalance(false);
  setVerifyKYCModalVisibility(false);
}

function reportAnomaly({ anomalyFeature, tableId }: EngineEvents['reportAnomaly']) {
  if (anomalyFeature === 'tableStuck') reportTableStuck(tableId);
}

function reportGames() {
  const stop = engineBus.on(EM_EVENTS.processGameAnalyticsEvent, handleGameAnalyticsEvent);
  announceUnheardTable();
  return stop;
}

function measureNetwork() {
  GamesController.initializeLatencyController();
  return () => GamesController.disposeLatencyController();
}

/** From the first game on: the results themselves come too late to hear of it. */
function followWins() {
  LottieAnimationController.getInstance();
}

/** Nobody looks at the lists of games meanwhile. */
function pauseLobby() {
  disposePollGames();
  return startPollGames;
}

function letBatteryHintsReturn() {
  const hints = GUIElementsController.getInstance();
  hints.setGUIElementDisability(TOOLTIP_TYPES.batteryLowTooltip, false);
  hints.setGUIElementDisability(TOOLTIP_TYPES.batteryChargingTooltip, false);
}

/** The rules of the table on screen, unless they are there. */
function useTableInfo() {
  const tableId = useCurrentTableId();
  const joinedGames = useSdkSelector((state) => state.joinedGamesReducer.joinedGames);
  useEffect(() => {
    const { dispatch, getState } = GamePlayReduxStore.getInstance();
    const { infoData = {} } = getState().gameTableInfoReducer.tables[tableId] ?? {};
    const url = joinedGames?.[tableId]?.sdkParams?.url;
    if (!url || Object.keys(infoData).length > 0) return;
    void quietly(() => getGameTableInfo(tableId, url)(dispatch));
  }, [tableId, joinedGames]);
}

/** Keeps the joined games fresh while a tournament is about to seat the player. */
function useTournamentStart() {
  const tournaments = useSdkSelector((state) => state.tournamentReducer.tournamentsData);
  const isChoosingGame = useSdkSelector(
    (state) => state.addTableModalReducer.isAddTableModalVisible,
  );
  useEffect(() => {
    const seating = isChoosingGame ? 0 : lastTournamentSeating(Object.values(tournaments ?? {}));
    if (seating > 0) startPollGameplayJoinedGames(seating);
    else disposePollJoinedGames();
  }, [tournaments, isChoosingGame]);
  useEffect(findTournaments, []);
  useEffect(() => disposePollJoinedGames, []);
}

/** Who has come straight to the table has not seen the list. */
function findTournaments() {
  const { tournamentsOrder } = GamePlayReduxStore.getInstance().getState().tournamentReducer;
  if (tournamentsOrder.length || !ConfigController.areTournamentsEnabled()) return;
  void quietly(() => GamesController.getTournaments());
}

function useServerSettings() {
  const WSUrl = useCurrentTable((table) => table.WSUrl);
  const settings = useSdkSelector(
    (state) => state.gamePlayRoomReducer.settings[WSUrl],
    shallowEqual,
  );
  useEffect(() => {
    if (!settings) return;
    const settled = settleMissedMoves(settings, !!ConfigController.getShowMissMoveDropOptions());
    if (!shallowEqual(settled, settings)) sendSettings(WSUrl, settled);
  }, [WSUrl, settings]);
}
