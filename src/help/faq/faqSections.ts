/*
 * Holds the English questions and answers, gathers the other languages from their text tables, and
 * offers a choice by language and a word search. A caller first picks a list and can then filter
 * it again and again, as the search returns a new array and leaves the list unchanged.
 */
import { lookUp } from '@/foundation/lookUp';
import type { FAQ } from '@/ui/FAQsComponent';
import type { HelpCenterLanguage } from '../texts/helpCenterData';
import { hindi } from '../texts/tables/hi';
import { kannada } from '../texts/tables/kn';
import { tamil } from '../texts/tables/ta';
import { telugu } from '../texts/tables/te';

/**
 * Serves also as the fallback for a language without a list.
 */
const english: readonly FAQ[] = [
  {
    question: 'How do I add cash?',
    answer:
      'Open the Wallet and tap Add Cash. Choose an amount and pay by UPI, card, net banking or a wallet. The money is in your Deposit balance as soon as the payment succeeds.',
  },
  {
    question: 'My payment failed but money left my account. What now?',
    answer: 'Your bank returns it within 7 working days. You need not do anything.',
  },
  {
    question: 'What can I withdraw?',
    answer: 'Your Winnings, from ₹100. Cash that you added is for playing and cannot be withdrawn.',
  },
  {
    question: 'What do I need before my first withdrawal?',
    answer:
      'Complete your KYC: verify your PAN card, and the bank account or UPI ID to which the money should go. Both must be in your own name.',
  },
  {
    question: 'How long does a withdrawal take?',
    answer:
      'Most banks take the money at once. When banks are busy it can take up to 3 working days. If the bank refuses it, the amount comes back to your Winnings.',
  },
  {
    question: 'What happens if I lose my connection during a game?',
    answer:
      'Your seat is kept and the game goes on. Open the app again and you are back at your table. Turns that you miss follow the rules for missed turns.',
  },
  {
    question: 'What if a game is cancelled?',
    answer: 'If we cannot complete a game, we cancel it and return your entry fee.',
  },
  {
    question: 'How do I report unfair play?',
    answer:
      'Write to us or call us with the game ID. Our fair play team looks into every report. If you lost a game because of unfair play, we refund you.',
  },
  {
    question: 'Can I have more than one account?',
    answer: 'No. Each person can have one account.',
  },
];

/** What players ask about the app, by its language. */
export const FAQ_SECTIONS_BY_LANGUAGE: Readonly<Record<string, readonly FAQ[]>> = {
  en: english,
  hi: hindi.faqList,
  te: telugu.faqList,
  ta: tamil.faqList,
  kn: kannada.faqList,
} satisfies Record<HelpCenterLanguage, unknown>;

/**
 * "hi" gives the Hindi list, while a code that is not in the table, such as "fr", gives the
 * English one.
 */
export const faqSectionsFor = (language: string): readonly FAQ[] =>
  lookUp(FAQ_SECTIONS_BY_LANGUAGE, language) ?? english;

/** The sections that hold any of the query's words. An empty word stands in each of them. */
export function findSections(sections: readonly FAQ[], query: string): readonly FAQ[] {
  // Not trimmed: a space at the end or two in a row yield an empty word, and the whole list is
  // found. "fair " becomes "fair" and "".
  const words = query.toLowerCase().split(' ');
  return sections.filter(({ question, answer }) => {
    // The line break keeps the question's end and the answer's start from forming a word together.
    // Both sides are in lower case, so "wALL" finds "Wallet".
    const text = `${question}\n${answer}`.toLowerCase();
    // One word is enough, even inside a longer one, so more words widen the result and do not
    // narrow it.
    return words.some((word) => text.includes(word));
  });
}
