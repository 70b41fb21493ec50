/*
 * Carries requests between screens over one shared emitter. A listener registers under an event's
 * name and gets back a function that takes it away again; an emit reaches the listeners of that
 * name in the order they registered. The emitter is created once, when the module loads, so a
 * listener outlives its screen unless that function is called.
 */
import { createEmitter } from '@/foundation/createEmitter';
import { Logger } from './logger';

export const EM_EVENTS = {
  scrollLobby: 'scrollLobby',
  joinGame: 'joinGame',
  joinPrivateTable: 'joinPrivateTable',
  createTable: 'createTable',
  showTournamentCardDetails: 'showTournamentCardDetails',
  closeTournamentCardDetails: 'closeTournamentCardDetails',
  shareTournamentWinnings: 'shareTournamentWinnings',
  joinTournament: 'joinTournament',
  appNavigation: 'appNavigation',
  scrollEarnMoney: 'scrollEarnMoney',
  goingBackToWithdrawal: 'goingBackToWithdrawal',
  sessionEnded: 'sessionEnded',
} as const;

/** Where a join waits that is asked for again; each list takes up only its own. */
export const EVENT_EMIT_LOCATION = {
  joinGame: { accountStatementList: 'accountStatementList', gameItems: 'gameItems' },
} as const;

/**
 * Each tuple is the argument list of its event: shareTournamentWinnings takes two values,
 * closeTournamentCardDetails none. A new event needs the same key here and in EM_EVENTS.
 */
export interface AppEvents {
  scrollLobby: [{ direction: 'up' | 'down'; amount?: number }];
  joinGame: [
    { source: keyof typeof EVENT_EMIT_LOCATION.joinGame; variantId: number; isFree?: boolean },
  ];
  /**
   * Takes an object without fields, so an emit still passes {}.
   */
  joinPrivateTable: [Record<string, never>];
  createTable: [{ variantId: number; gameType: number }];
  showTournamentCardDetails: [tournamentId: number];
  closeTournamentCardDetails: [];
  shareTournamentWinnings: [tournamentId: number, areDetailsOpen: boolean];
  joinTournament: [{ tournamentId: number }];
  appNavigation: [{ route: string; params?: object }];
  scrollEarnMoney: [{ verticalCoordinate: number }];
  goingBackToWithdrawal: [];
  sessionEnded: [reason: string];
}

/** By which screens ask each other for something when neither holds the other. */
export const appEventEmitter = createEmitter<AppEvents>('appEventEmitter', Logger.write);
