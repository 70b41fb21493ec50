import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { Sound, SoundSource } from './types';

export type { Sound, SoundSource } from './types';

// The player's own music goes on under the table's sounds.
const mixing = setAudioModeAsync({ interruptionMode: 'mixWithOthers' }).catch(() => {});

export function loadSound(source: SoundSource, onError: (error: Error) => void = () => {}): Sound {
  const player = createAudioPlayer(source);
  player.addListener('playbackStatusUpdate', ({ error }) => {
    if (error) onError(new Error(error));
  });
  return {
    play: () => void mixing.then(() => player.seekTo(0)).then(() => player.play(), onError),
    stop: () => player.pause(),
    release: () => player.remove(),
  };
}
