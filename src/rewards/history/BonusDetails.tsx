/*
 * Turns a bonus and the status of its section into the generic content of the details sheet. The
 * status picks label, colour and icon from a table, while the names come from the bonus. The
 * amounts are passed on as they are, without rounding.
 */
import { REWARD_STATUS } from '@/constants/serverCodes';
import { useResourceController } from '@/locale';
import { COLORS } from '@/ui/theme';
import { modifyToFormat } from '@/utils/time';
import type { UserBonus } from '../rewardsRecords';
import { RewardModalContent } from './RewardModalContent';
import { useBonusNames } from './useBonusNames';

const textKeys = {
  active: 'BonusCard.Active',
  upcoming: 'BonusCard.Upcoming',
  claimed: 'BonusCard.Claimed',
  expired: 'BonusCard.Missed',
  expiresOn: 'BonusCard.ExpiresOn',
  expiredOn: 'BonusCard.ExpiredOn',
  of: 'BonusCard.Text.Of',
  transaction: 'StatementLabels.TxnId',
} as const;

/**
 * `name` does double duty: it is the key of the label in `textKeys` and tells an expired bonus
 * apart below. A new status therefore needs an entry here and a text of the same name.
 */
const states = {
  [REWARD_STATUS.active]: { name: 'active', color: COLORS.warning2, icon: 'YellowTick' },
  [REWARD_STATUS.upcoming]: { name: 'upcoming', color: '#42AAFF', icon: 'BlueTick' },
  [REWARD_STATUS.claimed]: { name: 'claimed', color: COLORS.success4, icon: 'GreenTick' },
  [REWARD_STATUS.expired]: { name: 'expired', color: COLORS.accent2, icon: 'Alert' },
} as const;

/**
 * Derived from the table, so a status added there is accepted here at once.
 */
export type BonusState = keyof typeof states;

/** What there is to know about one bonus. */
export function BonusDetails({ bonus, status }: { bonus: UserBonus; status: BonusState }) {
  const texts = useResourceController(textKeys);
  const { title, redeemed } = useBonusNames(bonus);
  // There is no fallback: a status outside the table would make this line throw. The big amount
  // further down follows `isActive` instead: with 40 released of 100, an active bonus shows 100
  // and any other 40, while the last row gives both numbers in either case.
  const { name, color, icon } = states[status];
  return (
    <RewardModalContent
      item={{
        type: title,
        amount: bonus.isActive ? bonus.totalAmount : bonus.releasedAmount,
        rewardState: { color, icon, value: texts[name] },
        cardData: [
          {
            leftHeader: name === 'expired' ? texts.expiredOn : texts.expiresOn,
            leftValue: modifyToFormat(bonus.expiry),
            rightHeader: texts.transaction,
            rightValue: bonus.id,
          },
          {
            leftHeader: redeemed,
            leftValue: `${bonus.releasedAmount} ${texts.of} ${bonus.totalAmount}`,
          },
        ],
      }}
    />
  );
}
