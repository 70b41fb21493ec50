/*
 * Loads the player's bonuses when mounted and shows them as tiles in a grid, with a sheet for the
 * one that was tapped. The store's bonus slice feeds the grid: its data is sorted into titled
 * sections, and its loading and error fields choose what an empty grid shows. The grid hands each
 * tile the status of its section, and a tap passes bonus and status on to the sheet.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { rewardImages } from '@/ui/images/rewardImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { getOldestBonusRewardDate, SortedVQBonusArray } from '../rewardHistory';
import { getUserBonus } from '../rewardsApi';
import type { UserBonus } from '../rewardsRecords';
import { BonusCard } from './BonusCard';
import { BonusDetails, type BonusState } from './BonusDetails';
import { reportBonusOpened } from './historyReports';
import { RewardGrid } from './RewardGrid';

const textKeys = {
  none: 'Rewards.Text.ZeroBonustext',
  noRuvaRozo: 'Rewards.Text.ZeroRuvaRozotext',
} as const;

/** Every bonus of the player, with what playing has released of it. */
export function AllBonus() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const isTestUser = useIsTestUser();
  const { userBonusData, userBonusLoading, userBonusErrors } = useAppSelector(
    (state) => state.userBonusReducer,
  );
  // Stays while the sheet closes.
  const [opened, setOpened] = useState<{ bonus: UserBonus; status: BonusState }>();
  const [isOpen, setIsOpen] = useState(false);
  // `void` makes this return undefined, as an effect must not return a promise. The same function
  // serves as the retry.
  const load = useCallback(() => void dispatch(getUserBonus()), [dispatch]);
  useEffect(load, [load]);
  // Sorted again only when the slice brings new data, not when the sheet opens or closes.
  const cells = useMemo(() => SortedVQBonusArray(userBonusData), [userBonusData]);
  const open = (bonus: UserBonus, status: number) => {
    reportBonusOpened(bonus);
    // The cast takes the section's status on trust: BonusDetails has a look for four statuses and
    // no fallback for another number.
    setOpened({ bonus, status: status as BonusState });
    setIsOpen(true);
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
          <BonusCard item={bonus} status={status} openModal={() => open(bonus, status)} />
        )}
      />
      <BottomSheet isVisible={isOpen} handleClose={() => setIsOpen(false)}>
        {opened ? <BonusDetails {...opened} /> : null}
      </BottomSheet>
    </>
  );
}
