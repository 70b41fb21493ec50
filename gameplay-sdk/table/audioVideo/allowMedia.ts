import { openSettings } from '@/platform/permissions';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import {
  CameraPermissionCheck,
  RecordAudioPermissionCheck,
  RequestCameraPermission,
  RequestRecordAudioPermission,
  ShowNeedPermissionAlert,
} from '../../host/permissions';
import { getMyUserAudioVideoSettings } from '../../store/selectors/vexaRooms';
import { setLocalAudioEnabledValue, setLocalVideoEnabledValue } from '../../store/vexaRoomActions';

const permissions = {
  video: {
    isGranted: CameraPermissionCheck,
    request: RequestCameraPermission,
    event: sdkAnalyticsEvents.VideoPermission,
  },
  audio: {
    isGranted: RecordAudioPermissionCheck,
    request: RequestRecordAudioPermission,
    event: sdkAnalyticsEvents.AudioPermission,
  },
};

export type Medium = keyof typeof permissions;

/** Gives what may be used, after a question to the player about what is missing. Never fails. */
export async function allowMedia(...media: Medium[]): Promise<Record<Medium, boolean>> {
  const allowed = { video: false, audio: false };
  for (const medium of media) allowed[medium] = await permissions[medium].isGranted();
  const missing = media.filter((medium) => !allowed[medium]);
  if (missing.length === 0) return allowed;

  await ShowNeedPermissionAlert(
    sdkLocale.get('Permissions.Text.AudioVideoPermissionHeader'),
    sdkLocale.get('Permissions.Text.AudioVideoPermissionRationaleDetails'),
  );
  // One visit to the settings is enough for both.
  let visit: Promise<void> | undefined;
  const visitSettings = () => {
    visit ??= openSettings();
    return visit;
  };
  for (const medium of missing) {
    const { request, event } = permissions[medium];
    allowed[medium] = await request(visitSettings);
    recordEvent(event, { action: allowed[medium] ? 'Success' : 'Failed' });
  }
  return allowed;
}

let question: Promise<unknown> | undefined;

/**
 * With what the player goes into a room: as last time, or with all that they allow. Rooms that want
 * to know at the same time share one question.
 */
export async function chooseMedia(): Promise<Record<Medium, boolean>> {
  const settings = getMyUserAudioVideoSettings();
  if (settings.isAudioEnabled === undefined || settings.isVideoEnabled === undefined) {
    question ??= askForMedia().finally(() => {
      question = undefined;
    });
    await question;
  }
  const { isAudioEnabled = false, isVideoEnabled = false } = getMyUserAudioVideoSettings();
  return { audio: isAudioEnabled, video: isVideoEnabled };
}

async function askForMedia() {
  const { audio, video } = await allowMedia('video', 'audio');
  setLocalAudioEnabledValue(audio);
  setLocalVideoEnabledValue(video);
}
