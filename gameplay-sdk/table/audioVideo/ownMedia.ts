import { storage } from '@/platform/storage';
import { Logger } from '../../foundation/logger';
import { getCurrentTableId, isGameRunning } from '../../store/selectors/tables';
import { getMyUserAudioVideoSettings } from '../../store/selectors/vexaRooms';
import { setLocalAudioEnabledValue, setLocalVideoEnabledValue } from '../../store/vexaRoomActions';
import { allowMedia, findAllowedMedia, type Medium } from './allowMedia';

const media: readonly Medium[] = ['video', 'audio'];
const keys: Record<Medium, string> = { audio: 'ownAudioEnabled', video: 'ownVideoEnabled' };
const turn = { audio: setLocalAudioEnabledValue, video: setLocalVideoEnabledValue };

/** Turns the player's microphone or camera on or off, as they want it at every table from now on. */
export function keepOwn(medium: Medium, isEnabled: boolean) {
  turn[medium](isEnabled);
  storage
    .setItem(keys[medium], `${isEnabled}`)
    .catch((error) => Logger.write('A choice for the room could not be kept', medium, error));
}

const recall = (medium: Medium) => storage.getItem(keys[medium]).catch(() => null);

/**
 * Whoever has chosen before is not asked again, and nobody is while they play: they find the switches
 * in the table's settings.
 */
async function chooseOwn() {
  const wishes = { audio: await recall('audio'), video: await recall('video') };
  const isNew = !wishes.audio && !wishes.video;
  if (isNew && !isGameRunning(getCurrentTableId())) {
    const allowed = await allowMedia(...media);
    for (const medium of media) keepOwn(medium, allowed[medium]);
    return;
  }
  const allowed = await findAllowedMedia(...media);
  for (const medium of media) turn[medium](allowed[medium] && wishes[medium] !== 'false');
}

let choice: Promise<unknown> | undefined;

/**
 * With what the player goes into a room: as last time, or with all that they allow. Rooms that want
 * to know at the same time share one question.
 */
export async function chooseMedia(): Promise<Record<Medium, boolean>> {
  const settings = getMyUserAudioVideoSettings();
  if (settings.isAudioEnabled === undefined || settings.isVideoEnabled === undefined) {
    choice ??= chooseOwn().finally(() => {
      choice = undefined;
    });
    await choice;
  }
  const { isAudioEnabled = false, isVideoEnabled = false } = getMyUserAudioVideoSettings();
  return { audio: isAudioEnabled, video: isVideoEnabled };
}
