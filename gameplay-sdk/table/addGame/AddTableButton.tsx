import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { TouchDown } from '../../foundation/components/TouchDown';
import { CONTROLS_HEIGHT } from '../../foundation/constants/layout';
import { readable } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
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
        <Image source={GamePlayImages.AddTableButton} resizeMode="contain" style={styles.picture} />
        <Text numberOfLines={1} style={styles.label}>
          {sdkLocale.get('Gameplay.Text.AddGame')}
        </Text>
      </TouchDown>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', marginHorizontal: 0.04 * CONTROLS_HEIGHT },
  pressed: { opacity: 0.5 },
  picture: { width: 0.6 * CONTROLS_HEIGHT, height: 0.6 * CONTROLS_HEIGHT },
  label: { color: '#ffffff', fontSize: readable(0.15 * CONTROLS_HEIGHT) },
});
