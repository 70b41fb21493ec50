import { StyleSheet, View } from 'react-native';
import {
  LOBBY_LOTTIE_ALIGNMENT_TYPE,
  LOBBY_LOTTIE_ALIGNMENT_VALUE,
  LOBBY_LOTTIE_DEFAULT_BACKGROUND_COLOR,
} from '@/constants/banners';
import { Animation } from '@/platform/animation';
import { SIZES } from '@/ui/theme';
import { useSlotAnimation } from './useSlotAnimation';

const { top, bottom } = LOBBY_LOTTIE_ALIGNMENT_TYPE;
const alignments: Readonly<Record<string, object>> = {
  [top]: { position: 'absolute', top: LOBBY_LOTTIE_ALIGNMENT_VALUE.top },
  [bottom]: { position: 'absolute', bottom: LOBBY_LOTTIE_ALIGNMENT_VALUE.bottom },
};

/** A greeting that plays once over the lobby. Taps go through it. */
export function LobbyAnimation() {
  const { animation, feature, mayPlay, isEligible, onFinish } = useSlotAnimation('lobby');
  if (!animation || !feature || !mayPlay || !isEligible) return null;
  const { alignment = '', backgroundColor = LOBBY_LOTTIE_DEFAULT_BACKGROUND_COLOR } = feature;
  return (
    <View pointerEvents="none" style={[styles.layer, { backgroundColor }]}>
      <Animation
        source={animation}
        autoPlay
        onFinish={onFinish}
        style={[styles.animation, alignments[alignment]]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, bottom: SIZES.s_60 },
  animation: { width: '100%', aspectRatio: 1 },
});
