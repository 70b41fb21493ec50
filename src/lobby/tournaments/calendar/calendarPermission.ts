/*
 * Secures access to the phone's calendar without pestering the player. If access is lacking, a
 * stored record of earlier requests decides whether to ask now; then come a rationale, the
 * system's own question, the analytics and the saved preference. Callers learn the outcome by
 * whether the promise resolves. The plain check next to it never asks, and so suits work that
 * should stay silent.
 */
import { LOBBY_GAMES_TABS } from '@/constants/lobby';
import { MILLISEC_IN_3_DAYS } from '@/constants/timing';
import { setPreferences } from '@/core/actions/sessionActions';
import { analyticManager, tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS, MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { serverNow } from '@/foundation/serverClock';
import ResourceController from '@/locale';
import { storage } from '@/platform/storage';
import { getASPreferencesMap, setASPreferencesMap } from '@/profile/preferencesStorage';
import { store } from '@/store';
import { getIsInGameplay } from '@/store/selectors';
import {
  CalendarReadPermissionCheck,
  CalendarWritePermissionCheck,
  RequestCalendarPermissions,
  ShowNeedPermissionAlert,
} from '@/utils/permissions';

const KEY = 'TOURNAMENT_CALENDAR_PERMISSION_REQUEST_DETAILS';
/** How often players are asked in all, and how long they have peace after each time. */
const TOURNAMENT_REQUEST_CALENDAR_PERMISSION_DETAILS = {
  limit: 3,
  minimumGap: MILLISEC_IN_3_DAYS,
} as const;

/**
 * The timestamp belongs to the latest request and comes from serverNow, the same clock that mayAsk
 * measures the gap with.
 */
interface RequestRecord {
  timestamp: number;
  numberOfTimesPermissionAsked: number;
}

/** An unreadable record counts as none. */
async function readRequests(): Promise<RequestRecord> {
  // A timestamp of 0 lies so far back that the first request passes the gap check.
  const never = { timestamp: 0, numberOfTimesPermissionAsked: 0 };
  try {
    // Spreading over the defaults fills in fields that a stored record lacks; with nothing stored,
    // the defaults remain as they are.
    return { ...never, ...JSON.parse((await storage.getItem(KEY)) ?? '{}') };
  } catch (error) {
    Logger.write('Earlier requests for the calendar not read', error);
    return never;
  }
}

function mayAsk({ timestamp, numberOfTimesPermissionAsked }: RequestRecord): boolean {
  const { limit, minimumGap } = TOURNAMENT_REQUEST_CALENDAR_PERMISSION_DETAILS;
  // A question would come in the way of a game.
  if (getIsInGameplay()) return false;
  // Counts of 0, 1 and 2 still allow a question, 3 ends them for good. The gap must be exceeded,
  // not just reached.
  return numberOfTimesPermissionAsked < limit && serverNow() - timestamp > minimumGap;
}

/** Null, when only the phone's settings can change it, leaves the preference undecided. */
async function keepAnswer(answer: boolean | null): Promise<void> {
  // After a plain refusal nothing is written, so an earlier preference stays as it was.
  if (answer === false) return;
  // Reads the preferences afresh and takes out the one key, so the others survive the rewrite.
  // Storage and store then receive the same object.
  const { calendarPreference: _earlier, ...others } = await getASPreferencesMap();
  const preferences = answer ? { ...others, calendarPreference: true } : others;
  await setASPreferencesMap(preferences);
  await store.dispatch(setPreferences(preferences));
}

/**
 * The reports differ on null: MixPanel and the profile count it as a refusal, while the CleverTap
 * event sends UNKNOWN for it and keeps false as false.
 */
function reportAnswer(answer: boolean | null, about: Record<string, unknown>): void {
  const { granted, denied } = MIX_PANEL_ACTION_VALUE_CONSTANTS;
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.TournamentCalendarAccessAction, {
    ...about,
    action: answer ? granted : denied,
  });
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.CalendarPermissionShown, {
    fromScreen: LOBBY_GAMES_TABS.tournaments,
    response: answer ?? 'UNKNOWN',
  });
  analyticManager.CleverTapEvents.profileSet({ calendarPreference: !!answer });
}

/**
 * Both rights are needed even for adding an event, since the app's calendar is first looked for
 * among those on the phone.
 */
export async function isCalendarPermitted(): Promise<boolean> {
  const permissions = [CalendarWritePermissionCheck(), CalendarReadPermissionCheck()];
  return (await Promise.all(permissions)).every(Boolean);
}

/** Asks for the calendar, if it is time to. Rejects unless the app may use it in the end. */
export async function obtainCalendar(about: Record<string, unknown>): Promise<void> {
  // Keeps the two results apart because the request below needs to know which right is missing. It
  // takes them in the opposite order, reading first.
  const [mayWrite, mayRead] = await Promise.all([
    CalendarWritePermissionCheck(),
    CalendarReadPermissionCheck(),
  ]);
  if (mayWrite && mayRead) return;
  const requests = await readRequests();
  if (!mayAsk(requests)) throw new Error('Permissions not present and not requesting now');

  const { TournamentCalendarPermissionInitiated, TournamentCalendarProceedClicked } =
    ANALYTIC_EVENTS.MixPanel;
  tellMixPanel(TournamentCalendarPermissionInitiated, about);
  await ShowNeedPermissionAlert(
    ResourceController.get('Permissions.Text.CalendarPermissionRationaleHeader'),
    ResourceController.get('Permissions.Text.CalendarPermissionRationaleDetails'),
  );
  tellMixPanel(TournamentCalendarProceedClicked, about);
  // Counted after the rationale but before the system's question, so a request still counts if the
  // app is closed while that question is open.
  const numberOfTimesPermissionAsked = requests.numberOfTimesPermissionAsked + 1;
  const record: RequestRecord = { timestamp: serverNow(), numberOfTimesPermissionAsked };
  await storage.setItem(KEY, JSON.stringify(record));

  const answer = await RequestCalendarPermissions(mayRead, mayWrite);
  reportAnswer(answer, about);
  // Has to precede the throw, so that an undecided answer also clears the old preference.
  await keepAnswer(answer);
  if (!answer) throw new Error('Permission not granted');
}
