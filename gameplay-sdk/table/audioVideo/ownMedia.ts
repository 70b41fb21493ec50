import { getCurrentTableId, isGameRunning } from '../../store/selectors/tables';
import { getMyUserAudioVideoSettings } from '../../store/selectors/vexaRooms';
import { setLocalAudioEnabledValue, setLocalVideoEnabledValue } from '../../store/vexaRoomActions';
import { allowMedia, findAllowedMedia, type Medium } from './allowMedia';
import { keepChoice, recallChoice } from './mediaChoice';

const media: readonly Medium[] = ['video', 'audio'];
const turn = { audio: setLocalAudioEnabledValue, video: setLocalVideoEnabledValue };

/** Turns the player's microphone or camera on or off, as they want it at every table from now on. */
export function keepOwn(medium: Medium, isEnabled: boolean) {
  turn[medium](isEnabled);
  void keepChoice(medium, isEnabled);
}

/**
 * Whoever has chosen before is not asked again, and nobody is while they play: they find the switches
 * in the table's settings.
 */
async function chooseOwn() {
  const wishes = { audio: await recallChoice('audio'), video: await recallChoice('video') };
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
