/*
 * Holds the English questions and topics as plain data. They are the built-in lists under 'en' and
 * also the last ones that the help center's texts fall back on when neither the chosen language
 * nor the downloaded default has any.
 */
import type { HelpCenterData } from '../helpCenterData';

/**
 * The last fallback is returned without a look at its length, so a list emptied here would show up
 * empty whenever no other source has one. A "\n" within an answer begins a new line. A topic may
 * have no subtopics, as the last one does, but the array itself has to be there.
 */
export const english: HelpCenterData = {
  faqList: [
    {
      question: 'Why have I not received my withdrawal yet?',
      answer:
        'When banks are busy, a withdrawal can take up to 3 working days.\nIf the bank refuses it, the amount comes back to your Winnings.',
    },
    {
      question: 'My deposit failed, but money left my account. What now?',
      answer: 'Your bank returns the money within 7 working days. You need not do anything.',
    },
    {
      question: 'Why do I not get good cards?',
      answer:
        'A random number generator deals the cards. It does not know who plays, or for how much, so everybody has the same chances.',
    },
    {
      question: 'How do I report unfair play?',
      answer:
        'Tap "Talk to us", choose the game under Recent Games and tell us what happened. Our fair play team looks into every report.',
    },
  ],
  topicList: [
    {
      topic: 'KYC, account and tax',
      subtopics: [
        'My KYC is not verified',
        'I want to change my account details',
        'A question about my account statement',
        'A question about tax',
      ],
    },
    {
      topic: 'Tournaments',
      subtopics: [
        'I could not join a tournament',
        'I have not received my prize',
        'My entry fee was not returned',
        'A question about tickets',
      ],
    },
    {
      topic: 'Fair play',
      subtopics: [
        'Players helped each other',
        'My account is suspended',
        'A question about a refund',
        'I do not get good cards',
      ],
    },
    {
      topic: 'The app',
      subtopics: [
        'The app is slow or closes',
        'I lose my connection',
        'My location is not found',
        'I cannot update the app',
      ],
    },
    { topic: 'Something else', subtopics: [] },
  ],
};
