/*
 * Holds the one set of functions that a host hands to the SDK, and passes the SDK's news on to it.
 * `setSDKCallbacks` stores the set, and `getSDKCallbacks` hands it out to callers that need an
 * answer or a component. One-way messages go through `relay` instead, which looks the callback up
 * at the moment of the call, so the exported senders can exist before a host has registered. What
 * a host throws during such a call ends in the log and not at the caller.
 */
import type { ComponentType } from 'react';
import type { GamesSortOrder } from './constants/display';
import type { NavigationRoute } from './constants/host';
import type { TOURNAMENT_CALENDAR_EVENTS_TYPES } from './constants/tournaments';
import type { GUIElementsController } from './GUIElementsController';
import { Logger } from './logger';

type EventProperties = Record<string, unknown>;
type CalendarEvent = keyof typeof TOURNAMENT_CALENDAR_EVENTS_TYPES;

interface BrandNudgeMessage {
  type: string;
  title: string;
  subTitle: string;
}

/** What the host does for the SDK. Whatever it leaves out is skipped. */
export interface SDKCallbacks {
  logEvent?(name: string, properties?: EventProperties): unknown;
  logMixpanelEvent?(name: string, properties?: EventProperties): unknown;
  reportAnomaly?(feature: string, key: string, value: number): void;
  onError?(eventName: string): void;

  updateRealGames?(list: unknown): void;
  updatePracticeGames?(list: unknown): void;
  updateJoinedGames?(list: unknown): void;

  navigate?(route: NavigationRoute, params?: Record<string, unknown>): unknown;
  /** Explains the location permission; a rejection means that the player said no. */
  getUserLocationPermissionResponse?(request: { type: number; winType: number }): Promise<unknown>;
  preStartPrivateTableChecks?(): Promise<boolean>;
  getInviteDetails?(tableCode: string): Promise<{ message: string; imageUrl: string }>;

  getASCurrentGamesSortOrder?(): Promise<GamesSortOrder>;
  setASCurrentGamesSortOrder?(order: GamesSortOrder): unknown;
  setTournamentEventInCalendar?(tournamentId: number, event: CalendarEvent): Promise<boolean>;
  removeTournamentEventFromCalendar?(tournamentId: number, event: CalendarEvent): unknown;

  handlePracticeAppVisitWebsiteRedirection?(): void;
  handlePracticeAppGiveMissedCallFeature?(phoneNumber: string): void;

  getIsTestUserFlag?(): boolean;
  brandNudgeMessageCallbacks?(): {
    getBrandNudgeMessage(variantId: number): Promise<BrandNudgeMessage | null>;
    handleSuccessfulShowOfBrandNudgeMessage(type: string): unknown;
  };

  /**
   * A host can decline at two levels: by leaving the getter out, or by returning null for a
   * component. Whoever draws one has to handle both.
   */
  getBrandHandleComponents?(): {
    handleView: ComponentType<{
      openGameTableBrandModal: () => void;
      currentTableVariantId: number;
    }> | null;
    modalView: ComponentType<{ currentTableVariantId: number }> | null;
  };
  getBrandModalComponent?(): ComponentType | null;
  getBrandTooltipComponent?(): ComponentType<{
    GUIElementsController: typeof GUIElementsController;
  }> | null;
  getBrandMileStoneComponent?(): ComponentType<{ userId: number }> | null;
  getMissionsIconComponent?(): ComponentType<{
    openMissionsModal: () => void;
    currentTableId: number;
    GUIElementsController: typeof GUIElementsController;
  }> | null;
  getGamePlayQuestsComponent?(): ComponentType<{
    currentTableId: number;
    handleAddTable: () => void;
    onAddCashCTAPress: (minAmount?: number) => void;
  }> | null;
  gameplayLeaderboardComponents?: {
    getGameplayLeaderboardIconComponent(): ComponentType<{
      openGameplayLeaderboardModal: () => void;
    }> | null;
    getGameplayLeaderboardComponent(): ComponentType<{
      handleAddTable: () => void;
      /** Whether the player has scrolled to the end of the sheet. */
      isAtEnd: boolean;
    }> | null;
  };
  getKycVerificationModal?(): ComponentType<{ isVisible: boolean; handleClose: () => void }> | null;
  getFAQsComponent?(): ComponentType<{
    FAQsData: readonly { question: string; answer: string }[];
    source: string;
  }> | null;
}

/**
 * Undefined until a host registers. A second registration replaces the first without merging, so a
 * callback that the new set lacks is gone.
 */
let held: SDKCallbacks | undefined;

export const getSDKCallbacks = (): SDKCallbacks | undefined => held;

export function setSDKCallbacks(callbacks: SDKCallbacks | undefined) {
  held = callbacks;
}

/**
 * Only callbacks whose answer nobody needs belong here, because `relay` drops what they return.
 * One that must answer, such as `getInviteDetails`, has to be called through `getSDKCallbacks`.
 */
type Relayed =
  | 'logEvent'
  | 'logMixpanelEvent'
  | 'onError'
  | 'reportAnomaly'
  | 'updateRealGames'
  | 'updatePracticeGames'
  | 'updateJoinedGames';

/**
 * Tells the host something, if it wants to know. A host that fails must not take down what the SDK
 * is doing: the lists, for one, are handed over in the middle of a change of the store.
 */
const relay =
  <Name extends Relayed>(name: Name) =>
  (...news: Parameters<NonNullable<SDKCallbacks[Name]>>) => {
    // Read at each call, because the senders below are built on import, when `held` is still
    // undefined. The function is taken off its object, so a host's callback cannot count on
    // `this`. The cast loosens the types only in here: callers are still checked through `news`.
    const tell = held?.[name] as ((...news: unknown[]) => unknown) | undefined;
    try {
      // Nothing is awaited: the sender goes on as soon as the callback returns, and the catch
      // covers what is thrown before that.
      tell?.(...news);
    } catch (error) {
      Logger.write(`The host failed in ${name}`, error);
    }
  };

/**
 * Ends in the host's `logEvent`, although the exported name differs.
 */
export const logClevertapEvent = relay('logEvent');
export const logMixpanelEvents = relay('logMixpanelEvent');
export const reportAnomaly = relay('reportAnomaly');
export const updateRealGames = relay('updateRealGames');
export const updatePracticeGames = relay('updatePracticeGames');
export const updateJoinedGames = relay('updateJoinedGames');

const relayError = relay('onError');
export function sdkErrorHandler(eventName: string) {
  // Only a host that registered without `onError` earns this line. With no host at all nothing is
  // written, and the relay below does nothing either.
  if (held && !held.onError) Logger.write('onError callback not registered, ignoring');
  relayError(eventName);
}
