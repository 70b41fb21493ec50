import {
  getImageAndMessageFromFooterMessage,
  type Refusal,
  TARQUEL_ERROR_CODES,
  TOURNAMENT_JOIN_ERROR_CODES,
  type TournamentRecord,
} from '@gameplay-sdk';
import { addRupees } from '@money';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { BALANCE_TYPE } from '@/constants/lobby';
import { LOCATION_PERMISSION_POP_UP_TYPE, LOCATION_POP_SCREEN_NAME } from '@/constants/location';
import { INSUFFICIENT_BALANCE_MODAL_SOURCE } from '@/constants/tooltips';
import { getUserSummary } from '@/core/api/userApi';
import { appEventEmitter } from '@/core/appEventEmitter';
import {
  setAddCashModalVisibility,
  setInsufficientBalanceVisibility,
} from '@/deposit/promptActions';
import { lookUp } from '@/foundation/lookUp';
import { setVerifyKYCModalVisibility } from '@/kyc/promptActions';
import ResourceController, { formatText } from '@/locale';
import { openLocationPopUp } from '@/location/explainVerdict';
import { store } from '@/store';
import { getUserSummaryFromState } from '@/store/selectors';
import { noop } from '@/utils/callbacks';
import { roundFee } from '@/utils/money';
import { explainRefusal } from '../../joining/explainRefusal';

const text = (name: string, ...values: unknown[]) =>
  formatText(ResourceController.get(`Tournament.Text.${name}`), ...values);

function askForEntry(
  message: string,
  balanceType: string,
  entryFee: number,
  missing?: number,
): void {
  const { TournamentCTA } = INSUFFICIENT_BALANCE_MODAL_SOURCE;
  void store.dispatch(
    setInsufficientBalanceVisibility(true, message, balanceType, entryFee, TournamentCTA, missing),
  );
}

/** The balance on screen may be old: another device has spent it, or a game has paid. */
async function tellTooLittleMoney(
  { message = '' }: Refusal,
  { entryFee }: TournamentRecord,
): Promise<void> {
  await store.dispatch(getUserSummary());
  const { effectiveBalance } = getUserSummaryFromState().userSummary;
  const missing = addRupees(entryFee, -effectiveBalance);
  // Not all money may pay for a tournament; then only the server knows how much there is.
  const shortfall =
    missing > 0 ? text('InsufficientBalance', `₹${entryFee}`, `₹${roundFee(missing)}`) : message;
  askForEntry(shortfall, BALANCE_TYPE.cash, entryFee, missing);
}

function tellNoTicket(_refusal: Refusal, tournament: TournamentRecord): void {
  const { entryFee, entryFeeString, metadata } = tournament;
  const { message } = getImageAndMessageFromFooterMessage(metadata?.footerMessage);
  const noTicket = text('TicketNotAvailableToJoin', entryFeeString);
  askForEntry(`${noTicket} ${message ?? ''}`, BALANCE_TYPE.ticket, entryFee);
}

const askForKyc = () =>
  void store.dispatch(
    setVerifyKYCModalVisibility(
      true,
      ResourceController.get('Global.Text.VerifyKYCToPlayGame'),
      KYC_PAGE_SOURCE.tournaments,
    ),
  );

const { unableToGetLocation, bannedStateLocation } = LOCATION_PERMISSION_POP_UP_TYPE;
const screenName = LOCATION_POP_SCREEN_NAME.tournament;

/** What a tournament has of its own to say, by the refusal's code or name. */
const reactions: Readonly<
  Record<string | number, (refusal: Refusal, tournament: TournamentRecord) => unknown>
> = {
  [TOURNAMENT_JOIN_ERROR_CODES.insufficientBalanceToJoin]: tellTooLittleMoney,
  [TOURNAMENT_JOIN_ERROR_CODES.ticketNotAvailableToJoin]: tellNoTicket,
  [TOURNAMENT_JOIN_ERROR_CODES.entryRestrictedDueToExclFreeTrn]: () =>
    void store.dispatch(setAddCashModalVisibility(true)),
  [TARQUEL_ERROR_CODES.userBlockedDueToKYC]: askForKyc,
  // They have just closed the question themselves.
  USER_DECLINE_LOCATION_PERMISSION: noop,
  UNABLE_TO_GET_LOCATION: () => void openLocationPopUp({ type: unableToGetLocation, screenName }),
  BANNED_LOCATION: ({ state }) =>
    void openLocationPopUp({ type: bannedStateLocation, screenName, bannedState: state }),
};

/** Tells the player why they are not in a tournament, with a way on where there is one. */
export async function explainTournamentRefusal(
  refusal: Refusal,
  tournament: TournamentRecord,
): Promise<void> {
  const react = lookUp(reactions, refusal.code) ?? lookUp(reactions, refusal.name);
  if (!react) return explainRefusal(refusal);
  // The way on leads out of them.
  if (react !== noop) appEventEmitter.emit('closeTournamentCardDetails');
  await react(refusal, tournament);
}
