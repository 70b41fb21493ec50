import type { OpenScreen } from '@/constants/routes';
import { appEventEmitter } from '@/core/appEventEmitter';

/** Goes to a screen from anywhere, from a game table as well. */
export const openRoute: OpenScreen = (route, params?: object) =>
  appEventEmitter.emit('appNavigation', { route, params });
