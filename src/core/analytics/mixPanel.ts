/*
 * Reports product-analytics events, in the cash flavour alone. An event goes from
 * `recordEventMixPanel` through a zero-delay timer to `track`, which copies its properties, adds
 * what the store and `UserInfo` know of the player at that moment, and hands the result to the
 * client. The client sits in one lazily made controller shared by all calls; where there is no
 * client, the calls to it do nothing. The property builders send nothing: they return objects for
 * callers to pass on.
 */
import { buildConfig } from '@/platform/build';
import { createProductAnalytics, type ProductAnalytics } from '@/platform/productAnalytics';
import { UserInfo } from '../identity/UserInfo';
import { Logger } from '../logger';
import { heldStore } from '../storeHolder';
import { MIX_PANEL_ACTION_VALUE_CONSTANTS } from './events/values';

const { hvp, nHvp, new: newUser, na, miniLobby } = MIX_PANEL_ACTION_VALUE_CONSTANTS;

type Properties = Record<string, unknown>;

/** What reports need of the store, which is built on top of this module. A login has no player yet. */
interface ReportedState {
  appConfigReducer?: { appConfig?: { isUserHvp?: boolean } };
  userSummaryReducer?: {
    userSummary?: { userType?: number; realChips?: { addCashCount?: number } };
  };
  lobbyReducer: { currentTournamentFilter: number };
  tournamentReducer: {
    tournamentsData: Record<
      number,
      { tournamentName?: string; entryFeeString?: string; entryFee?: number } | undefined
    >;
    tournamentsAvailableFilters: readonly ({ filterType?: string } | undefined)[];
  };
}

/**
 * Reads the store at each call, since the store is not there yet when this module loads. The cast
 * is unchecked: a renamed reducer would still compile here and show only at run time.
 */
const reportedState = () => heldStore().getState() as ReportedState;

/** The product analytics' client; the practice app has none. */
export class MixPannelInstanceController {
  private static instance?: MixPannelInstanceController;

  private readonly isEnabled = buildConfig.FLAVOR === 'cash';
  /**
   * Field initialisers run from top to bottom, so this one must stay below `isEnabled`, which it
   * reads.
   */
  private readonly MixPanelInstance = this.isEnabled
    ? createProductAnalytics(buildConfig[buildConfig.MIX_PANEL_KEY_NAME])
    : undefined;

  static getInstance(): MixPannelInstanceController {
    MixPannelInstanceController.instance ??= new MixPannelInstanceController();
    return MixPannelInstanceController.instance;
  }

  getMixPanelInstance(): ProductAnalytics | undefined {
    return this.MixPanelInstance;
  }

  getIsEnabled(): boolean {
    return this.isEnabled;
  }
}

/** A tournament reminder that was written into the phone's calendar, and the phone. */
interface CalendarReminder {
  tournamentId: unknown;
  eventType: unknown;
  brand: unknown;
  deviceId: unknown;
  manufacturer: unknown;
  systemVersion: unknown;
  userId: unknown;
  tournamentName: unknown;
}

const client = () => MixPannelInstanceController.getInstance().getMixPanelInstance();

/**
 * No added cash outranks the high-value flag: (true, 0) gives `newUser`, (true, 3) gives `hvp` and
 * (false, 3) gives `nHvp`.
 */
function getUserTypeForMixpanel(isHighValue: boolean, addCashCount: number) {
  if (addCashCount === 0) return newUser;
  return isHighValue ? hvp : nHvp;
}

function getUserProperties(): Properties {
  const { appConfigReducer, userSummaryReducer } = reportedState();
  const summary = userSummaryReducer?.userSummary;
  return {
    userType: getUserTypeForMixpanel(
      appConfigReducer?.appConfig?.isUserHvp === true,
      summary?.realChips?.addCashCount || 0,
    ),
    userId: UserInfo.getInstance().getUserId(),
    userTypeNumber: summary?.userType,
  };
}

function track(name: string, properties: unknown): void {
  try {
    // The JSON round trip detaches the report from the caller's object and drops undefined values
    // and functions. A circular object throws here, and the catch turns that into a log entry.
    const copy: unknown = JSON.parse(JSON.stringify(properties));
    const isRecord = typeof copy === 'object' && copy !== null;
    // The player's properties are spread last, so they win over the caller's of the same name. A
    // copy that is no object, such as a string or null, goes out without them.
    client()?.track(name, isRecord ? { ...copy, ...getUserProperties() } : copy);
  } catch (error) {
    Logger.write('recordEventMixPanel', name, error);
  }
}

/** The service that learns how players use the app. */
export const MixPanelEvents = {
  /** Waits until the caller's own work is done, so that a tap never waits for its report. */
  recordEventMixPanel(name: string, properties: unknown = {}): void {
    // The properties are copied only when the timer fires, so callers must not change the object
    // right after this call.
    if (client()) setTimeout(() => track(name, properties), 0);
  },

  initializeMixPanel: (): void => void client()?.init(),

  registerSuperProperties: (properties: Properties): void =>
    client()?.registerSuperProperties(properties),

  setUser: (userId: string): void => client()?.identify(userId),

  setUserProperty: (name: string, value: unknown): void =>
    client()?.setProfileProperty(name, value),

  resetUser: (): void => client()?.reset(),

  getUserTypeForMixpanel,

  getWowProperties({
    wowLiveState,
    sectionName,
    cardRank,
    ctaText,
  }: {
    wowLiveState: string | undefined;
    sectionName?: string;
    cardRank?: number;
    ctaText?: string;
  }): Properties {
    // Spreading an empty string, 0 or undefined adds no key: a `cardRank` of 0 is left out, while
    // `wowState` has its key even when undefined.
    return {
      wowState: wowLiveState,
      ...(sectionName && { sectionName }),
      ...(cardRank && { cardRank }),
      ...(ctaText && { ctaText }),
    };
  },

  getCalenderProperties(tournamentId: number, clickSource?: string): Properties {
    const { lobbyReducer, tournamentReducer } = reportedState();
    const tournament = tournamentReducer.tournamentsData[tournamentId];
    // The current filter is an index into the available filters; an index without an entry gives
    // undefined, and so `na` below.
    const filter =
      tournamentReducer.tournamentsAvailableFilters[lobbyReducer.currentTournamentFilter];
    return {
      tournamentId,
      tournamentName: tournament?.tournamentName || na,
      ticketId: tournament?.entryFeeString || na,
      tournamentEntryFee: tournament?.entryFee || na,
      filterName: filter?.filterType || na,
      clickSource: clickSource || miniLobby,
    };
  },

  getCalenderSetProperties: (reminder: CalendarReminder): Properties => ({ ...reminder }),
};
