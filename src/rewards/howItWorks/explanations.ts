/*
 * Arranges the reward texts into titled sections for each kind of reward, once for the cash app
 * and once for the practice app. Both arrangements are worked out for every language when the
 * module loads, so a reader only looks up flavour, then language, then kind.
 */
import { texts } from './texts';

export type RewardKind = 'Ticket' | 'RuvaRozo' | 'Bonus';

interface Section {
  heading: string;
  content: readonly string[];
}

type Explanations = Readonly<Record<RewardKind, readonly Section[]>>;
type Language = keyof typeof texts;

/**
 * Everything after the heading becomes a paragraph of its own, in the order given.
 */
const section = (heading: string, ...content: string[]): Section => ({ heading, content });

const inCashApp = (text: (typeof texts)[Language]): Explanations => ({
  Ticket: [
    section(text.howToGetTickets, text.ticketsFromTournaments),
    section(text.howToUseTickets, text.ticketPaysEntry, text.ticketIsGoodOnce),
  ],
  RuvaRozo: [
    section(text.howToGetRuvaRozo, text.fromOffersAndPlaying),
    section(text.whatRuvaRozoDoes, text.ruvaRozoPays),
    section(text.canItBeWithdrawn, text.winningsCan),
  ],
  Bonus: [
    section(text.howToGetBonus, text.fromOffersAndPlaying),
    section(text.howBonusBecomesCash, text.bonusMoves, text.bonusExpires),
  ],
});

/**
 * Leaves out what the cash app says about offers, withdrawing and turning a bonus into cash; the
 * ticket sections are the same in both.
 */
const inPracticeApp = (text: (typeof texts)[Language]): Explanations => ({
  Ticket: [
    section(text.howToGetTickets, text.ticketsFromTournaments),
    section(text.howToUseTickets, text.ticketPaysEntry, text.ticketIsGoodOnce),
  ],
  RuvaRozo: [section(text.howToGetRuvaRozo, text.fromPlaying)],
  Bonus: [section(text.howToGetBonus, text.fromPlaying)],
});

/**
 * Object.fromEntries forgets which keys it was given, hence the cast back to the languages of the
 * texts.
 */
const inEachLanguage = (explain: typeof inCashApp) =>
  Object.fromEntries(
    Object.entries(texts).map(([language, text]) => [language, explain(text)]),
  ) as Record<Language, Explanations>;

/** By flavour, language and kind of reward. */
export const HOW_IT_WORKS_CONTENT = {
  cash: inEachLanguage(inCashApp),
  practice: inEachLanguage(inPracticeApp),
} as const;
