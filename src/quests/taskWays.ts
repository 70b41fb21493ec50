import { setCurrentLobbyTab } from '@/components/useOpenLobbyTab';
import { GAMES_TAB_INDEXES, LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { DLC_CTA_LINK } from '@/constants/quests';
import { ROUTES } from '@/constants/routes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { openGamesTab, openLobbyTab, openPrivateTables, openTournaments } from '@/lobby/lobbyWays';
import { store } from '@/store';
import { isKycVerified } from '@/utils/kycStatusHelpers';
import { openScreen } from '@/utils/openScreen';

/** What a game table does itself, so that the player need not leave it. */
export interface TableWays {
  handleAddTable: () => void;
  onAddCashCTAPress: (missing?: number) => void;
}

/** Whoever is to add cash begins with the rupees that the task still lacks. */
type Ways = Partial<Record<number, (missing?: number) => unknown>>;

export function openPacks(minAmount?: number): void {
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.AddCashViewLoaded, {
    kycStatus: isKycVerified(),
  });
  openScreen(ROUTES.Packs, { minAmount });
}

/** Where the tasks of the daily rewards are done, by the links that the server sends with them. */
export const dailyTaskWays = (kycSource: string, table?: TableWays): Ways => ({
  [DLC_CTA_LINK.ADDCASH]: table?.onAddCashCTAPress ?? openPacks,
  [DLC_CTA_LINK.GAMEPLAY]: table?.handleAddTable ?? (() => openGamesTab(GAMES_TAB_INDEXES.games)),
  [DLC_CTA_LINK.REFERRAL]: () => openLobbyTab(LOBBY_TAB_INDEXES.referral),
  [DLC_CTA_LINK.VERIFYEMAIL]: () => openLobbyTab(LOBBY_TAB_INDEXES.support),
  [DLC_CTA_LINK.KYC]: () => {
    void store.dispatch(setCurrentLobbyTab(LOBBY_TAB_INDEXES.support));
    openScreen(ROUTES.KYC, { source: kycSource });
  },
});

/** Quests lead to more places. */
export const questWays = (kycSource: string, table?: TableWays): Ways => ({
  ...dailyTaskWays(kycSource, table),
  [DLC_CTA_LINK.TOURNAMENTS]: openTournaments,
  [DLC_CTA_LINK.PRIVATE_TABLES]: openPrivateTables,
});
