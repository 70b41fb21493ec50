/*
 * Wraps the raw fields of a request in readers that check one field when it is asked for and
 * return it in the wanted type. They all look fields up through `value`, and a misfit becomes a
 * refusal that names the field. Nothing is checked ahead of time, so an endpoint should read its
 * fields before it changes anything.
 */
import { type Paise, toPaise } from '@money';
import { isRecord } from '../records';
import { httpRefusal, Refusal } from '../world/refusal';

export interface UploadedFile {
  name: string;
  type: string;
  size: number;
  content: Buffer;
}

/** What a request brought, whatever way it came: query, JSON, form or uploaded files. */
export type Input = ReturnType<typeof createInput>;

interface TextRule {
  pattern?: RegExp;
  max?: number;
}

export function createInput(values: Record<string, unknown>, files: readonly UploadedFile[] = []) {
  // Only own fields count, so asking for `constructor` finds nothing instead of an inherited
  // function.
  const value = (name: string): unknown => (Object.hasOwn(values, name) ? values[name] : undefined);
  const wrong = (name: string, wanted: string) =>
    new Refusal('400', `"${name}" must be ${wanted}`, { field: name });

  function optionalText(name: string, { pattern, max = 500 }: TextRule = {}): string {
    // Absent and `null` both read as empty text, which skips the pattern below; `text` is the
    // reader that insists on content.
    const given = value(name) ?? '';
    if (typeof given !== 'string' && typeof given !== 'number') throw wrong(name, 'a text');
    const text = String(given).trim();
    if (text.length > max) throw wrong(name, `at most ${max} characters long`);
    if (text !== '' && pattern && !pattern.test(text)) throw wrong(name, `like ${pattern.source}`);
    return text;
  }

  function number(name: string, fallback?: number): number {
    const given = value(name) ?? fallback;
    // `Number('')` would be 0, so blank text stays a string and is refused on the next line. The
    // fallback steps in only for absent or `null`.
    const read = typeof given === 'string' && given.trim() !== '' ? Number(given) : given;
    if (typeof read !== 'number' || !Number.isFinite(read)) throw wrong(name, 'a number');
    return read;
  }

  return {
    values,
    files,
    optionalText,
    number,

    text(name: string, rule?: TextRule): string {
      const text = optionalText(name, rule);
      if (text === '') throw wrong(name, 'given');
      return text;
    },

    oneOf<Choice extends string>(name: string, choices: readonly Choice[]): Choice {
      // Compared with the raw value: nothing is trimmed, and the number 1 does not equal the
      // choice `'1'`.
      const choice = choices.find((each) => each === value(name));
      if (choice) return choice;
      throw wrong(name, `one of ${choices.join(', ')}`);
    },

    flag: (name: string): boolean => ['true', '1'].includes(String(value(name))),

    rupees(name: string): Paise {
      const text = optionalText(name);
      // `1.15` becomes 115 paise. `1e3`, `-3.05` and `1.005` miss the pattern, turn into 0 and are
      // refused together with a real zero.
      const amount = /^\d{1,12}(\.\d{1,2})?$/.test(text) ? toPaise(Number(text)) : 0;
      if (amount > 0) return amount;
      throw wrong(name, 'an amount in rupees above zero');
    },

    /** A list, however the query writes it: once, several times or with brackets. */
    list(name: string): string[] {
      // `?id=1,2&id=3` gives `['1', '2', '3']`, and an absent field gives an empty list.
      const given = value(name) ?? value(`${name}[]`) ?? [];
      return (Array.isArray(given) ? given : [given]).flatMap((each) => String(each).split(','));
    },

    record(name: string): Record<string, unknown> {
      const given = value(name) ?? {};
      if (!isRecord(given)) throw wrong(name, 'a record');
      return given;
    },

    records(name: string): Record<string, unknown>[] {
      const given = value(name);
      // An absent list is refused, whereas `record` reads an absent field as empty.
      if (!Array.isArray(given) || !given.every(isRecord)) throw wrong(name, 'a list of records');
      return given;
    },
  };
}

export function decodePath(path: string): string {
  try {
    // A broken escape such as `%zz` makes `decodeURIComponent` throw, which would otherwise not be
    // a refusal.
    return decodeURIComponent(path);
  } catch {
    throw httpRefusal(400, 'The path cannot be read');
  }
}
