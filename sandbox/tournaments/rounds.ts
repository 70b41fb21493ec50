const seatsAtTable = 6;
const mostQualifying = 3;

export interface Round {
  tables: number;
  /** So many of each table go on; nobody from the last one. */
  qualifying: number;
}

/** Rounds at as many tables as it takes, until all who are left find room at one. */
export function planRounds(players: number): [Round, ...Round[]] {
  const tables = Math.ceil(players / seatsAtTable);
  if (tables < 2) return [{ tables, qualifying: 0 }];
  const qualifying = Math.min(mostQualifying, Math.max(2, Math.floor(seatsAtTable / tables)));
  return [{ tables, qualifying }, ...planRounds(tables * qualifying)];
}
