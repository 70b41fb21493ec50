interface TextStore {
  getItem(key: string): string | null;
  setItem(key: string, text: string): void;
  removeItem(key: string): void;
  keys(): string[];
}

const heldTexts = new Map<string, string>();

const memoryStore: TextStore = {
  getItem: (key) => heldTexts.get(key) ?? null,
  setItem: (key, text) => void heldTexts.set(key, text),
  removeItem: (key) => void heldTexts.delete(key),
  keys: () => [...heldTexts.keys()],
};

/** The browser's storage, or memory where the browser forbids pages to store anything. */
export function browserStore(): TextStore {
  try {
    const local = window.localStorage;
    return {
      getItem: (key) => local.getItem(key),
      setItem: (key, text) => local.setItem(key, text),
      removeItem: (key) => local.removeItem(key),
      keys: () => Object.keys(local),
    };
  } catch {
    return memoryStore;
  }
}
