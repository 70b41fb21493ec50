import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { Sound, SoundSource } from './types';

export type { Sound } from './types';

/**
 * A player tells its position this often, and wakes the phone for it even while it is silent. Nobody asks
 * for the position; errors are told at once.
 */
const updateInterval = 24 * 3_600_000;

let mixing: Promise<void> | undefined;

/** The player's own music goes on under the table's sounds. */
async function mixWithMusic(): Promise<void> {
  try {
    await setAudioModeAsync({ interruptionMode: 'mixWithOthers' });
  } catch {
    // The sounds then stop the music, as the system has it by default.
  }
}

export function loadSound(source: SoundSource, onError: (error: Error) => void = () => {}): Sound {
  mixing ??= mixWithMusic();
  const ready = mixing;
  const player = createAudioPlayer(source, { updateInterval });
  player.addListener('playbackStatusUpdate', ({ error }) => {
    if (error) onError(new Error(error));
  });
  return {
    play: () => void ready.then(() => player.seekTo(0)).then(() => player.play(), onError),
    stop: () => player.pause(),
    release: () => player.remove(),
  };
}
