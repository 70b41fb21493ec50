import type { ComponentType } from 'react';
import type { GamesSortOrder } from './constants/display';
import type { NavigationRoute } from './constants/host';
import type { TOURNAMENT_CALENDAR_EVENTS_TYPES } from './constants/tournaments';
import { Logger } from './logger';

type EventProperties = Record<string, unknown>;
type CalendarEvent = keyof typeof TOURNAMENT_CALENDAR_EVENTS_TYPES;

export interface BrandNudgeMessage {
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

  getBrandHandleComponents?(): {
    handleView: ComponentType<{
      openGameTableBrandModal: () => void;
      currentTableVariantId: number;
    }> | null;
    modalView: ComponentType<{ currentTableVariantId: number }> | null;
  };
  getBrandModalComponent?(): ComponentType | null;
  getBrandTooltipComponent?(): ComponentType<{ GUIElementsController: unknown }> | null;
  getBrandMileStoneComponent?(): ComponentType<{ userId: number }> | null;
  getMissionsIconComponent?(): ComponentType<{
    openMissionsModal: () => void;
    currentTableId: number;
    GUIElementsController: unknown;
  }> | null;
  getGamePlayQuestsComponent?(): ComponentType<{
    currentTableId: number;
    handleAddTable: () => void;
    onAddCashCTAPress: () => void;
  }> | null;
  gameplayLeaderboardComponents?: {
    getGameplayLeaderboardIconComponent(): ComponentType<{
      openGameplayLeaderboardModal: () => void;
    }> | null;
    getGameplayLeaderboardComponent(): ComponentType<{ handleAddTable: () => void }> | null;
  };
  getKycVerificationModal?(): ComponentType<{ isVisible: boolean; handleClose: () => void }> | null;
  getFAQsComponent?(): ComponentType<{ FAQsData: unknown; source: string }> | null;
}

let held: SDKCallbacks | undefined;

export const getSDKCallbacks = (): SDKCallbacks | undefined => held;

export function setSDKCallbacks(callbacks: SDKCallbacks | undefined) {
  held = callbacks;
}

/**
 * Hands a fresh list of games to the host. The store is in the middle of a change at that moment:
 * a callback that reads or changes it fails, and must not take the change down with it.
 */
const handOver =
  (name: 'updateRealGames' | 'updatePracticeGames' | 'updateJoinedGames') => (list: unknown) => {
    try {
      held?.[name]?.(list);
    } catch (error) {
      Logger.write(`The host failed in ${name}`, error);
    }
  };

export const updateRealGames = handOver('updateRealGames');
export const updatePracticeGames = handOver('updatePracticeGames');
export const updateJoinedGames = handOver('updateJoinedGames');
