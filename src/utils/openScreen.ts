import type { OpenScreen } from '@/constants/routes';
import { appEventEmitter } from '@/core/appEventEmitter';

/**
 * Goes to a screen from anywhere, also from a game table, which it leaves. What lies on a screen has
 * the shorter way of `useOpenScreen`.
 */
export const openScreen: OpenScreen = (route, params?: object) =>
  appEventEmitter.emit('appNavigation', { route, params });
