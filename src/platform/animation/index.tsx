import LottieView from 'lottie-react-native';
import { useEffect, useImperativeHandle, useRef } from 'react';
import type { AnimationProps } from './types';

type LottieSource = React.ComponentProps<typeof LottieView>['source'];

/** A phone brings its player along. */
export const prepareAnimations = async (): Promise<void> => {};

export function Animation({
  source,
  loop = false,
  autoPlay = false,
  progress = 0,
  onFinish,
  resizeMode = 'contain',
  ref,
  ...rest
}: AnimationProps) {
  const player = useRef<LottieView>(null);
  useImperativeHandle(ref, () => ({
    play: () => player.current?.play(),
    pause: () => player.current?.pause(),
    reset: () => player.current?.reset(),
  }));
  const startsLater = autoPlay && progress > 0;
  useEffect(() => {
    if (!startsLater) return;
    // The player itself always begins at the first frame.
    const { ip: first, op: end } = source as { ip: number; op: number };
    player.current?.play(first + progress * (end - first), end);
  }, [startsLater, progress, source]);
  return (
    <LottieView
      {...rest}
      autoPlay={autoPlay && !startsLater}
      progress={progress}
      ref={player}
      source={source as LottieSource}
      loop={loop}
      resizeMode={resizeMode}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) onFinish?.();
      }}
      onAnimationFailure={onFinish}
    />
  );
}
