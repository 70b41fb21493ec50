import { getGeoStatesData } from '@/store/selectors';

/** Whether the law of a state bars play for money. */
export function getIsGeoStateBanned(state: string): boolean {
  const name = state.toLowerCase();
  return (getGeoStatesData().bannedStates ?? []).some((banned) => banned.toLowerCase() === name);
}
