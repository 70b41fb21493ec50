import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateQuestion } from './types';

/** Null when the player chooses none. */
export const pickDate = ({ value, latest, spinner }: DateQuestion): Promise<Date | null> =>
  new Promise((resolve, reject) => {
    DateTimePickerAndroid.open({
      mode: 'date',
      display: spinner ? 'spinner' : 'default',
      value,
      maximumDate: latest,
      onValueChange: (_event, date) => resolve(date),
      onDismiss: () => resolve(null),
      onError: reject,
    });
  });
