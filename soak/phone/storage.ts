/**
 * Keeps texts in memory behind promises; a missing key gives null, an empty text stays empty.
 */
const texts = new Map<string, string>();

export const storage = {
  getItem: async (key: string) => texts.get(key) ?? null,
  setItem: async (key: string, text: string) => void texts.set(key, text),
  removeItem: async (key: string) => void texts.delete(key),
};
