import { CONTACTS } from '@/constants/contacts';

/**
 * Puts the support number and the other contacts into the texts that name them. The record itself
 * changes: the start would wait for a copy of thousands of texts.
 */
export function withContacts(texts: Record<string, string>): Record<string, string> {
  for (const [key, text] of Object.entries(texts)) {
    if (!text.includes('{{')) continue;
    texts[key] = text.replace(/{{(\w+)}}/g, (_, name: keyof typeof CONTACTS) => CONTACTS[name]);
  }
  return texts;
}
