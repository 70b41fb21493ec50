/*
 * Checks the word search over the sections and the filling in of tournament answers.
 */
import { findSections } from './faqSections';
import { tournamentAnswers } from './tournamentAnswers';

const sections = [
  { question: 'How do I add cash?', answer: 'In the Wallet' },
  { question: 'Is it fair?', answer: 'Yes' },
];

// "wallet fair" finds both since one matching word is enough. "fair " does because its split
// leaves an empty word.
it.each([
  ['wALL', 1],
  ['wallet fair', 2],
  ['fair ', 2],
  ['', 2],
  ['dragon', 0],
])('a search for "%s" finds %i of two', (query, count) => {
  expect(findSections(sections, query)).toHaveLength(count);
});

// As a plain replacement string "$&" would insert the match, and "constructor" is a name that
// objects inherit.
it("answers with the tournament's own commission and its word for the entry fee", () => {
  const answer = 'Of the entry fee, # % stays. Another entry fee, another #.';
  const faq = { question: 'Fee?', answer, shouldUpdateAnswer: true, identifier: '#' };
  expect(tournamentAnswers({ cash: [faq] }, 'cash', '$&')).toEqual([
    { question: 'Fee?', answer: 'Of the buy-in, $& % stays. Another entry fee, another #.' },
  ]);
  expect(tournamentAnswers({ cash: [faq] }, 'constructor', '5')).toEqual([]);
});
