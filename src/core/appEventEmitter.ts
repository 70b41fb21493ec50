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

export interface AppEvents {
  scrollLobby: [{ direction: 'up' | 'down'; amount?: number }];
  joinGame: [{ source: keyof typeof EVENT_EMIT_LOCATION.joinGame; variantId: number }];
  joinPrivateTable: [Record<string, never>];
  createTable: [{ variantId: number; gameType: number }];
  showTournamentCardDetails: [tournamentId: number];
  closeTournamentCardDetails: [];
  shareTournamentWinnings: [tournamentId: number, areDetailsOpen: boolean];
  joinTournament: [{ tournamentId: number }];
  appNavigation: [{ route: string; params?: Record<string, unknown> }];
  scrollEarnMoney: [{ verticalCoordinate: number }];
  goingBackToWithdrawal: [];
  sessionEnded: [reason: string];
}

type AppEvent = keyof AppEvents;
type Listener<Event extends AppEvent> = (...args: AppEvents[Event]) => void;

/** More listeners than screens can be open at once: somebody forgets to remove theirs. */
const LISTENER_LIMIT = 35;

const listeners = new Map<AppEvent, readonly unknown[]>();

const listenersOf = (event: AppEvent) => listeners.get(event) ?? [];

/** By which screens ask each other for something when neither holds the other. */
export const appEventEmitter = {
  /** Returns the function that takes the listener away again. */
  on<Event extends AppEvent>(event: Event, listener: Listener<Event>): () => void {
    const list = [...listenersOf(event), listener];
    listeners.set(event, list);
    if (list.length > LISTENER_LIMIT) {
      Logger.write('appEventEmitter', `${list.length} listeners for ${event}`);
    }
    return () => appEventEmitter.off(event, listener);
  },

  off<Event extends AppEvent>(event: Event, listener: Listener<Event>): void {
    const removed = listenersOf(event).lastIndexOf(listener);
    listeners.set(
      event,
      listenersOf(event).filter((_, index) => index !== removed),
    );
  },

  emit<Event extends AppEvent>(event: Event, ...args: AppEvents[Event]): void {
    for (const listener of listenersOf(event)) (listener as Listener<Event>)(...args);
  },
};
