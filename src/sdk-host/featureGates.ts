import { httpRequest } from '@/core/http/httpRequest';
import { DeviceData, type DeviceFacts } from '@/core/identity/DeviceData';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { isBundleAtLeast, readRemoteBoolean, untilKnown } from '@/core/remoteConfig';
import { lookUp } from '@/foundation/lookUp';
import { buildConfig } from '@/platform/build';
import { hasRoomService } from '@/platform/roomService';
import { getAppConfigFromStore } from '@/store/selectors';
import type { Loadable } from '@/utils/loadable';
import { useAnswer } from '@/utils/useAnswer';
import { SOLibraryController } from './SOLibraryController';

/** Where the files below name a device, and with which of its facts they mean it. */
const deviceFacts = {
  brands: 'brand',
  buildNumbers: 'buildNumber',
  deviceIds: 'deviceId',
  manufacturers: 'manufacturer',
  systemVersions: 'systemVersion',
} as const satisfies Record<string, keyof DeviceFacts>;

type DeviceKind = keyof typeof deviceFacts;
const deviceKinds = Object.keys(deviceFacts) as DeviceKind[];

/**
 * These files can switch a feature off for some players or devices, never on. One that was fetched ahead
 * answers the next question, and every later one has it fetched anew.
 */
function enablementFile<Data>(path: string) {
  let ahead: Promise<Data> | undefined;
  const read = async () => {
    const request = { baseURL: buildConfig.hosts.static, url: path, retry: true };
    return (await httpRequest<Data>(request)).data;
  };
  return {
    fetchAhead() {
      ahead = read();
      ahead.catch(() => {
        ahead = undefined;
      });
    },
    read() {
      const file = ahead ?? read();
      ahead = undefined;
      return file;
    },
  };
}

const privateTableFile = enablementFile<{ restrictedUserIds: number[] }>(
  '/app/private-tables/private-table-enablement.json',
);
const audioVideoFile = enablementFile<Record<DeviceKind, unknown[]> & { userIds: number[] }>(
  '/app/private-tables/audio-video-enablement.json',
);
const calendarFile = enablementFile<
  Partial<Record<DeviceKind | 'restrictedUserIds', Record<string, boolean>>>
>('/app/calendar/calendar-enablement.json');

/** For a start that does not know its player yet, and will ask the questions below soon. */
export function fetchEnablementFiles(): void {
  privateTableFile.fetchAhead();
  calendarFile.fetchAhead();
  if (hasRoomService) audioVideoFile.fetchAhead();
}

const myUserId = () => UserInfo.getInstance().getUserId();

/** The first answer holds until the app starts again. */
function once(ask: () => Promise<boolean>): Loadable<boolean> {
  let answer: Promise<boolean> | undefined;
  const question: Loadable<boolean> = () => {
    answer ??= ask().then((given) => {
      question.now = given;
      return given;
    });
    return answer;
  };
  return question;
}

export const isPrivateTableEnabled = once(async () => {
  const threshold = 'enable_private_tables_threshold_bundle_version';
  await untilKnown(threshold);
  if (!isBundleAtLeast(threshold)) return false;
  try {
    const { restrictedUserIds } = await privateTableFile.read();
    return !restrictedUserIds.includes(myUserId());
  } catch (error) {
    Logger.write('isPrivateTableEnabled', error);
    return true;
  }
});

/** For screens: false until the answer is there. */
export const useIsPrivateTableEnabled = (): [boolean] => [
  useAnswer(isPrivateTableEnabled) ?? false,
];

async function mayHaveAudioVideo(): Promise<boolean> {
  try {
    const blocked = await audioVideoFile.read();
    const device = await DeviceData.getInstance().getDeviceInformation();
    return (
      !blocked.userIds.includes(myUserId()) &&
      !deviceKinds.some((kind) => blocked[kind].includes(device[deviceFacts[kind]]))
    );
  } catch (error) {
    Logger.write('isAudioVideoEnabledForThis catch: ', error);
    return false;
  }
}

export async function isAudioVideoEnabled(): Promise<boolean> {
  if (!hasRoomService) return false;
  try {
    const isDeviceReady = await SOLibraryController.applyAndroidAPILevel30Fix();
    const isOn = isBundleAtLeast('enable_audio_video_threshold_bundle_version');
    return isOn && isDeviceReady && (await mayHaveAudioVideo());
  } catch (error) {
    Logger.write('isAudioVideoEnabled catch DeviceInfo.getApiLevel()', error);
    return false;
  }
}

export const isCalendarFunctionalityEnabled = once(async () => {
  try {
    const { restrictedUserIds, ...blocked } = await calendarFile.read();
    const device = await DeviceData.getInstance().getDeviceInformation();
    return (
      !lookUp(restrictedUserIds ?? {}, myUserId()) &&
      !deviceKinds.some((kind) => lookUp(blocked[kind] ?? {}, device[deviceFacts[kind]]))
    );
  } catch (error) {
    Logger.write('Error inside isCalendarFunctionalityEnabled', error);
    return true;
  }
});

/** Whether the phone's calendar reminds players of tournaments. */
export const isCalendarInTournamentsEnabled = async (): Promise<boolean> =>
  readRemoteBoolean('is_calendar_in_tournaments_enabled') && isCalendarFunctionalityEnabled();

/** For screens: false until the answer is there. */
export const useIsCalendarInTournamentsEnabled = (): boolean =>
  useAnswer(isCalendarInTournamentsEnabled) ?? false;

export const getIsTournamentEnabled = (): boolean =>
  isBundleAtLeast('tournaments_threshold_bundle_version');

/**
 * Before a private table opens: fetches what audio and video need, where they are on. Without it the
 * table must not open.
 */
export const preStartPrivateTableChecks = async (): Promise<boolean> =>
  !(await isAudioVideoEnabled()) || SOLibraryController.checkAndLoadSoFiles();

export const getSentryTags = () => ({ isUserHvp: !!getAppConfigFromStore().isUserHvp });

export function getLobbyGamesConfig() {
  const {
    initialGamesSortByValueOrder,
    isGamesSortByValueEnabled,
    isUpdatedGameitemsPlayButtonEnabled,
  } = getAppConfigFromStore();
  return {
    initialGamesSortByValueOrder,
    isGamesSortByValueEnabled,
    isUpdatedGameitemsPlayButtonEnabled,
  };
}

export const getLocationPermissionNewUIEnabled = () =>
  getAppConfigFromStore().locationPermissionNewUIEnabled;
