import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';

/** A link to the wallet may mean the history of a reward there. */
export function useRewardsLink(kinds: readonly string[]): void {
  const openScreen = useOpenScreen();
  const parameters = useRoute().params as { rewardsType?: string } | undefined;
  const follow = useEffectEvent((rewardsType?: string) => {
    if (rewardsType && kinds.includes(rewardsType)) {
      openScreen(ROUTES.RewardsHistory, { rewardsType });
    }
  });
  useEffect(() => follow(parameters?.rewardsType), [parameters]);
}
