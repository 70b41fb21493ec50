/*
 * Covers the screen with an animation from the store while the parent sets isPlaying, and hands
 * onEnd to both the animation's finish and the window's back action. The store's config names the
 * url, and the first effect fetches the file whether or not isPlaying is set, so it can be ready
 * before a code counts. Nothing is drawn until the config entry is enabled and the file is there.
 */
import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { REFERRAL_SUCCESS_LOTTIE_DEFAULT_BACKGROUND_COLOR } from '@/constants/banners';
import { Logger } from '@/core/logger';
import { getReferralSuccessLottie } from '@/lobby/animations/lottieApi';
import { Animation } from '@/platform/animation';
import { ModalWindow } from '@/platform/modalWindow';
import { useAppDispatch, useAppSelector } from '@/store';
import { withStore } from '@/store/withStore';

interface ReferralCelebrationProps {
  isPlaying: boolean;
  onEnd: () => void;
}

/** Plays once over the whole screen when a referral code counts. */
export const ReferralCelebration = withStore(function ReferralCelebration({
  isPlaying,
  onEnd,
}: ReferralCelebrationProps) {
  // The last login entry wins; with a missing or empty list this is undefined, so nothing is
  // fetched or shown.
  const entry = useAppSelector((state) =>
    state.lottieAnimationConfigReducer.lottieAnimationConfig.featureConfig?.login?.at(-1),
  );
  const animation = useAppSelector((state) => state.referralSuccessReducer.referralSuccessLottie);
  const dispatch = useAppDispatch();
  // Once the store holds an animation the url turns undefined, which keeps the effect from
  // fetching it again.
  const url = animation ? undefined : entry?.url;
  useEffect(() => {
    if (url) {
      dispatch(getReferralSuccessLottie(url)).catch((error) => Logger.write('Lottie', error));
    }
  }, [url, dispatch]);

  const isShown = isPlaying && !!entry?.isEnabled && !!animation;
  // Tied to isShown and not to isPlaying, so the keyboard stays up if there is no animation to
  // show.
  useEffect(() => {
    if (isShown) Keyboard.dismiss();
  }, [isShown]);
  if (!isShown) return null;
  return (
    <ModalWindow onBack={onEnd}>
      <View
        style={[
          StyleSheet.absoluteFill,
          {
            backgroundColor:
              entry.backgroundColor ?? REFERRAL_SUCCESS_LOTTIE_DEFAULT_BACKGROUND_COLOR,
          },
        ]}
      >
        <Animation source={animation} autoPlay onFinish={onEnd} style={StyleSheet.absoluteFill} />
      </View>
    </ModalWindow>
  );
});
