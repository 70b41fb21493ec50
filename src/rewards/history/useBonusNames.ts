import { BONUS_TYPE } from '@/constants/rewards';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import type { UserBonus } from '../rewardsRecords';

const textKeys = {
  bonus: 'BonusCard.Title.Bonus',
  redeemed: 'BonusCard.BonusRedeemed',
  ruvaRozo: 'BonusCard.Title.RuvaRozo',
  ruvaRozoRedeemed: 'BonusCard.RuvaRozoRedeemed',
} as const;

/** What a bonus is called, and what has been released of it. Test users know one kind as game cash. */
export function useBonusNames({ bonusType }: UserBonus) {
  const texts = useResourceController(textKeys);
  const isRuvaRozo = useIsTestUser() && bonusType === BONUS_TYPE.RUVAROZO;
  return isRuvaRozo
    ? { title: texts.ruvaRozo, redeemed: texts.ruvaRozoRedeemed }
    : { title: texts.bonus, redeemed: texts.redeemed };
}
