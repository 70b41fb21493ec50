/** The languages of the app, in the order of the language pickers. */
export const LANGUAGES = [
  { key: 'en', display: 'English', letters: 'Aa' },
  { key: 'hi', display: 'हिंदी', letters: 'आ' },
  { key: 'ta', display: 'தமிழ்', letters: 'ஆ' },
  { key: 'kn', display: 'ಕನ್ನಡ', letters: 'ಎ' },
  { key: 'te', display: 'తెలుగు', letters: 'ఒ' },
  { key: 'ml', display: 'മലയാളം', letters: 'അ' },
] as const;
/**
 * The union of the keys above, such as 'en' or 'hi'; a new entry in the list widens it by itself.
 */
export type Language = (typeof LANGUAGES)[number]['key'];

interface LanguageName {
  readonly display: string;
  readonly letters: string;
}

/**
 * Without a prototype, a code such as 'constructor' finds nothing inherited and gives undefined,
 * like any other unknown code.
 */
export const codeToLanguage: Readonly<Record<string, LanguageName | undefined>> = Object.assign(
  Object.create(null),
  Object.fromEntries(LANGUAGES.map(({ key, display, letters }) => [key, { display, letters }])),
);
