/*
 * Brings the open and the claimed spins together from two store lists and hands them to
 * SurpriseHistory, which draws the grid and deals with loading, failure and emptiness. Tapping a
 * tile, or arriving with a promised reward, stores that spin and opens one of two modals: the
 * wheel for an active spin, the details for any other. The summary above the grid counts active
 * spins and totals the rupees won, and the number of spins is reported whenever it changes to
 * something other than zero.
 */
import { addRupees } from '@money';
import { useState } from 'react';
import {
  SURPRISE_REWARD_TYPE,
  VARIABLE_REWARD_STATE,
  VARIABLE_REWARDS_DEFAULT,
} from '@/constants/rewards';
import { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS, NAVIGATION_SCREENS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { rewardImages } from '@/ui/images/rewardImages';
import { ScratchCardsDetailsModal } from '../ScratchCardsDetailsModal';
import { SpinTheWheelModal } from '../SpinTheWheelModal';
import { arrangeRewardsInOrder, canStillBeOpened } from '../surpriseOrder';
import { reportSurprise } from '../surprises/surpriseReports';
import { useFreshSurprises } from '../useFreshSurprises';
import { refreshSpins } from '../variableRewardsApi';
import type { VariableReward, VariableRewardList } from '../variableRewardsRecords';
import { HeaderInfoContainer } from './HeaderInfoContainer';
import { SpinTheWheelCard } from './SpinTheWheelCard';
import { SurpriseHistory } from './SurpriseHistory';
import { useCountReport } from './useCountReport';

const textKeys = {
  name: 'VariableRewards.Text.SpinTheWheel',
  active: 'VariableRewards.Text.ActiveSpins',
  total: 'VariableRewards.Text.TotalRewards',
} as const;

const { ACTIVE, CLAIMED } = VARIABLE_REWARD_STATE;
/**
 * The two prize types that totalOf counts as rupees. A claimed bonus of 10 and claimed cash of 5
 * give 15, while a prize of another type adds nothing. A reward that is missing or not a number
 * counts as 0, so one odd record can't turn the whole total into NaN.
 */
const { BONUS, EXTRA_CASH } = SURPRISE_REWARD_TYPE;
const fromScreen = NAVIGATION_SCREENS[ROUTES.SpinTheWheelHistory];
/**
 * Stands in until the pools are known. Each lookup in it gives undefined, so no open spin passes
 * isWhole and none is offered before its segments are there.
 */
const noPool: VariableRewardList['rewardPool'] = {};

/**
 * Reads both lists afresh on each render and merges them into one ordered list, with a joint
 * loading and failure state.
 */
function useSpins() {
  const active = useAppSelector((state) => state.spinTheWheelActiveReducer);
  const claimed = useAppSelector((state) => state.spinTheWheelClaimedReducer);
  const { variableRewards: open, rewardPool = noPool } = active.variableRewardsActiveData;
  const { variableRewards: taken } = claimed.variableRewardsClaimedData;
  // A wheel can be offered only with its full set of segments: the pool under the spin's configId
  // must have exactly REWARD_POOL_SIZE entries. One more or one less hides the spin, as does a
  // missing pool.
  const isWhole = ({ configId }: VariableReward) =>
    rewardPool[configId]?.length === VARIABLE_REWARDS_DEFAULT.REWARD_POOL_SIZE;
  // Anew each time: a spin that has just been taken is open no more, before the next list says so.
  const playable = (open ?? []).filter((spin) => canStillBeOpened(spin) && isWhole(spin));
  // Only open spins are filtered; claimed ones need no pool, since their prize is already settled.
  // Either list may still be missing and then adds nothing.
  const spins = arrangeRewardsInOrder([...playable, ...(taken ?? [])]);
  // True while either list is on its way. SurpriseHistory shows its spinner only if there are no
  // spins yet, so the first list to arrive is drawn at once.
  const isLoading = active.variableRewardsActiveLoading || claimed.variableRewardsClaimedLoading;
  const hasFailed = !!active.variableRewardsActiveErrors || !!claimed.variableRewardsClaimedErrors;
  // Tells an unknown claimed list from an empty one: the summary gets no total in the first case
  // and ₹0 in the second.
  return { spins, rewardPool, isLoading, hasFailed, areClaimedKnown: !!taken };
}

/** Rupees that spins have brought, as bonus or cash. */
const totalOf = (spins: readonly VariableReward[]): number =>
  addRupees(
    ...spins
      .filter(({ state }) => state === CLAIMED)
      .map(({ allocatedReward }) => allocatedReward)
      .filter((prize) => prize?.rewardType === BONUS || prize?.rewardType === EXTRA_CASH)
      .map((prize) => Number(prize?.reward) || 0),
  );

/** The player's spins: those that can be taken, and what the others have brought. */
export function SpinTheWheelHistory() {
  const texts = useResourceController(textKeys);
  const isTestUser = useIsTestUser();
  const { spins, rewardPool, isLoading, hasFailed, areClaimedKnown } = useSpins();
  // An open wheel keeps its own segments, whatever the lists become.
  const [opened, setOpened] = useState<{ spin: VariableReward; pool: typeof rewardPool }>();
  // Kept apart from opened, so that closing hides the modal without taking away the spin it is
  // showing.
  const [isOpen, setIsOpen] = useState(false);
  useFreshSurprises();
  useCountReport(
    ANALYTIC_EVENTS.MixPanel.SpinTheWheelHistoryScreenLoad,
    'spinRewards',
    spins.length,
  );

  // Also passed to SurpriseHistory for a promised reward, which thus opens without the tap
  // reports.
  const open = (spin: VariableReward) => {
    // The spin is held as it was at this moment. When a later list brings it back as claimed,
    // opened.spin is still the active record, so the wheel modal isn't swapped for the details
    // modal under the player.
    setOpened({ spin, pool: rewardPool });
    setIsOpen(true);
  };
  // Opens first and reports after. A spin that is neither active nor claimed opens too, but sends
  // no event.
  const tap = (spin: VariableReward) => {
    open(spin);
    // An active spin sends two events, the click and the view; a claimed one sends only its view.
    if (spin.state === ACTIVE) {
      reportSurprise('SpinTheWheelClicked', { fromScreen });
      reportSurprise('ViewActiveSpinTheWheel', { fromScreen });
    } else if (spin.state === CLAIMED) {
      reportSurprise('ViewClaimedSpinTheWheel', { fromScreen });
    }
  };
  // Leaves opened in place; the next open replaces it.
  const close = () => setIsOpen(false);
  return (
    <>
      <SurpriseHistory
        rewards={spins}
        isLoading={isLoading}
        hasFailed={hasFailed}
        onTryAgain={refreshSpins}
        occasion={LOCATION_OCCASIONS.wheels}
        summary={
          <HeaderInfoContainer
            rewards={spins}
            activeRewardsCount={spins.filter(({ state }) => state === ACTIVE).length}
            activeRewardsText={texts.active}
            claimedRewardsCount={areClaimedKnown ? `₹${totalOf(spins)}` : undefined}
            claimedRewardsText={texts.total}
            icon={rewardImages.fortuneWheelIcon}
          />
        }
        emptyPicture={
          isTestUser ? rewardImages.fortuneWheelNoRewardsNew : rewardImages.fortuneWheelNoRewards
        }
        tileName={texts.name}
        drawTile={(spin) => <SpinTheWheelCard cardType={spin.state} data={spin} />}
        onTap={tap}
        open={open}
      />
      {opened?.spin.state === ACTIVE ? (
        <SpinTheWheelModal
          modalData={opened.spin}
          rewardPool={opened.pool}
          isVisible={isOpen}
          onClose={close}
        />
      ) : null}
      {opened && opened.spin.state !== ACTIVE ? (
        <ScratchCardsDetailsModal
          title={texts.name}
          data={opened.spin}
          type={opened.spin.state}
          isVisible={isOpen}
          handleClose={close}
        />
      ) : null}
    </>
  );
}
