import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationProps } from './types';

const fits = { contain: 'xMidYMid meet', cover: 'xMidYMid slice' } as const;

// The light build runs no code from inside an animation.
const loadPlayer = async () => (await import('lottie-web/build/player/lottie_light')).default;

/** For an animation that takes the place of a picture: until its player is there, the place is empty. */
export async function prepareAnimations(): Promise<void> {
  await loadPlayer();
}

export function Animation({
  source,
  loop = false,
  autoPlay = false,
  progress = 0,
  speed = 1,
  resizeMode = 'contain',
  onFinish,
  style,
  testID,
  ref,
}: AnimationProps) {
  const place = useRef<View>(null);
  const player = useRef<AnimationItem | null>(null);
  // The player arrives later than the first calls to the controls.
  const asked = useRef(autoPlay);
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    let gone = false;
    asked.current = autoPlay;
    const load = async () => {
      const lottie = await loadPlayer();
      if (gone) return;
      const animation = lottie.loadAnimation({
        container: place.current as unknown as Element,
        renderer: 'svg',
        loop,
        autoplay: asked.current,
        // The player writes into the document that it is given.
        animationData: structuredClone(source),
        rendererSettings: { preserveAspectRatio: fits[resizeMode] },
      });
      player.current = animation;
      animation.setSpeed(speed);
      animation.addEventListener('complete', () => finish());
      const start = progress * (animation.totalFrames - 1);
      if (!asked.current) animation.goToAndStop(start, true);
      else if (start > 0) animation.goToAndPlay(start, true);
    };
    load().catch(() => {
      if (!gone) finish();
    });
    return () => {
      gone = true;
      player.current?.destroy();
      player.current = null;
    };
  }, [source, loop, autoPlay, progress, speed, resizeMode]);

  useImperativeHandle(ref, () => ({
    play: () => {
      asked.current = true;
      player.current?.goToAndPlay(0, true);
    },
    pause: () => {
      asked.current = false;
      player.current?.pause();
    },
    reset: () => {
      asked.current = false;
      player.current?.goToAndStop(0, true);
    },
  }));

  return <View aria-hidden ref={place} style={style} testID={testID} />;
}
