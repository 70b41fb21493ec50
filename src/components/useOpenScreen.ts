import { CommonActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { OpenScreen } from '@/constants/routes';

/**
 * Goes from one screen to another, back to it if it is already open: no screen lies twice on the
 * stack. What lies on no screen calls `openScreen`.
 */
export function useOpenScreen(): OpenScreen {
  const navigation = useNavigation();
  return useCallback(
    (name, parameters?: object) =>
      navigation.dispatch(CommonActions.navigate(name, parameters, { pop: true })),
    [navigation],
  );
}
