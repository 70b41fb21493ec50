import { createElement } from 'react';
import { create } from 'react-test-renderer';
import { combineReducers } from 'redux';
import { useVoterIdSubmission } from '@/address/voterId/useVoterIdSubmission';
import { VARIABLE_REWARDS_DEFAULT } from '@/constants/rewards';
import { isSuccess } from '@/core/api/firstError';
import { getUserSummary } from '@/core/api/userApi';
import { getPacks } from '@/deposit/depositApi';
import { getUPIPayload, type OrderToPay } from '@/deposit/payment/hyperSdkPayloads';
import { usePayment } from '@/deposit/payment/usePayment';
import { resumePayments } from '@/deposit/resumePayments';
import { useSuccessRefresh } from '@/deposit/success/useSuccessRefresh';
import ResourceController from '@/locale';
import { loadAllTexts } from '@/locale/tables/default';
import { LOCATION_OCCASIONS } from '@/location/occasions';
import { passLocationGate } from '@/location/passLocationGate';
import { useQuestSteps } from '@/quests/card/useQuestSteps';
import { useDlcClaim } from '@/quests/dlc/useDlcClaim';
import { getUserQuests } from '@/quests/questsApi';
import type { Quest } from '@/quests/questsRecords';
import { usePrize } from '@/rewards/surprises/usePrize';
import { getActiveScratchCards } from '@/rewards/variableRewardsApi';
import type { VariableReward } from '@/rewards/variableRewardsRecords';
import { store } from '@/store';
import { appReducers } from '@/store/appReducers';
import { withStore } from '@/store/withStore';
import { useWithdrawalCode } from '@/wallet/withdrawal/code/useWithdrawalCode';
import { useWithdrawalForm } from '@/wallet/withdrawal/form/useWithdrawalForm';
import { gameReducers } from '../../gameplay-sdk/store/gameReducers';
import { between } from '../random';
import { meanwhile } from '../time';
import { rest } from './errands/errand';

// Everything of the app that moves a player's money, without its pictures. It is loaded anew for each
// start of the app, as nothing outlives a process that was killed.

const reducer = combineReducers({ ...gameReducers, ...appReducers });
store.replaceReducer(reducer as unknown as Parameters<typeof store.replaceReducer>[0]);

/** What a screen shows now, until it is closed. */
interface Shown<Value> {
  readonly now: Value;
  close(): void;
}

const Screen = withStore(
  ({ useScreen, take }: { useScreen: () => unknown; take: (value: unknown) => void }) => {
    take(useScreen());
    return null;
  },
);

function show<Value>(useScreen: () => Value): Shown<Value> {
  let now: unknown;
  const take = (value: unknown) => {
    now = value;
  };
  const screen = create(createElement(Screen, { useScreen, take }));
  return {
    get now() {
      return now as Value;
    },
    close: () => screen.unmount(),
  };
}

export const openPaymentModes = () => show(usePayment);
export const openSuccess = () => show(useSuccessRefresh);
export const openWithdrawal = () => show(useWithdrawalForm);
export const openWithdrawalCode = () => show(useWithdrawalCode);
export const openDailyReward = (onClaimed: () => void) =>
  show(() => useDlcClaim({ isGametableQuest: false, onClaimed }));
export const openMission = (quest: Quest, onClaimed: () => void) =>
  show(() =>
    useQuestSteps(quest, {
      isGametableQuest: false,
      openModal: onClaimed,
      triggerCustomAction: () => {},
    }),
  );
export const openScratchCard = (reward: VariableReward) =>
  show(() => usePrize({ kind: 'ScratchCard', reward, isRevealed: true }));

export const openVoterIdForm = () => show(useVoterIdSubmission);
export * from './appForFriends';
export * from './appForTournaments';

const payBy = { mode: 'upiCollect', custVpa: 'asha@okaxis' } as const;
export const requestFor = (order: OrderToPay) =>
  getUPIPayload({ ...order, custVpa: payBy.custVpa });

/** What the app does once the player is in, who may be quicker than a cheap phone. */
export async function arrive() {
  const start = rest(between(0, 3000));
  await meanwhile(loadAllTexts());
  await start;
  await meanwhile(resumePayments());
}

/** Nothing while no answer comes. */
export const readPacks = (amount: number) =>
  store.dispatch(getPacks(amount)).then(
    ({ data }) => data.packs,
    () => [],
  );
export const readMissions = () =>
  store.dispatch(getUserQuests()).then(
    ({ data }) => data.quests,
    () => [],
  );
export const readScratchCards = () =>
  store
    .dispatch(getActiveScratchCards(VARIABLE_REWARDS_DEFAULT.GET_ALL_SCRATCH_CARDS_REQUEST_PARAMS))
    .then(
      ({ data }) => data.variableRewards ?? [],
      () => [],
    );

/** Whether the player may add cash where they are. */
export const mayDeposit = async () =>
  (await passLocationGate(LOCATION_OCCASIONS.deposit, async () => {})).answer === 'allowed';

/** Asks for the balance, as the wallet does when it opens; tells whether it came. */
export const refreshBalance = async () => isSuccess(await store.dispatch(getUserSummary()));

/** Rupees, as the wallet shows them. */
export const shownBalance = () => store.getState().userSummaryReducer.userSummary.realChips;

/** Whether a loader covers the whole app. */
export const isCovered = () => store.getState().loadingReducer.isLoading;

export const textOf = (key: string) => ResourceController.get(key);
