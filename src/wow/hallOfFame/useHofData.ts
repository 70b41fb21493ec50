import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { TOAST_DURATIONS } from '@/constants/timing';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { isEmptyObject } from '@/utils/empty';
import { getHofData } from '../wowApi';

/**
 * The last event's winners. Whoever cannot be shown any is told so and sent back; in a tab of the
 * lobby, where there is no way back, they can ask again.
 */
export function useHofData() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const held = useAppSelector((state) => state.hofDataReducer.hofData);
  const hofData = held && !isEmptyObject(held) ? held : undefined;
  const [isAsking, setIsAsking] = useState(true);
  const ask = useCallback(async () => {
    setIsAsking(true);
    await dispatch(getHofData()).catch(noop);
    setIsAsking(false);
  }, [dispatch]);
  // What the app has held since it began may be about the event before.
  useEffect(() => void ask(), [ask]);

  const isMissing = !hofData && !isAsking;
  useEffect(() => {
    if (!isMissing) return;
    ToastMessage({
      message: ResourceController.get('Global.Text.GenericError'),
      duration: TOAST_DURATIONS.LONG,
    });
    if (navigation.canGoBack()) navigation.goBack();
  }, [isMissing, navigation]);
  return { hofData, isMissing, ask };
}
