import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BONUS_TYPE, MIN_DAYS_TO_SHOW_RED_EXPIRY } from '@/constants/rewards';
import { REWARD_STATUS } from '@/constants/serverCodes';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { rewardImages } from '@/ui/images/rewardImages';
import { LinearProgress } from '@/ui/LinearProgress';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { COLORS, GREEN_PROGRESS_BAR_COLORS } from '@/ui/theme';
import { getPercentage, roundFee } from '@/utils/money';
import { getTimeDiff, modifyToFormat } from '@/utils/time';
import { getOldestBonusRewardDate, SortedVQBonusArray } from '../rewardHistory';
import { getUserBonus } from '../rewardsApi';
import type { UserBonus } from '../rewardsRecords';
import { reportBonusOpened } from './historyReports';
import { RewardGrid } from './RewardGrid';
import { type RewardDetailsItem, RewardModalContent } from './RewardModalContent';
import { RewardTile, TileLine } from './RewardTile';

const card = (name: string) => `BonusCard.${name}`;

const textKeys = {
  bonus: card('Title.Bonus'),
  ruvaRozo: card('Title.RuvaRozo'),
  active: card('Active'),
  upcoming: card('Upcoming'),
  claimed: card('Claimed'),
  expired: card('Missed'),
  redeemed: card('BonusRedeemed'),
  ruvaRozoRedeemed: card('RuvaRozoRedeemed'),
  expiresIn: card('ExpiresIn'),
  expiresOn: card('ExpiresOn'),
  expiredOn: card('ExpiredOn'),
  of: card('Text.Of'),
  transaction: 'StatementLabels.TxnId',
  none: 'Rewards.Text.ZeroBonustext',
  noRuvaRozo: 'Rewards.Text.ZeroRuvaRozotext',
} as const;

const states = {
  [REWARD_STATUS.active]: { name: 'active', color: COLORS.warning2, icon: 'YellowTick' },
  [REWARD_STATUS.upcoming]: { name: 'upcoming', color: '#42AAFF', icon: 'BlueTick' },
  [REWARD_STATUS.claimed]: { name: 'claimed', color: COLORS.success4, icon: 'GreenTick' },
  [REWARD_STATUS.expired]: { name: 'expired', color: COLORS.accent2, icon: 'Alert' },
} as const;

type Status = keyof typeof states;

/** Every bonus of the player, with what playing has released of it. */
export function AllBonus() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const isTestUser = useIsTestUser();
  const { userBonusData, userBonusLoading, userBonusErrors } = useAppSelector(
    (state) => state.userBonusReducer,
  );
  const [opened, setOpened] = useState<RewardDetailsItem>();
  const [isOpen, setIsOpen] = useState(false);
  const load = useCallback(() => void dispatch(getUserBonus()), [dispatch]);
  useEffect(load, [load]);
  const cells = useMemo(() => SortedVQBonusArray(userBonusData), [userBonusData]);

  const isRuvaRozo = ({ bonusType }: UserBonus) => isTestUser && bonusType === BONUS_TYPE.RUVAROZO;
  const redeemedLabel = (bonus: UserBonus) =>
    isRuvaRozo(bonus) ? texts.ruvaRozoRedeemed : texts.redeemed;
  const open = (bonus: UserBonus, status: number) => {
    reportBonusOpened(bonus);
    const { name, color, icon } = states[status as Status];
    setOpened({
      type: isRuvaRozo(bonus) ? texts.ruvaRozo : texts.bonus,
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
          leftHeader: redeemedLabel(bonus),
          leftValue: `${bonus.releasedAmount} ${texts.of} ${bonus.totalAmount}`,
        },
      ],
    });
    setIsOpen(true);
  };

  const expiryLine = ({ expiry }: UserBonus, status: number) => {
    if (status === REWARD_STATUS.claimed) return null;
    if (status === REWARD_STATUS.expired) {
      return <TileLine text={`${texts.expiredOn} ${modifyToFormat(expiry, 'DD MMM YYYY')}`} />;
    }
    const { title, diffDays = 0 } = getTimeDiff('current', expiry);
    return (
      <TileLine
        isUrgent={diffDays <= MIN_DAYS_TO_SHOW_RED_EXPIRY}
        text={`${texts.expiresIn} ${title}`}
      />
    );
  };
  return (
    <>
      <RewardGrid
        cells={cells}
        isLoading={userBonusLoading}
        hasFailed={userBonusErrors !== null}
        onRetry={load}
        since={getOldestBonusRewardDate(userBonusData)}
        none={
          isTestUser
            ? { picture: rewardImages.zeroRuvaRozo, text: texts.noRuvaRozo }
            : { picture: rewardImages.zeroBonus, text: texts.none }
        }
        drawTile={(bonus, status) => (
          <RewardTile
            amount={`₹${roundFee(bonus.totalAmount)}`}
            isClaimed={status === REWARD_STATUS.claimed}
            isMissed={status === REWARD_STATUS.expired}
            onPress={() => open(bonus, status)}
          >
            <TileLine text={`${bonus.releasedAmount} ${redeemedLabel(bonus)}`} />
            <LinearProgress
              progress={getPercentage(bonus.releasedAmount, bonus.totalAmount)}
              progressGradient={GREEN_PROGRESS_BAR_COLORS}
              progressBackground={COLORS.grey.lightGrey}
              progressBarStyle={styles.progress}
            />
            {expiryLine(bonus, status)}
          </RewardTile>
        )}
      />
      <BottomSheet isVisible={isOpen} handleClose={() => setIsOpen(false)}>
        {opened ? <RewardModalContent item={opened} /> : null}
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({ progress: { width: '100%', marginHorizontal: 0 } });
