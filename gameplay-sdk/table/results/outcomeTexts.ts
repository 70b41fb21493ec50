import type { TableStateData } from '../../engine/records/tableState';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { inCurrency } from '../inCurrency';
import type { Outcome } from './outcome';

type Common = Pick<TableStateData['common'], 'isPracticeGame'>;

/** "You Won ₹500 + " when the ticket follows. */
const youWon = (amount: string, ticket: string) =>
  sdkLocale.get('Gameplay.ScoreWindow.YouWon') + amount + (amount && ticket ? ' + ' : '');

export const wonText = ({ isPracticeGame }: Common, { amount, ticket }: Outcome): string =>
  youWon(amount && inCurrency(amount, isPracticeGame), ticket);

/** For who is out of a tournament: the prize that they still got, if any. */
export const tournamentText = ({ amount, ticket }: Outcome): string =>
  amount || ticket
    ? youWon(amount && inCurrency(amount), ticket)
    : sdkLocale.get('Gameplay.ScoreWindow.PlayAnotherTournament');

export const lostText = (hasOnlyHimselfToBlame: boolean): string =>
  hasOnlyHimselfToBlame ? GamePlayMessages.Oops : GamePlayMessages.NiceTry;
