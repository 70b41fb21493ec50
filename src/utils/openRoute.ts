import type { OpenScreen } from '@/constants/routes';
import { appEventEmitter } from '@/core/appEventEmitter';

/** Goes to a screen from a game table, or from code that is no screen; others have `useOpenScreen`. */
export const openRoute: OpenScreen = (route, params?: object) =>
  appEventEmitter.emit('appNavigation', { route, params });
