import FirstScreen from './FirstScreen.json';
import UsernameInput from './UsernameInput.json';

/** Starts with the texts of the first screen. Each later part of the app adds its own. */
export const defaultTable: Record<string, string> = { ...FirstScreen, ...UsernameInput };

export const addTexts = (texts: Readonly<Record<string, string>>) =>
  Object.assign(defaultTable, texts);

export async function loadWholeDefaultTable(): Promise<typeof defaultTable> {
  return addTexts((await import('./signedIn')).signedInTexts);
}
