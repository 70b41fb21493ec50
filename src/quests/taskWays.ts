import { setCurrentLobbyTab } from '@/components/useOpenLobbyTab';
import { GAMES_TAB_INDEXES, LOBBY_TAB_INDEXES, TOURNAMENT_FILTER_TYPES } from '@/constants/lobby';
import { DLC_CTA_LINK } from '@/constants/quests';
import { ROUTES, type RouteName } from '@/constants/routes';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { setCurrentGamesTab, setCurrentTournamentFilter } from '@/lobby/lobbyActions';
import { isPrivateTableEnabled } from '@/sdk-host/featureGates';
import { store } from '@/store';
import { isKycVerified } from '@/utils/kycStatusHelpers';

/** What a game table does itself, so that the player need not leave it. */
export interface TableWays {
  handleAddTable: () => void;
  onAddCashCTAPress: () => void;
}

type Ways = Partial<Record<number, () => unknown>>;

/** Works over the lobby's screens and from a game table alike. */
const open = (route: RouteName, params?: Record<string, unknown>) =>
  appEventEmitter.emit('appNavigation', { route, params });

function openLobbyTab(tab: number): void {
  void store.dispatch(setCurrentLobbyTab(tab));
  open(ROUTES.Lobby);
}

function openGamesTab(tab: number): void {
  void store.dispatch(setCurrentGamesTab(tab));
  openLobbyTab(LOBBY_TAB_INDEXES.games);
}

function openPacks(): void {
  analyticManager.MixPanelEvents.recordEventMixPanel(ANALYTIC_EVENTS.MixPanel.AddCashViewLoaded, {
    kycStatus: isKycVerified(),
  });
  open(ROUTES.Packs);
}

function openTournaments(): void {
  const filter = store
    .getState()
    .tournamentReducer.tournamentsAvailableFilters.findIndex(
      ({ filterType }) => filterType === TOURNAMENT_FILTER_TYPES.regOpen,
    );
  if (filter >= 0) void store.dispatch(setCurrentTournamentFilter(filter));
  openGamesTab(GAMES_TAB_INDEXES.tournament);
}

async function openPrivateTables(): Promise<void> {
  const isEnabled = await isPrivateTableEnabled();
  openGamesTab(isEnabled ? GAMES_TAB_INDEXES.privateTables : GAMES_TAB_INDEXES.games);
}

/** Where the tasks of the daily rewards are done, by the links that the server sends with them. */
export const dailyTaskWays = (kycSource: string, table?: TableWays): Ways => ({
  [DLC_CTA_LINK.ADDCASH]: table?.onAddCashCTAPress ?? openPacks,
  [DLC_CTA_LINK.GAMEPLAY]: table?.handleAddTable ?? (() => openGamesTab(GAMES_TAB_INDEXES.games)),
  [DLC_CTA_LINK.REFERRAL]: () => openLobbyTab(LOBBY_TAB_INDEXES.referral),
  [DLC_CTA_LINK.VERIFYEMAIL]: () => openLobbyTab(LOBBY_TAB_INDEXES.support),
  [DLC_CTA_LINK.KYC]: () => {
    void store.dispatch(setCurrentLobbyTab(LOBBY_TAB_INDEXES.support));
    open(ROUTES.KYC, { source: kycSource });
  },
});

/** Quests lead to more places. */
export const questWays = (kycSource: string, table?: TableWays): Ways => ({
  ...dailyTaskWays(kycSource, table),
  [DLC_CTA_LINK.TOURNAMENTS]: openTournaments,
  [DLC_CTA_LINK.PRIVATE_TABLES]: openPrivateTables,
});
