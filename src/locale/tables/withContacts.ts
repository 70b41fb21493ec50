import { CONTACTS } from '@/constants/contacts';

/** Puts the support number and the other contacts into the texts that name them. */
export const withContacts = (texts: Record<string, string>): Record<string, string> =>
  Object.fromEntries(
    Object.entries(texts).map(([key, text]) => [
      key,
      text.replace(/{{(\w+)}}/g, (_, name: keyof typeof CONTACTS) => CONTACTS[name]),
    ]),
  );
