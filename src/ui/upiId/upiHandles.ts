/** Those of a bank or an app that can end what the player is typing; none once it has its ending. */
export const handlesFor = (typed: string, handles: readonly string[]): readonly string[] => {
  const at = typed.indexOf('@');
  if (at < 0) return [];
  const ending = typed.slice(at);
  const fitting = handles.filter((handle) => handle.includes(ending.toLowerCase()));
  return fitting.length === 1 && fitting[0] === ending ? [] : fitting;
};

export const nameIn = (typed: string): string => typed.split('@', 1)[0] ?? '';

/** What follows the "@": a bank or an app, and nothing that names the player. */
export const handleIn = (upiId: string): string => upiId.split('@', 2)[1] ?? '';

/** The server decides whether there is such an id. */
export const mayBeUpiId = (typed: string): boolean => typed.includes('@') && !typed.includes(' ');
