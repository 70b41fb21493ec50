import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { store } from '@/store';

/** Nobody has seen a new screen and answered it sooner. */
const DOUBLE_TAP_MS = 300;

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
  useEffect(() => {
    if (!isFocused) return setIsOpen(false);
    const timer = setTimeout(() => setIsOpen(true), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [isFocused]);
  return (
    <>
      {children}
      {isOpen ? null : <View style={StyleSheet.absoluteFill} />}
    </>
  );
}
