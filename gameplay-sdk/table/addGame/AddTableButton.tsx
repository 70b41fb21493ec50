import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Animation } from '@/platform/animation';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { TouchDown } from '../../foundation/components/TouchDown';
import { ConfigController } from '../../foundation/config/ConfigController';
import { CONTROLS_HEIGHT } from '../../foundation/constants/layout';
import { readable } from '../../foundation/constants/style';
import { GUIElementsController } from '../../foundation/GUIElementsController';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { useSdkSelector } from '../../store/hooks';
import { measureOnScreen } from '../components/measureOnScreen';
import { setAddTableButtonLayout } from './addTable';

/** Opens the lobby that fits beside a running game. Nudges find the button by its measured place. */
export function AddTableButton({ onPress }: { onPress: () => void }) {
  const button = useRef<View>(null);
  const measure = () =>
    measureOnScreen(button.current, ({ pageX, pageY, width, height }) =>
      setAddTableButtonLayout({ x: pageX, y: pageY, width, height }),
    );
  return (
    <View ref={button} collapsable={false} onLayout={measure}>
      <TouchDown
        onPress={onPress}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Face />
        <Text numberOfLines={1} style={styles.label}>
          {sdkLocale.get('Gameplay.Text.AddGame')}
        </Text>
      </TouchDown>
    </View>
  );
}

/** Where the device is up to it, the picture moves once to draw attention to itself. */
function Face() {
  const [animation] = useState(() => ConfigController.getLottieAnimations()?.addTableBtnAnimation);
  const isCalling = useSdkSelector((state) => state.addTableButtonAnimReducer.showAddTableBtnAnim);
  if (!animation || !GUIElementsController.canShowLottie()) {
    return (
      <Image source={GamePlayImages.AddTableButton} resizeMode="contain" style={styles.picture} />
    );
  }
  return (
    <Animation
      key={`${isCalling}`}
      source={animation}
      autoPlay={isCalling}
      progress={isCalling ? 0 : 1}
      style={styles.animation}
    />
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', marginHorizontal: 0.04 * CONTROLS_HEIGHT },
  pressed: { opacity: 0.5 },
  picture: { width: 0.6 * CONTROLS_HEIGHT, height: 0.6 * CONTROLS_HEIGHT },
  animation: { width: 0.65 * CONTROLS_HEIGHT, height: 0.65 * CONTROLS_HEIGHT },
  label: { color: '#ffffff', fontSize: readable(0.15 * CONTROLS_HEIGHT) },
});
