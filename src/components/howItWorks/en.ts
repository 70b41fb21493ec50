/*
 * Holds the English explanations of the rewards, one set for the cash flavour and one for
 * practice. Sections that read the same in both are constants used by each set, so a change to one
 * of them shows in both flavours.
 */
import type { Explanations } from './types';

const usingTickets = {
  heading: 'How do I use a ticket?',
  content: [
    'Open the tournament that the ticket names and tap Join. The ticket pays the entry fee.',
    'Each ticket is good for one entry, and only until the date on it.',
  ],
};

/**
 * As a worked case, joining a table with 500 takes at most 50 from RuvaRozo.
 */
const joiningWithRuvaRozo = {
  heading: 'What is RuvaRozo good for?',
  content: ['It pays up to 10% of what you need to join a table.'],
};

/**
 * The bonus text promises up to 10% of the entry fee per game: a fee of 200 moves at most 20 to
 * the cash balance.
 */
export const cash: Explanations = {
  Ticket: [
    {
      heading: 'How do I get tickets?',
      content: ['Win them in tournaments, or get them with missions and offers.'],
    },
    usingTickets,
  ],
  RuvaRozo: [
    {
      heading: 'How do I get RuvaRozo?',
      content: ['It comes with offers when you add cash, and as a reward for playing.'],
    },
    joiningWithRuvaRozo,
    {
      heading: 'Can I withdraw it?',
      content: ['No. What you win at the table with it is yours to withdraw.'],
    },
  ],
  Bonus: [
    {
      heading: 'How do I get a bonus?',
      content: ['It comes with offers when you add cash, and as a reward for playing.'],
    },
    {
      heading: 'How does it become cash?',
      content: [
        'Play cash games. At the end of each game, bonus of up to 10% of the entry fee moves to your cash balance.',
        'What has not moved by the date on the bonus is gone.',
      ],
    },
  ],
};

/**
 * Leaves out withdrawing and the move of bonus to cash, which only the cash set explains.
 */
export const practice: Explanations = {
  Ticket: [
    { heading: 'How do I get tickets?', content: ['Win them in free tournaments.'] },
    usingTickets,
  ],
  RuvaRozo: [
    { heading: 'How do I get RuvaRozo?', content: ['It is a reward for playing.'] },
    joiningWithRuvaRozo,
  ],
  Bonus: [
    {
      heading: 'How do I get a bonus?',
      content: ['It is a reward for playing. It adds to your chips as you go on playing.'],
    },
  ],
};
