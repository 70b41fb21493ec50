/** Rupees are counted in paise, practice chips in hundredths: whole numbers only, never fractions. */
export type Paise = number;

/** Understands an amount as people and the app write it: 20, "20" or "20.50". */
export function toPaise(rupees: number | string): Paise {
  const text = String(rupees).trim();
  if (!/^-?\d{1,12}(\.\d{1,2})?$/.test(text)) throw new RangeError(`"${text}" is not an amount`);
  const [whole = '', part = ''] = text.replace('-', '').split('.');
  const paise = Number(whole) * 100 + Number(part.padEnd(2, '0'));
  return text.startsWith('-') ? -paise : paise;
}

export const toRupees = (paise: Paise): number => paise / 100;
