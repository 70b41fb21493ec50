import { getDocumentAsync } from 'expo-document-picker';

interface PickedDocument {
  uri: string;
  name: string;
  type: string | null;
  /** In bytes; 0 when unknown. */
  size: number;
}

/** Null when the player picks nothing. */
export async function pickDocument(types: readonly string[]): Promise<PickedDocument | null> {
  const { assets } = await getDocumentAsync({ type: [...types] });
  const [picked] = assets ?? [];
  if (!picked) return null;
  const { uri, name, mimeType = null, size = 0 } = picked;
  return { uri, name, type: mimeType, size };
}
