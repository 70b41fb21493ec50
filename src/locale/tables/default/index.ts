import type { LocaleTable } from '../../types';
import { signedInTexts } from './signedIn';
import { signedOutTexts } from './signedOut';

export const defaultTable: LocaleTable = { ...signedOutTexts, ...signedInTexts };
