/**
 * Fills "%s" and "%d" in order, and prints "%%" as one percent sign. A downloaded text may hold
 * other placeholders than its caller expects: values too many are left out, missing ones are empty.
 * "%d" does not round, so that an amount of 100.5 stays as it is.
 */
export function formatText(text: string, ...values: readonly unknown[]): string {
  let next = 0;
  return text.replace(/%[sd%]/g, (placeholder) =>
    placeholder === '%%' ? '%' : String(values[next++] ?? ''),
  );
}

/** Puts values in the place of "##NAME##" and "<<NAME>>". A name without a value stays as it is. */
export function fillTokens(
  text: string,
  values: Readonly<Record<string, string | number>>,
): string {
  return text.replace(/##(\w+)##|<<(\w+)>>/g, (token, hashed, angled) => {
    const name = hashed ?? angled;
    return Object.hasOwn(values, name) ? String(values[name]) : token;
  });
}
