import { setVisibilityAsync } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';

export function enterFullScreen(): void {
  StatusBar.setHidden(true);
  // The library's newer call does nothing for a bar that the system has brought back.
  setVisibilityAsync('hidden').catch(() => {});
}
