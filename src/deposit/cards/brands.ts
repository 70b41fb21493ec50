import { AMEX_CARD_TYPE } from '@/constants/paymentModes';

export interface CardBrand {
  type: string;
  /** After how many digits a blank stands. */
  gaps: readonly number[];
  /** How many digits a whole number has. */
  lengths: readonly number[];
  codeSize: number;
}

interface KnownBrand extends CardBrand {
  /** The first digits of its cards, from one to the other. */
  starts: readonly (readonly [from: number, to: number])[];
}

const unknownBrand: CardBrand = { type: '', gaps: [4, 8, 12], lengths: [16], codeSize: 3 };

const brands: readonly KnownBrand[] = [
  { ...unknownBrand, type: 'visa', starts: [[4, 4]] },
  {
    ...unknownBrand,
    type: 'mastercard',
    starts: [
      [51, 55],
      [2221, 2720],
    ],
  },
  {
    type: AMEX_CARD_TYPE,
    gaps: [4, 10],
    lengths: [15],
    codeSize: 4,
    starts: [
      [34, 34],
      [37, 37],
    ],
  },
  {
    type: 'diners-club',
    gaps: [4, 10],
    lengths: [14],
    codeSize: 3,
    starts: [
      [300, 305],
      [36, 36],
      [38, 39],
    ],
  },
  {
    ...unknownBrand,
    type: 'discover',
    starts: [
      [6011, 6011],
      [644, 649],
      [65, 65],
    ],
  },
  { ...unknownBrand, type: 'jcb', starts: [[3528, 3589]] },
  {
    ...unknownBrand,
    type: 'maestro',
    lengths: [12, 13, 14, 15, 16, 17, 18, 19],
    starts: [
      [5018, 5018],
      [5020, 5020],
      [5038, 5038],
      [6304, 6304],
      [6759, 6763],
    ],
  },
  {
    ...unknownBrand,
    type: 'rupay',
    starts: [
      [508500, 508999],
      [606985, 607984],
      [608001, 608500],
      [652150, 653149],
    ],
  },
];

/**
 * How many digits speak for the brand: all of a start, or none yet while the number may still become
 * one of its cards. Nothing when it cannot.
 */
function evidenceFor({ starts }: KnownBrand, digits: string): number | undefined {
  const evidence = starts.flatMap(([from, to]) => {
    const { length } = `${from}`;
    const typed = digits.slice(0, length);
    const isPossible =
      typed >= `${from}`.slice(0, typed.length) && typed <= `${to}`.slice(0, typed.length);
    return isPossible ? [typed.length === length ? length : 0] : [];
  });
  return evidence.length > 0 ? Math.max(...evidence) : undefined;
}

/** The one brand that a number has, as far as it is typed. */
export function brandOf(digits: string): CardBrand {
  const possible = brands.flatMap((brand) => {
    const evidence = evidenceFor(brand, digits);
    return evidence === undefined ? [] : [{ brand, evidence }];
  });
  const isOpen = possible.length > 1 && possible.some(({ evidence }) => evidence === 0);
  const [best] = possible.sort((one, other) => other.evidence - one.evidence);
  return isOpen || !best ? unknownBrand : best.brand;
}
