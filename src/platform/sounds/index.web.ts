import { Asset } from 'expo-asset';
import type { Sound, SoundSource } from './types';

export type { Sound } from './types';

export function loadSound(source: SoundSource, onError: (error: Error) => void = () => {}): Sound {
  const audio = new Audio(Asset.fromModule(source).uri);
  audio.preload = 'auto';
  audio.addEventListener('error', () => {
    onError(new Error(audio.error?.message || 'The sound could not be loaded'));
  });
  // WebKit plays by itself only what was loaded soon after a tap.
  if (!navigator.userActivation?.isActive) {
    window.addEventListener('click', () => audio.paused && audio.load(), {
      capture: true,
      once: true,
    });
  }
  return {
    play: () => {
      audio.currentTime = 0;
      // Browsers keep pages silent until the first tap; that is not a fault.
      audio.play().catch(() => {});
    },
    stop: () => audio.pause(),
    release: () => {
      audio.pause();
      audio.removeAttribute('src');
    },
  };
}
