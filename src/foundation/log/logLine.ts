const HIDDEN = '[hidden]';
const SECRET_NAMES =
  'otp|passw|pass_?code|token|session|cookie|authori[sz]ation|secret|cvv|cvc|security_?code|card_?num|account_?num|pan_?num|table_?pin|dsn|picked_?card|finish_?card';
const secretKey = new RegExp(SECRET_NAMES, 'i');
// Finds "name: value" and "name=value" in plain text, in a query and in JSON text inside a text.
const secretInText = new RegExp(
  `((?:${SECRET_NAMES})\\w*[\\\\"']*\\s*[:=]\\s*[\\\\"']*)[^\\s\\\\"'&,;}]+`,
  'gi',
);
const longNumber = /\b\d(?:[ -]?\d){14,18}\b/g;

/** Card numbers carry a check digit; order ids and times mostly don't match it. */
function isCardNumber(text: string): boolean {
  const digits = [...text.replace(/\D/g, '')].reverse().map(Number);
  const sum = digits.reduce((total, digit, place) => {
    const weighted = place % 2 ? digit * 2 : digit;
    return total + (weighted > 9 ? weighted - 9 : weighted);
  }, 0);
  return sum % 10 === 0;
}

const hideNamedSecrets = (text: string): string => text.replace(secretInText, `$1${HIDDEN}`);

const hideCardNumbers = (text: string): string =>
  text.replace(longNumber, (number) => (isCardNumber(number) ? HIDDEN : number));

/** An error's own fields don't show in JSON, and a request's error also holds what was sent. */
function errorFacts(error: Error & { code?: unknown; status?: unknown }) {
  const { name, message, code, status } = error;
  return { name, message, code, status };
}

function toJson(value: object | null): string {
  const holders: unknown[] = [];
  return JSON.stringify(value, function (this: Record<string, unknown>, key, json: unknown) {
    if (secretKey.test(key)) return HIDDEN;
    // The holder still has the value itself; `json` is what its own toJSON made of it.
    const original = this[key];
    const shown = original instanceof Error ? errorFacts(original) : json;
    if (typeof shown === 'string') return hideNamedSecrets(shown);
    if (typeof shown === 'bigint') return `${shown}`;
    if (typeof shown !== 'object' || shown === null) return shown;
    while (holders.length > 0 && holders.at(-1) !== this) holders.pop();
    if (holders.includes(shown)) return '[repeated]';
    holders.push(shown);
    return shown;
  });
}

function toText(value: unknown): string {
  try {
    return typeof value === 'object' ? toJson(value) : hideNamedSecrets(String(value));
  } catch {
    return '[unreadable]';
  }
}

/** The time and the texts of all parts in one line, without anything that must stay secret. */
export function toLogLine(time: Date, parts: readonly unknown[]): string {
  const when = time.toString().replace(/ \(.*\)$/, '');
  return [when, ...parts.map((part) => hideCardNumbers(toText(part)))].join(' - ');
}
