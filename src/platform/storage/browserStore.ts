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

/** Memory holds what no longer fits into the browser's storage. */
const roomyStore = (local: Storage): TextStore => ({
  getItem: (key) => memoryStore.getItem(key) ?? local.getItem(key),
  setItem: (key, text) => {
    try {
      local.setItem(key, text);
      memoryStore.removeItem(key);
    } catch {
      memoryStore.setItem(key, text);
    }
  },
  removeItem: (key) => {
    local.removeItem(key);
    memoryStore.removeItem(key);
  },
  keys: () => [...new Set([...Object.keys(local), ...memoryStore.keys()])],
});

/** The browser's storage, or memory where it has none for pages. */
export function browserStore(): TextStore {
  try {
    return window.localStorage ? roomyStore(window.localStorage) : memoryStore;
  } catch {
    return memoryStore;
  }
}
