import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { TOAST_DURATIONS } from '@/constants/timing';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { isEmptyObject } from '@/utils/empty';
import { getHofData } from '../wowApi';
import type { HofData } from '../wowRecords';

/** The last event's winners. Whoever cannot be shown any is told so and sent back. */
export function useHofData(): HofData | undefined {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { hofData, hofDataError } = useAppSelector((state) => state.hofDataReducer);
  // What the app has held since it began may be about the event before.
  useEffect(() => {
    dispatch(getHofData()).catch(noop);
  }, [dispatch]);
  const isEmpty = isEmptyObject(hofData);
  const hasFailed = isEmpty && !!hofDataError;
  useEffect(() => {
    if (!hasFailed) return;
    ToastMessage({
      message: ResourceController.get('Global.Text.GenericError'),
      duration: TOAST_DURATIONS.LONG,
    });
    if (navigation.canGoBack()) navigation.goBack();
  }, [hasFailed, navigation]);
  return isEmpty || !hofData ? undefined : hofData;
}
