/*
 * Compares the window's height and width, and shows a full-screen request to turn the phone once
 * it has stayed upright for the whole waiting time. The window size drives an effect, the effect
 * drives a timer, and the timer sets the flag that lets the modal appear. Leaving is offered by
 * the button and by the modal's back action, both through the same callback; the table selector
 * stays within reach meanwhile.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { ModalWindow } from '@/platform/modalWindow';
import { useWindowSize } from '@/platform/screen';
import { ButtonPrimary } from '../../foundation/components/Button';
import { Text } from '../../foundation/components/Text';
import { APP_BG_GRADIENT_COLORS, SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { useCurrentTable, useCurrentTableId } from '../../store/hooks';
import { JoinedTableSelector } from '../switcher/JoinedTableSelector';

/** Phones that turn their screen by themselves have done so by then. */
const PATIENCE_MS = 1000;

/** Asks the player to turn a phone that stays upright, while the table's clock runs in sight. */
export function TurnPhone({ onLeave }: { onLeave: () => void }) {
  const { width, height } = useWindowSize();
  const isUpright = height > width;
  const [isAsked, setIsAsked] = useState(false);
  useEffect(() => {
    // Turning the phone on its side takes the request away without any wait. If that happens after
    // 400 ms, the cleanup has already cleared the timer and the request never shows; turning it
    // upright again starts a full 1000 ms anew.
    if (!isUpright) return setIsAsked(false);
    const timer = setTimeout(() => setIsAsked(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isUpright]);

  // These hooks stand before the early return because React needs the same hooks in the same order
  // on each render.
  const tableId = useCurrentTableId();
  const tableType = useCurrentTable((table) => table.common.tableType);
  if (!isAsked) return null;
  return (
    // Sheets and dialogs are drawn for a phone on its side: they would lie over it, cut off.
    <ModalWindow onBack={onLeave}>
      <View style={styles.screen}>
        <Animated.View style={[styles.phone, TURNING]} />
        <Text accessibilityRole="header" style={styles.text}>
          {sdkLocale.get('Gameplay.Text.TurnYourPhone')}
        </Text>
        <JoinedTableSelector tableId={tableId} tableType={tableType} height={SIZES.s_46} />
        <ButtonPrimary
          size="xlg"
          title={sdkLocale.get('Global.Text.GoToLobby')}
          onPress={onLeave}
        />
      </View>
    </ModalWindow>
  );
}

/**
 * Of each 2000 ms round, the first 40%, 800 ms, turns the drawn phone a quarter to the left. The
 * remaining 1200 ms hold it there, since the last two keyframes are equal, and then it jumps back
 * upright.
 */
const TURNING: CSSAnimationProperties = {
  animationName: {
    '0%': { transform: [{ rotate: '0deg' }] },
    '40%': { transform: [{ rotate: '-90deg' }] },
    '100%': { transform: [{ rotate: '-90deg' }] },
  },
  animationDuration: 2000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
};

/**
 * The phone is nothing but an empty view with a border: the thicker top and bottom edges make it
 * look like a device, and let the eye follow the turn.
 */
const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_24,
    backgroundColor: APP_BG_GRADIENT_COLORS[0],
  },
  phone: {
    width: SIZES.s_58,
    height: SIZES.s_104,
    borderWidth: SIZES.s_4,
    borderTopWidth: SIZES.s_10,
    borderBottomWidth: SIZES.s_10,
    borderColor: '#E8D3AF',
    borderRadius: SIZES.s_10,
  },
  text: { color: '#E8D3AF', fontSize: SIZES.s_22 },
});
