import { useTexts } from '../../foundation/locale/hostTexts';

/** Gives the texts of tournaments by their last names. */
export function useTournamentTexts(): (name: string) => string {
  const read = useTexts();
  return (name) => read(`Tournament.Text.${name}`);
}
