/** Those of a bank or an app that can end what the player is typing. */
export const handlesFor = (typed: string, handles: readonly string[]): readonly string[] => {
  const at = typed.indexOf('@');
  return at < 0 ? [] : handles.filter((handle) => handle.includes(typed.slice(at).toLowerCase()));
};

export const nameIn = (typed: string): string => typed.split('@', 1)[0] ?? '';

/** The server decides whether there is such an id. */
export const mayBeUpiId = (typed: string): boolean => typed.includes('@') && !typed.includes(' ');
