import { browserStore } from './browserStore';

export const storage = {
  getItem: async (key: string): Promise<string | null> => browserStore().getItem(key),
  setItem: async (key: string, text: string): Promise<void> => browserStore().setItem(key, text),
  removeItem: async (key: string): Promise<void> => browserStore().removeItem(key),
  getAllKeys: async (): Promise<string[]> => browserStore().keys(),
  multiRemove: async (keys: readonly string[]): Promise<void> => {
    for (const key of keys) browserStore().removeItem(key);
  },
};

export function onStoredElsewhere(
  key: string,
  listener: (text: string | null) => void,
): () => void {
  const hear = (event: StorageEvent) => {
    if (event.key === key) listener(event.newValue);
  };
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
}
