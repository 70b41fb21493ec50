import LottieView from 'lottie-react-native';
import { useImperativeHandle, useRef } from 'react';
import type { AnimationProps } from './types';

type LottieSource = React.ComponentProps<typeof LottieView>['source'];

export function Animation({
  source,
  loop = false,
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
  return (
    <LottieView
      {...rest}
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
