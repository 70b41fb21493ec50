import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { LobbyImages } from '@/ui/images/appImages';

const names = { bonus: 'Global.Bonus', ruvaRozo: 'Global.RuvaRozo' } as const;

/** The reward for securing a card, under the name that it has in this player's wallet. */
export function useSecuringReward() {
  const { bonus, ruvaRozo } = useResourceController(names);
  const isTestUser = useIsTestUser();
  return {
    icon: isTestUser ? LobbyImages.ruvaRozo : LobbyImages.bonus,
    /** The texts speak of RuvaRozo. */
    named: (text: string) => (isTestUser ? text : text.replace(ruvaRozo, bonus)),
  };
}
