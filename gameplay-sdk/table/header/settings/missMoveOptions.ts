import { MISS_MOVE_COUNT } from '../../../foundation/constants/gameTypes';

export interface MissMoveOption {
  key: string;
  text: string;
  value: string;
  disabled: boolean;
}

export const getMissMoveOption = (
  settingKey: string,
  value: string,
  text: string,
  disabled = false,
): MissMoveOption => ({ key: `${settingKey}-${value}`, text, value, disabled });

export const getMissMoveOptions = (
  settingKey: string,
  values?: readonly string[],
  texts: readonly string[] = [],
  disabled: readonly boolean[] = [],
): MissMoveOption[] | undefined =>
  values?.map((value, i) => getMissMoveOption(settingKey, value, texts[i] || value, disabled[i]));

/** Three missed moves are the default. */
export const getSelectedMissMoveOption = (
  options: readonly MissMoveOption[],
  storedValue?: string,
): MissMoveOption | undefined =>
  options.find(({ value }) => value === storedValue) ??
  options.find(({ value }) => value === MISS_MOVE_COUNT.three);
