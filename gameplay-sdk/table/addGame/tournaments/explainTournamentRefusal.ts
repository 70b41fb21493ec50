import { addRupees } from '@money';
import { BALANCE_TYPE } from '../../../foundation/constants/gameTypes';
import {
  TARQUEL_ERROR_CODES,
  TOURNAMENT_JOIN_ERROR_CODES,
} from '../../../foundation/constants/serverCodes';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../../foundation/locale/symbols';
import { type RefusalReply, readRefusal } from '../../../foundation/refusal';
import { getFormattedMessage, roundFee } from '../../../foundation/utils/formats';
import { getImageAndMessageFromFooterMessage } from '../../../lobby/tournaments';
import type { TournamentRecord } from '../../../store/records/tournaments';
import { getUserSummaryReducer } from '../../../store/selectors/lobby';
import { explainRefusal } from '../../modals/notices/explainRefusal';
import { setInsufficientBalance } from '../../modals/notices/notices';
import { refreshBalance } from '../../refresh';
import { hideAddTableModal } from '../addTable';

const textOf = (name: string, ...values: string[]) =>
  getFormattedMessage(sdkLocale.get(`Tournament.Text.${name}`), values);

const inRupees = (amount: string | number) => `${UNICODE_SYMBOLS.rupee}${amount}`;

/** The balance on screen may be old: another device has spent it, or a game has paid. */
async function tellTooLittleMoney({ entryFee }: TournamentRecord, message: string) {
  await refreshBalance();
  const { effectiveBalance } = getUserSummaryReducer().userSummary;
  const missing = addRupees(entryFee, -effectiveBalance);
  // Not all money may pay for a tournament; then only the server knows how much there is.
  const shortfall =
    missing > 0
      ? textOf('InsufficientBalance', inRupees(entryFee), inRupees(roundFee(missing)))
      : message;
  hideAddTableModal();
  setInsufficientBalance(true, shortfall, BALANCE_TYPE.cash, missing);
}

function tellNoTicket({ entryFeeString, metadata }: TournamentRecord) {
  const { message } = getImageAndMessageFromFooterMessage(metadata?.footerMessage);
  const noTicket = textOf('TicketNotAvailableToJoin', entryFeeString);
  hideAddTableModal();
  setInsufficientBalance(true, `${noTicket} ${message ?? ''}`, BALANCE_TYPE.ticket);
}

/** Tells the player why they are not in a tournament, with a way on where there is one. */
export async function explainTournamentRefusal(
  refusal: RefusalReply,
  tournament: TournamentRecord,
) {
  const { code, message = '' } = readRefusal(refusal);
  switch (Number(code)) {
    case TOURNAMENT_JOIN_ERROR_CODES.insufficientBalanceToJoin:
      return tellTooLittleMoney(tournament, message);
    case TOURNAMENT_JOIN_ERROR_CODES.ticketNotAvailableToJoin:
      return tellNoTicket(tournament);
    case TARQUEL_ERROR_CODES.userBlockedDueToKYC:
      hideAddTableModal();
  }
  explainRefusal(refusal, true);
}
