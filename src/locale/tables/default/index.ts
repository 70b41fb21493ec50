import { signedOutTexts } from './signedOut';

/** The login screen starts with its own texts; `loadWholeDefaultTable` adds those of the lobby. */
export const defaultTable: Record<string, string> = { ...signedOutTexts };

export async function loadWholeDefaultTable(): Promise<typeof defaultTable> {
  const { signedInTexts } = await import('./signedIn');
  return Object.assign(defaultTable, signedInTexts);
}
