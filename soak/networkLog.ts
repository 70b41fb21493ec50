/** What went over the network lately, to explain a fault that left something wrong. */
const lines: string[] = [];
const kept = 3000;

export function writeLog(text: string) {
  lines.push(`${new Date().toISOString().slice(11, 23)} ${text.slice(0, 500)}`);
  if (lines.length > 2 * kept) lines.splice(0, kept);
}

/** The last that was said about a table or anything else. */
export const logOf = (what: string, most = 40): string[] =>
  lines.filter((line) => line.includes(what) || line.includes('---')).slice(-most);

export function clearNetworkLog() {
  lines.length = 0;
}
