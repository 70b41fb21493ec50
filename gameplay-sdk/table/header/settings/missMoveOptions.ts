/*
 * Builds the choices for the number of missed moves and finds the one to show as selected.
 */
import { MISS_MOVE_COUNT } from '../../../foundation/constants/gameTypes';

export interface MissMoveOption {
  key: string;
  text: string;
  value: string;
}

/**
 * The setting's name is part of the key, so equal values of two settings still get different keys.
 */
export const getMissMoveOption = (
  settingKey: string,
  value: string,
  text: string,
): MissMoveOption => ({ key: `${settingKey}-${value}`, text, value });

/**
 * Texts are matched to values by position; a missing or empty text falls back to the value itself.
 */
export const getMissMoveOptions = (
  settingKey: string,
  values: readonly string[],
  texts: readonly string[],
): MissMoveOption[] =>
  values.map((value, i) => getMissMoveOption(settingKey, value, texts[i] || value));

/** Three missed moves are the default. */
export const getSelectedMissMoveOption = (
  options: readonly MissMoveOption[],
  storedValue: string,
): MissMoveOption | undefined =>
  options.find(({ value }) => value === storedValue) ??
  options.find(({ value }) => value === MISS_MOVE_COUNT.three);
