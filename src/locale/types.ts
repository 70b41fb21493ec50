/** Flat: from a dotted key ("Global.Button.Continue") to its text. */
export type LocaleTable = Readonly<Record<string, string>>;
