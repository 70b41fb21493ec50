/** What players read as a table's id. */
export const getMaskedGameId = (id: number | string): number => Number(id) * 2;

export const getMaskedTournamentId = getMaskedGameId;

/** Tournaments are named like files: "Sunday_Mega-Cup.final" is the "Sunday Mega Cup". */
export const parseTournamentDisplayName = (name = ''): string =>
  name.replace(/[_-]/g, ' ').replace(/\..*$/s, '').trim();
