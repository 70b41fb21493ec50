import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';

export function enterFullScreen(): void {
  StatusBar.setHidden(true);
  NavigationBar.setHidden(true);
}
