import type { LocaleTable } from '../../types';

export const defaultTable: LocaleTable = {};
