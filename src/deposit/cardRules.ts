import { ACCEPTED_CARDS, CARD_FIELDS_MAX_LENGTH } from '@/constants/paymentModes';
import { serverNow } from '@/foundation/serverClock';
import { brandOf, type CardBrand } from './cards/brands';
import { isLuhnValid } from './cards/luhn';

const AMEX_START = /^3[47]\d\d$/;

export const removeNonNumber = (text = ''): string => text.replace(/\D/g, '');

export const removeLeadingSpaces = (text = ''): string => text.trimStart();

/** Cuts the digits at the brand's gaps. */
const inGroups = (digits: string, { gaps }: CardBrand): string =>
  [0, ...gaps]
    .map((from, index) => digits.slice(from, gaps[index]))
    .filter((group) => group !== '')
    .join(' ');

/** The number as it stands on the card, while it is being typed. */
export function formatCardNumber(typed: string): {
  fNum: string;
  /** Empty while the digits fit several brands, or none. */
  type: string;
  /** How many characters the whole number will have. */
  maxLength: number;
} {
  const digits = removeNonNumber(typed);
  const brand = brandOf(digits);
  const maxLength = brand.gaps.length === 2 ? 17 : 19;
  return {
    fNum: inGroups(digits.slice(0, maxLength - brand.gaps.length), brand),
    type: brand.type,
    maxLength,
  };
}

/** How many digits the card's code has, as its brand says. */
export const codeLengthOf = (cardBrand?: string): number =>
  cardBrand === ACCEPTED_CARDS.AMEX ? CARD_FIELDS_MAX_LENGTH.amexCvv : CARD_FIELDS_MAX_LENGTH.cvv;

/** Whether a security code is as long as cards with these first four digits have it. */
export const validateCVV = (cardStart?: string, cvv?: string): boolean =>
  removeNonNumber(cvv).length === (AMEX_START.test(removeNonNumber(cardStart)) ? 4 : 3);

/** Whether the card can still be used in this month. */
function isExpiryValid(text: string): boolean {
  const [, month = '', year = ''] = /^(\d{1,2})\/(\d{2})$/.exec(text) ?? [];
  const today = new Date(serverNow());
  const monthsLeft =
    (2000 + Number(year) - today.getFullYear()) * 12 + Number(month) - 1 - today.getMonth();
  return Number(month) >= 1 && Number(month) <= 12 && monthsLeft >= 0;
}

export function checkValidations(card: { number: string; expirationDate: string; cvv: string }) {
  const digits = removeNonNumber(card.number);
  const { type, lengths, codeSize } = brandOf(digits);
  return {
    number: type !== '' && lengths.includes(digits.length) && isLuhnValid(digits),
    expiry: isExpiryValid(card.expirationDate),
    cvv: /^\d+$/.test(card.cvv) && card.cvv.length === codeSize,
    maxCVCLength: codeSize,
  };
}
