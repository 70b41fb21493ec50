import { ConfigController } from '../foundation/config/ConfigController';
import { CHIPS, DUVERAREDU } from '../foundation/constants/display';
import { UNICODE_SYMBOLS } from '../foundation/locale/symbols';

/** An amount in what a table is played for. The practice app knows no rupees. */
export function inCurrency(amount: string | number, isPracticeGame = false): string {
  if (isPracticeGame) return `${amount} ${CHIPS}`;
  return ConfigController.isCashApp()
    ? `${UNICODE_SYMBOLS.rupee}${amount}`
    : `${amount} ${DUVERAREDU}`;
}
