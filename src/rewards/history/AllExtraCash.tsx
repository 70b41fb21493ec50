/*
 * Shows the `instantCashes` of the bonus slice under one title, with a sheet for the entry that
 * was tapped. It is the slice that AllBonus reads too, but here a request is sent on a retry
 * alone, not on mounting. The cells for the two-column grid are put together by hand: a row for
 * the title, the entries, and a filler where the count is odd.
 */
import { useState } from 'react';
import { BONUS_HEADERS } from '@/constants/rewards';
import { REWARD_STATUS } from '@/constants/serverCodes';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { rewardImages } from '@/ui/images/rewardImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { COLORS } from '@/ui/theme';
import { getOldestExtraCashRewardDate } from '../rewardHistory';
import { getUserBonus } from '../rewardsApi';
import type { InstantCash } from '../rewardsRecords';
import { RewardGrid } from './RewardGrid';
import { RewardModalContent } from './RewardModalContent';
import { RewardTile, TileLine } from './RewardTile';

const textKeys = {
  extraCash: 'BonusCard.Title.ExtraCash',
  raraZara: 'BonusCard.Title.RaraZara',
  used: 'CashBackCard.ExtraCashUsed',
  raraZaraUsed: 'CashBackCard.RaraZaraUsed',
  claimed: 'BonusCard.Claimed',
  transaction: 'StatementLabels.TxnId',
  none: 'Rewards.Text.ZeroExtraCashtext',
  noRaraZara: 'Rewards.Text.ZeroRaraZaratext',
} as const;

/**
 * Two cells, so that the title has the first row to itself and the entries start on the left. The
 * second has no status, so the grid draws it blank.
 */
const title = [
  { header: BONUS_HEADERS.claimed, status: REWARD_STATUS.claimed },
  { header: BONUS_HEADERS.emptyClaimed },
];
/**
 * The grid uses the header as the key of such a cell, so this one needs another header than the
 * blank cell beside the title.
 */
const filler = { header: BONUS_HEADERS.emptyClaimedSecond };

/** All cash that the player was given. It can be played with at once, so all of it counts as claimed. */
export function AllExtraCash() {
  const texts = useResourceController(textKeys);
  const isTestUser = useIsTestUser();
  const { userBonusData, userBonusLoading, userBonusErrors } = useAppSelector(
    (state) => state.userBonusReducer,
  );
  const dispatch = useAppDispatch();
  // The list may be missing from the data; it then counts as empty.
  const entries = userBonusData.instantCashes ?? [];
  // Kept when the sheet closes, so that its content does not vanish while it slides away.
  const [opened, setOpened] = useState<InstantCash>();
  const [isOpen, setIsOpen] = useState(false);
  const open = (entry: InstantCash) => {
    setOpened(entry);
    setIsOpen(true);
  };
  // Fills the last row: 3 entries give 2 + 3 + 1 = 6 cells, and 4 entries give 2 + 4 = 6 with no
  // filler. Without entries the title alone would still make two cells, so the grid gets an empty
  // list instead and can show its spinner, error or empty picture.
  const rows = [...title, ...entries, ...(entries.length % 2 === 1 ? [filler] : [])];
  return (
    <>
      <RewardGrid<InstantCash>
        cells={entries.length > 0 ? rows : []}
        isLoading={userBonusLoading}
        hasFailed={userBonusErrors !== null}
        onRetry={() => void dispatch(getUserBonus())}
        since={getOldestExtraCashRewardDate(entries)}
        none={
          isTestUser
            ? { picture: rewardImages.zeroRaraZara, text: texts.noRaraZara }
            : { picture: rewardImages.zeroExtraCash, text: texts.none }
        }
        drawTile={(entry) => (
          <RewardTile amount={`₹${entry.amount ?? ''}`} isClaimed onPress={() => open(entry)}>
            <TileLine
              text={`${entry.amount ?? ''} ${isTestUser ? texts.raraZaraUsed : texts.used}`}
            />
          </RewardTile>
        )}
      />
      <BottomSheet isVisible={isOpen} handleClose={() => setIsOpen(false)}>
        {opened ? (
          <RewardModalContent
            item={{
              type: isTestUser ? texts.raraZara : texts.extraCash,
              amount: opened.amount ?? '',
              rewardState: { color: COLORS.success4, icon: 'GreenTick', value: texts.claimed },
              cardData: [{ leftHeader: texts.transaction, leftValue: opened.id }],
            }}
          />
        ) : null}
      </BottomSheet>
    </>
  );
}
