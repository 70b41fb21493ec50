import { useRoute } from '@react-navigation/native';
import type { ScreenParameters } from '@/constants/routes';

const none = {};

/** With what the screen was opened: `useScreenParameters<typeof ROUTES.KYC>()`. */
export const useScreenParameters = <Name extends keyof ScreenParameters>() =>
  (useRoute().params ?? none) as ScreenParameters[Name];
