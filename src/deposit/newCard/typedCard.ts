import { BANNED_CARDS, CARD_FIELDS_MIN_LENGTH } from '@/constants/paymentModes';
import { serverNow } from '@/foundation/serverClock';
import { checkValidations, formatCardNumber } from '../cardRules';

/** A card as its fields show it. */
export interface TypedCard {
  number: string;
  name: string;
  expiry: string;
  code: string;
}

export const noCard: TypedCard = { number: '', name: '', expiry: '', code: '' };

const EXPIRY_LENGTH = CARD_FIELDS_MIN_LENGTH.expiryDate;

/**
 * Groups the digits as on the card. One that is mended in the middle waits for that until the field is
 * left: the cursor would jump to the end.
 */
export function enterNumber(before: string, typed: string): string {
  const isAtEnd = typed.startsWith(before) || before.startsWith(typed);
  const isMended = !isAtEnd && Math.abs(typed.length - before.length) === 1;
  return isMended ? typed.replace(/[^\d ]/g, '') : formatCardNumber(typed).fNum;
}

/** Sets the slash between month and year; a pasted year may have four digits. */
export function enterExpiry(before: string, typed: string): string {
  const text = typed.replace(/[^\d/]/g, '').replace(/^(\d\d?\/?)20(\d\d)$/, '$1$2');
  const needsSlash = text.length >= 2 && !text.includes('/') && !before.startsWith(text);
  return (needsSlash ? `${text.slice(0, 2)}/${text.slice(2)}` : text).slice(0, EXPIRY_LENGTH);
}

/** The bank judges the month; a past year is surely a slip. */
function isExpiryAccepted(expiry: string): boolean {
  const [, month, year] = /^(0?[1-9]|1[0-2])\/(\d\d)$/.exec(expiry) ?? [];
  return month !== undefined && 2000 + Number(year) >= new Date(serverNow()).getFullYear();
}

/** What is wrong with a card. The field in which the player is typing may still become right. */
export function problemsOf(card: TypedCard, typing?: keyof TypedCard) {
  const { number, name, expiry, code } = card;
  const { type, maxLength } = formatCardNumber(number);
  const isFilled = (field: keyof TypedCard) => card[field] !== '' && typing !== field;
  const isWholeNumber =
    number.length === CARD_FIELDS_MIN_LENGTH.cardNumber &&
    checkValidations({ number, expirationDate: expiry, cvv: code }).number;
  return {
    brand:
      number.length >= CARD_FIELDS_MIN_LENGTH.cardNumberForAmexDinnerError &&
      BANNED_CARDS.includes(type),
    number: (isFilled('number') || number.length === maxLength) && !isWholeNumber,
    name: isFilled('name') && name.length < CARD_FIELDS_MIN_LENGTH.name,
    expiry: (isFilled('expiry') || expiry.length === EXPIRY_LENGTH) && !isExpiryAccepted(expiry),
    code: isFilled('code') && code.length < CARD_FIELDS_MIN_LENGTH.cvv,
  };
}

export const isReadyToPay = (card: TypedCard): boolean =>
  Object.values(card).every(Boolean) && !Object.values(problemsOf(card)).some(Boolean);
