/** What went over the network lately, to explain a fault that left something wrong. */
const lines: string[] = [];
const kept = 3000;
const shown = 40;

export function writeLog(text: string) {
  lines.push(`${new Date().toISOString().slice(11, 23)} ${text.slice(0, 500)}`);
  if (lines.length > 2 * kept) lines.splice(0, kept);
}

/** The last that was said about this table. */
export const logOf = (tableId: string): string[] =>
  lines.filter((line) => line.includes(tableId) || line.includes('---')).slice(-shown);

export function clearNetworkLog() {
  lines.length = 0;
}
