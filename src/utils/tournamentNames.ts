/** Tournaments are named like files: "Sunday_Mega-Cup.final" is the "Sunday Mega Cup". */
export const parseTournamentDisplayName = (name = ''): string =>
  name.replace(/[_-]/g, ' ').replace(/\..*$/s, '').trim();
