import type { TableStateData } from '../../engine/records/tableState';
import { ConfigController } from '../../foundation/config/ConfigController';
import { CHIPS, DUVERAREDU } from '../../foundation/constants/display';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../foundation/locale/symbols';
import type { Outcome } from './outcome';

type Common = Pick<TableStateData['common'], 'isPracticeGame'>;

const { rupee } = UNICODE_SYMBOLS;

/** An amount in what the table is played for. */
function inCurrency({ isPracticeGame }: Common, amount: string): string {
  if (isPracticeGame) return `${amount} ${CHIPS}`;
  return ConfigController.isCashApp() ? rupee + amount : `${amount} ${DUVERAREDU}`;
}

/** "You Won ₹500 + " when the ticket follows. */
const youWon = (amount: string, ticket: string) =>
  sdkLocale.get('Gameplay.ScoreWindow.YouWon') + amount + (amount && ticket ? ' + ' : '');

export const wonText = (common: Common, { amount, ticket }: Outcome): string =>
  youWon(amount && inCurrency(common, amount), ticket);

/** For who is out of a tournament: the prize that they still got, if any. */
export const tournamentText = ({ amount, ticket }: Outcome): string =>
  amount || ticket
    ? youWon(amount && rupee + amount, ticket)
    : sdkLocale.get('Gameplay.ScoreWindow.PlayAnotherTournament');

export const lostText = (hasOnlyHimselfToBlame: boolean): string =>
  hasOnlyHimselfToBlame ? GamePlayMessages.Oops : GamePlayMessages.NiceTry;
