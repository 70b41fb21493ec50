import * as en from './en';
import type { Explanations } from './types';

export type { RewardKind } from './types';

type ByLanguage = { en: Explanations } & Readonly<Record<string, Explanations>>;

/** By flavour and language. A language without explanations of its own shows the English ones. */
export const HOW_IT_WORKS_CONTENT: Readonly<Record<'cash' | 'practice', ByLanguage>> = {
  cash: { en: en.cash },
  practice: { en: en.practice },
};
