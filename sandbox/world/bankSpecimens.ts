/** Why a bank says no, with the reason as the app numbers it. */
export interface BankRefusal {
  code: string;
  message: string;
  reason: number;
}

interface BankAnswer {
  /** For those who read the list of specimens. */
  what: string;
  /** The bank takes its time. */
  isSlow?: boolean;
  refusal?: BankRefusal;
  /** In whose name it is, if not in the player's. */
  holder?: string;
}

const otherName = 'The name on this account differs from the name on your PAN';

export const strangersAccount: BankRefusal = { code: '6093', message: otherName, reason: 8 };
export const strangersUpiId: BankRefusal = { code: '4087', message: otherName, reason: 8 };
export const bannedBank: BankRefusal = {
  code: '6094',
  message: 'Accounts of this bank cannot be used',
  reason: 27,
};

/** No bank answers here: these numbers and ids say how one would. Every other account is good. */
export const payoutSpecimens: Record<string, BankAnswer> = {
  '500000000001': { what: 'Verified after a while', isSlow: true },
  '500000000002': {
    what: 'Refused after a while: another name',
    isSlow: true,
    refusal: strangersAccount,
    holder: 'Meera Iyer',
  },
  '500000000003': {
    what: 'Refused: another name',
    refusal: strangersAccount,
    holder: 'Meera Iyer',
  },
  '500000000004': {
    what: 'Refused: wrong IFSC',
    refusal: { code: '6091', message: 'This IFSC does not belong to the account', reason: 6 },
  },
  'slow@okaxis': { what: 'Verified after a while', isSlow: true },
  'other@okaxis': {
    what: 'Refused: another name',
    refusal: strangersUpiId,
    holder: 'Meera Iyer',
  },
  'nobody@okaxis': {
    what: 'Refused: no such id',
    refusal: { code: '4086', message: 'This UPI ID does not exist', reason: 32 },
  },
};

/** The banks of which some or all accounts are barred, by the first letters of their IFSC. */
export const bankSpecimens: Record<string, { what: string; isDigital: boolean }> = {
  BARD: { what: 'A bank whose accounts cannot be used', isDigital: false },
  DIGB: { what: 'A digital bank: its accounts need a declaration', isDigital: true },
};

const bankOf = (ifsc: string) => {
  const code = ifsc.slice(0, 4);
  return Object.hasOwn(bankSpecimens, code) ? bankSpecimens[code] : undefined;
};

export const isBarred = (ifsc: string): boolean => bankOf(ifsc)?.isDigital === false;
export const needsDeclaration = (ifsc: string): boolean => bankOf(ifsc)?.isDigital === true;

export const answerFor = (accountNumber: string): BankAnswer | undefined =>
  Object.hasOwn(payoutSpecimens, accountNumber) ? payoutSpecimens[accountNumber] : undefined;
