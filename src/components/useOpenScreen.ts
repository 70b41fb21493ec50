import { CommonActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { RouteName } from '@/constants/routes';

/** Goes to a screen, back to it if it is already open: no screen lies twice on the stack. */
export function useOpenScreen(): (route: RouteName, params?: object) => void {
  const navigation = useNavigation();
  return useCallback(
    (name, params) => navigation.dispatch(CommonActions.navigate(name, params, { pop: true })),
    [navigation],
  );
}
