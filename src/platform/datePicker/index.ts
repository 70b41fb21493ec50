import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateQuestion } from './types';

/** Null when the player chooses none. */
export const pickDate = ({ value, latest, spinner }: DateQuestion): Promise<Date | null> =>
  new Promise((resolve) => {
    DateTimePickerAndroid.open({
      mode: 'date',
      display: spinner ? 'spinner' : 'default',
      value,
      maximumDate: latest,
      onChange: ({ type }, date) => resolve(type === 'set' && date ? date : null),
    });
  });
