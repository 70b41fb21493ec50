/*
 * Turns the bare facts of an earned reward into the full description that tiles, sheet and reports
 * share. A caller resolves one of the two sets of text keys, hands the texts and the player's
 * balances to createDetails, and gets back one builder for each kind of benefit. The builders keep
 * no state and only read their arguments, so calling them again with newer balances or records
 * gives up-to-date details.
 */
import type { ImageSourcePropType } from 'react-native';
import type { RewardType } from '@/constants/rewards';
import type { UserSummary } from '@/core/records/user';
import { appImages, LobbyImages } from '@/ui/images/appImages';
import { roundFee } from '@/utils/money';
import { modifyToFormat } from '@/utils/time';
import { bonusLeftOf } from '@/wallet/balances';

const success = (name: string) => `AddCash.PaymentSuccess.${name}`;

/**
 * Texts that are the same for both kinds of players.
 */
const commonTextKeys = {
  balance: success('UpdatedBalance'),
  expiry: 'TicketCard.ExpiryOn',
  transaction: success('TxnId'),
  ticket: success('TicketSubText'),
  ticketHeader: success('TicketsDetailHeader'),
  ticketUse: success('HowTicketsWorks'),
  ticketMore: success('TicketsDesc'),
  dailyRewards: 'AddCash.PackSelection.DailyRewards',
};

/**
 * Both sets must have the same keys, since createDetails is typed by the first one and reads
 * either. A text added to one has to be added to the other.
 */
export const benefitTextKeys = {
  bonus: {
    ...commonTextKeys,
    bonus: success('Bonus'),
    bonusHeader: success('BonusDetailHeader'),
    bonusValue: success('BonusSubText'),
    bonusUse: success('HowBonusWorks'),
    bonusMore: success('BonusDesc'),
    cash: 'AddCash.PackSelection.ExtraCashText',
    cashHeader: success('EcDetailHeader'),
    cashValue: success('EcSubText'),
    cashUse: success('HowECWorks'),
    cashMore: success('ExtraCashDesc'),
  },
  ruvaRozo: {
    ...commonTextKeys,
    bonus: success('RuvaRozo'),
    bonusHeader: success('RuvaRozoDetailHeader'),
    bonusValue: success('RuvaRozoSubText'),
    bonusUse: success('HowRuvaRozoWorks'),
    bonusMore: success('RuvaRozoDesc'),
    cash: 'AddCash.PackSelection.RaraZaraText',
    cashHeader: success('FcDetailHeader'),
    cashValue: success('FcSubText'),
    cashUse: success('HowFCWorks'),
    cashMore: success('RaraZaraDesc'),
  },
};

/**
 * The right half is optional, and is drawn only if it has a header.
 */
interface DetailsRow {
  leftHeader: string;
  leftValue?: string;
  rightHeader?: string;
  rightValue?: string;
}

/** One benefit of a deposit, at length. */
export interface BenefitDetailsItem {
  type: keyof typeof RewardType;
  modalHeader: string;
  icon?: ImageSourcePropType;
  /** Rupees, or what a ticket is called. */
  amount: number | string;
  /** What reports say of it. Without it there are none. */
  reportedAs?: number | string;
  value?: string;
  data: readonly DetailsRow[];
}

export interface EarnedTicket {
  numOfTickets?: number;
  code?: string;
  expiryDate?: string;
  /** Earned by the way of paying, not with the pack. */
  isByMode?: boolean;
}

/**
 * Both fields are optional because the record of a bonus can arrive later than the bonus is shown.
 */
interface EarnedBonus {
  id?: number | string;
  expiry?: string;
}

/**
 * A missing or empty moment gives undefined instead of being formatted, so no made-up date
 * appears.
 */
const dateOf = (moment?: string) => (moment ? modifyToFormat(moment) : undefined);

/** Says what each kind of benefit is, to a player with these balances. A fact that is not known yet stays empty. */
export const createDetails = (
  texts: Record<keyof (typeof benefitTextKeys)['bonus'], string>,
  isTestUser: boolean,
  { realChips, bonus, tickets }: UserSummary,
) => ({
  // The balance shown is the player's added cash as a whole, not the sum earned by this deposit,
  // which is in amount.
  cash: (amount: number): BenefitDetailsItem => ({
    type: 'CASHBACK',
    modalHeader: texts.cashHeader,
    icon: isTestUser ? LobbyImages.raraZara : LobbyImages.coins,
    amount,
    reportedAs: amount,
    value: texts.cashValue,
    data: [
      { leftHeader: texts.balance, leftValue: roundFee(realChips.added) },
      { leftHeader: texts.cashUse, leftValue: texts.cashMore },
    ],
  }),

  // Without a record the expiry and transaction rows keep their headers and have empty values. The
  // id is checked against undefined before it becomes a string, as String would otherwise show the
  // word "undefined"; an id of 0 is still shown.
  bonus: (amount: number, { id, expiry }: EarnedBonus = {}): BenefitDetailsItem => ({
    type: 'BONUS',
    modalHeader: texts.bonusHeader,
    icon: isTestUser ? LobbyImages.ruvaRozo : LobbyImages.bonus,
    amount,
    reportedAs: amount,
    value: texts.bonusValue,
    data: [
      { leftHeader: texts.balance, leftValue: roundFee(bonusLeftOf({ bonus })) },
      {
        leftHeader: texts.expiry,
        leftValue: dateOf(expiry),
        rightHeader: texts.transaction,
        rightValue: id === undefined ? undefined : String(id),
      },
      { leftHeader: texts.bonusUse, leftValue: texts.bonusMore },
    ],
  }),

  // The count is named only above one: 3 tickets with the code GOLD read "3 GOLD", a single one
  // just "GOLD". A ticket earned by the way of paying has no balance row and no reportedAs, which
  // keeps its tile from being reported when pressed.
  ticket: ({
    numOfTickets = 1,
    code = '',
    expiryDate,
    isByMode,
  }: EarnedTicket): BenefitDetailsItem => ({
    type: 'TICKETS',
    modalHeader: texts.ticketHeader,
    icon: appImages.tournamentTicketIconWithShine,
    amount: numOfTickets > 1 ? `${numOfTickets} ${code}` : code,
    reportedAs: isByMode ? undefined : code,
    value: texts.ticket,
    data: [
      ...(isByMode ? [] : [{ leftHeader: texts.balance, leftValue: String(tickets.active) }]),
      { leftHeader: texts.expiry, leftValue: dateOf(expiryDate) },
      { leftHeader: texts.ticketUse, leftValue: texts.ticketMore },
    ],
  }),
});
