import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HASTY_TAPS_MS } from '@/foundation/hastyTaps';
import { keepsKeyboard } from '@/platform/textFields';
import { store } from '@/store';

/** Whoever comes back knows the screen, and may be on the way further back. */
const KNOWN_SCREEN_MS = 300;

/** The lobby that the app opens with has no tap before it; after a login it has. */
function hasJustLoggedIn(): boolean {
  const { justLoggedIn, justRegistered } = store.getState().managedSessionReducer;
  return justLoggedIn || justRegistered;
}

/** Keeps the second tap of a double tap, meant for the screen before, from the one that has just come. */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  const [isOpen, setIsOpen] = useState(() => !navigation.canGoBack() && !hasJustLoggedIn());
  const isNew = useRef(true);
  useEffect(() => {
    if (!isFocused) return setIsOpen(false);
    const timer = setTimeout(
      () => setIsOpen(true),
      isNew.current ? HASTY_TAPS_MS : KNOWN_SCREEN_MS,
    );
    isNew.current = false;
    return () => clearTimeout(timer);
  }, [isFocused]);
  return (
    <>
      {children}
      {isOpen ? null : <View {...keepsKeyboard} style={StyleSheet.absoluteFill} />}
    </>
  );
}
