import { getGeoStatesData } from '@/store/selectors';

export const validVoterId = (voterId?: string | null): boolean =>
  /^[a-z0-9]{10}$/i.test(voterId ?? '');

/** Whether the law of a state bars play for money. */
export function getIsGeoStateBanned(state: string): boolean {
  const name = state.toLowerCase();
  return (getGeoStatesData().bannedStates ?? []).some((banned) => banned.toLowerCase() === name);
}
