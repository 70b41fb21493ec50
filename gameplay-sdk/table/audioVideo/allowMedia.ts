/*
 * Finds out which of microphone and camera may be used, silently or by asking. Asking builds on
 * the silent check: what is already granted is left alone, and the rest gets one explanation
 * followed by a system request for each medium.
 */
import { openSettings } from '@/platform/permissions';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import {
  CameraPermissionCheck,
  explainPermission,
  RecordAudioPermissionCheck,
  RequestCameraPermission,
  RequestRecordAudioPermission,
} from '../../host/permissions';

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

/** Gives what may be used without a question. */
export async function findAllowedMedia(...media: Medium[]): Promise<Record<Medium, boolean>> {
  // Both start as false, so a medium that was not asked about counts as not allowed.
  const allowed = { video: false, audio: false };
  for (const medium of media) allowed[medium] = await permissions[medium].isGranted();
  return allowed;
}

/** Gives what may be used, after a question to the player about what is missing. Never fails. */
export async function allowMedia(...media: Medium[]): Promise<Record<Medium, boolean>> {
  const allowed = await findAllowedMedia(...media);
  const missing = media.filter((medium) => !allowed[medium]);
  if (missing.length === 0) return allowed;

  // A rejected explanation counts as a no: the system is not asked, no event is recorded, and what
  // was granted before still holds.
  try {
    await explainPermission(
      sdkLocale.get('Permissions.Text.AudioVideoPermissionHeader'),
      sdkLocale.get('Permissions.Text.AudioVideoPermissionRationaleDetails'),
    );
  } catch {
    return allowed;
  }
  // One visit to the settings is enough for both.
  let visit: Promise<void> | undefined;
  // The promise is kept, so a second call waits for the same visit.
  const visitSettings = () => {
    visit ??= openSettings();
    return visit;
  };
  // One after the other, as each answer is awaited before the next question.
  for (const medium of missing) {
    const { request, event } = permissions[medium];
    allowed[medium] = await request(visitSettings);
    recordEvent(event, { action: allowed[medium] ? 'Success' : 'Failed' });
  }
  return allowed;
}
