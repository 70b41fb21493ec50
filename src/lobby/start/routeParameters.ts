import { getNormalisedGameType, REAL_GAME_TYPES_MAP } from '@gameplay-sdk';
import { setCurrentLobbyTab } from '@/components/useOpenLobbyTab';
import {
  AVAILABLE_GAME_VARIANTS,
  GAMES_TAB_INDEXES,
  LOBBY_TAB_INDEXES,
  REFERRAL_TAB_INDEXES,
} from '@/constants/lobby';
import type { ROUTES } from '@/constants/routes';
import type { Thunk } from '@/core/api/apiCreator';
import { lookUp } from '@/foundation/lookUp';
import * as lobby from '../lobbyActions';
import { getVqPromotions } from '../promotionsApi';

/** They come from links as well, so each value may be anything. */
export type LobbyParameters = Readonly<Record<string, unknown>>;

declare module '@/constants/routes' {
  interface ScreenParameters {
    [ROUTES.Lobby]: LobbyParameters;
  }
}

interface OpenTabs {
  privateTables: boolean;
  leaderboard: boolean;
}

const text = (value: unknown): string => (typeof value === 'string' ? value : '');

function gamesTabOf(name: string, open: OpenTabs): number | undefined {
  const isClosed = lookUp(open, name) === false;
  return isClosed ? undefined : lookUp(GAMES_TAB_INDEXES, name);
}

/** What the parameters of a link or a screen ask the lobby to show, in the order to apply it. */
export function actionsFor(parameters: LobbyParameters, open: OpenTabs): Thunk<unknown>[] {
  const { gameVariant, dealTab } = parameters;
  const lobbyTab = lookUp(LOBBY_TAB_INDEXES, text(parameters.lobbyTab));
  const gamesTab = gamesTabOf(text(parameters.gamesTab), open);
  const gameType = lookUp(REAL_GAME_TYPES_MAP, text(parameters.gameType));
  const players = AVAILABLE_GAME_VARIANTS.find((count) => count === `${gameVariant}`);
  const referralTab = lookUp(REFERRAL_TAB_INDEXES, text(parameters.referralTab));
  const deals = Number(dealTab);
  return [
    lobbyTab !== undefined && setCurrentLobbyTab(lobbyTab),
    gamesTab !== undefined && lobby.setCurrentGamesTab(gamesTab),
    gameType !== undefined && lobby.setCurrentGameType(getNormalisedGameType(gameType)),
    players !== undefined && lobby.setCurrentGameVariant(players),
    referralTab !== undefined && lobby.setCurrentReferralTab(referralTab),
    !!parameters.myReferralProgress && lobby.setMyReferralProgressVisibility(true),
    !!parameters.raraZaraGamesPopup && getVqPromotions(true),
    deals > 0 && lobby.setCurrentMaxDeals(deals),
  ].filter((action) => action !== false);
}
