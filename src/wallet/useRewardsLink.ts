/*
 * Opens the rewards history when the screen's parameters name one of the given kinds; other values
 * are ignored.
 */
import { useEffect, useEffectEvent } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { useScreenParameters } from '@/components/useScreenParameters';
import { ROUTES } from '@/constants/routes';

/** A link to the wallet may mean the history of a reward there. */
export function useRewardsLink(kinds: readonly string[]): void {
  const openScreen = useOpenScreen();
  const parameters = useScreenParameters<typeof ROUTES.Lobby>();
  // As an effect event it sees the current kinds, so a new array from the caller does not open the
  // screen again.
  const follow = useEffectEvent((wanted: unknown) => {
    const rewardsType = kinds.find((kind) => kind === wanted);
    if (rewardsType) openScreen(ROUTES.RewardsHistory, { rewardsType });
  });
  useEffect(() => follow(parameters.rewardsType), [parameters]);
}
