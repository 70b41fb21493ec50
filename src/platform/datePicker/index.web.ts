import { askOnPage, buttonRow, dialogButton } from '../browser/dialog';
import { element } from '../browser/element';
import type { DateQuestion } from './types';

const twoDigits = (part: number) => String(part).padStart(2, '0');
const toDay = (date: Date) =>
  `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

/** Null when the player chooses none. */
export function pickDate({ value, latest }: DateQuestion): Promise<Date | null> {
  const input = element('input', { type: 'date', className: 'vq-input', value: toDay(value) });
  if (latest) input.max = toDay(latest);
  return askOnPage<Date | null>({
    title: 'Choose a date',
    dismissal: null,
    content: (answer) => [
      input,
      buttonRow(
        dialogButton('Cancel', () => answer(null)),
        dialogButton(
          'OK',
          () => {
            if (input.value && input.reportValidity()) answer(new Date(`${input.value}T00:00`));
          },
          true,
        ),
      ),
    ],
  });
}
