/*
 * Draws one bonus as a tile: its total, the part released so far as text and as a bar, and a line
 * about its expiry. The section's status, not the bonus itself, decides how it looks. A missed
 * bonus shows the day it expired, a claimed one shows no date, and the others show the time that
 * is left.
 */
import { BONUS_TYPE, MIN_DAYS_TO_SHOW_RED_EXPIRY } from '@/constants/rewards';
import { REWARD_STATUS } from '@/constants/serverCodes';
import { useResourceController } from '@/locale';
import { LinearProgress } from '@/ui/LinearProgress';
import { COLORS, GREEN_PROGRESS_BAR_COLORS } from '@/ui/theme';
import { getPercentage, roundFee } from '@/utils/money';
import { getTimeDiff, modifyToFormat } from '@/utils/time';
import type { UserBonus } from '../rewardsRecords';
import { RewardTile, TileLine } from './RewardTile';
import { useBonusNames } from './useBonusNames';

const textKeys = {
  bonus: 'Global.Bonus',
  expiresIn: 'BonusCard.ExpiresIn',
  expiredOn: 'BonusCard.ExpiredOn',
} as const;

interface BonusCardProps {
  item: UserBonus;
  /** Of the section in which it stands. */
  status: number;
  openModal: () => void;
}

/** A bonus, and how much of it playing has released. */
export function BonusCard({ item, status, openModal }: BonusCardProps) {
  const texts = useResourceController(textKeys);
  const { redeemed } = useBonusNames(item);
  const { bonusType, totalAmount, releasedAmount, expiry } = item;
  // Neither flag is set for an active or upcoming bonus, and that is what lets the time left
  // appear.
  const isClaimed = status === REWARD_STATUS.claimed;
  const isMissed = status === REWARD_STATUS.expired;
  return (
    <RewardTile
      amount={`₹${roundFee(totalAmount)}`}
      ribbon={bonusType === BONUS_TYPE.CASHBACK ? texts.bonus : undefined}
      isClaimed={isClaimed}
      isMissed={isMissed}
      onPress={openModal}
    >
      <TileLine text={`${releasedAmount} ${redeemed}`} />
      <LinearProgress
        progress={getPercentage(releasedAmount, totalAmount)}
        progressGradient={GREEN_PROGRESS_BAR_COLORS}
        progressBackground={COLORS.grey.lightGrey}
        progressBarStyle={{ width: '100%', marginHorizontal: 0 }}
      />
      {isMissed ? (
        <TileLine text={`${texts.expiredOn} ${modifyToFormat(expiry, 'DD MMM YYYY')}`} />
      ) : null}
      {isClaimed || isMissed ? null : <TimeLeft until={expiry} label={texts.expiresIn} />}
    </RewardTile>
  );
}

/**
 * A component of its own, so that the difference to now is worked out only for a bonus that is
 * neither claimed nor missed. It is taken at render time; no timer here keeps it running.
 */
function TimeLeft({ until, label }: { until: UserBonus['expiry']; label: string }) {
  // Without a number of days the difference counts as 0 days. Left undefined, the comparison below
  // would be false and the line could not turn urgent.
  const { title, diffDays = 0 } = getTimeDiff('current', until);
  return <TileLine isUrgent={diffDays <= MIN_DAYS_TO_SHOW_RED_EXPIRY} text={`${label} ${title}`} />;
}
