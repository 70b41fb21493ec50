/*
 * Starts the work that follows a player's entry: the greeting of a first login, the stored
 * preferences, the help texts, the reports and, in the cash app, cards and payments. The tasks are
 * started one after another but not awaited, so none may count on an earlier one having finished.
 * What they fetch is dispatched to the store, not returned. The hall of fame has its own effect,
 * as it depends on what the store already holds.
 */
import { useEffect } from 'react';
import { AppFlavor } from '@/constants/appIdentity';
import { setPreferences } from '@/core/actions/sessionActions';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getUserfirstCashAppLoginStatus } from '@/core/api/userApi';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { readRemoteBoolean, readRemoteJson } from '@/core/remoteConfig';
import { gressoClient, sulvaneFeatures } from '@/core/services/gressoClient';
import { getCardTokenisationData } from '@/deposit/depositApi';
import { resumePayments } from '@/deposit/resumePayments';
import { quietly } from '@/foundation/http/followRequest';
import { ResourceControllerClasssHC } from '@/help/texts/ResourceControllerClasssHC';
import { getVqPromotions } from '@/lobby/promotionsApi';
import { buildConfig } from '@/platform/build';
import { getASPreferencesMap } from '@/profile/preferencesStorage';
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/store';
import {
  getAppConfigFromStore,
  getIsHallOfFameOffered,
  getUserSummaryFromState,
} from '@/store/selectors';
import { noop } from '@/utils/callbacks';
import { isEmptyObject } from '@/utils/empty';
import { getHofData } from '@/wow/wowApi';
import { bucketNameOf } from './experimentBuckets';

const isCash = buildConfig.FLAVOR === AppFlavor.cash;
/**
 * Read from the store at the moment of the call; a player without a summary of real chips counts
 * as 0.
 */
const addCashCount = () => getUserSummaryFromState().userSummary.realChips?.addCashCount || 0;

/** A first login to the cash app is greeted with a popup in the lobby. */
async function greetFirstLogin(dispatch: AppDispatch): Promise<void> {
  // The caller does not wait for this promise, so a failure of either request has to end here, in
  // the log.
  try {
    const { status, data } = await quietly(() => dispatch(getUserfirstCashAppLoginStatus()));
    if (status?.success && data?.isFirstCashLogin) await dispatch(getVqPromotions());
  } catch (error) {
    const text = 'Lobby, acGetUserfirstCashAppLoginStatus promise rejected with error,';
    Logger.write(text, error);
  }
}

async function restorePreferences(dispatch: AppDispatch): Promise<void> {
  await dispatch(setPreferences(await getASPreferencesMap()));
}

/**
 * Sends the same bucket name to both analytics services, so that their groups can be compared; the
 * practice app first reports one more flag from the remote config.
 */
function reportExperiments(): void {
  const userId = UserInfo.getInstance().getUserId();
  if (!isCash) {
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.Duveraredu, {
      isPracticeGamesWithDuverareduEnabled: readRemoteBoolean(
        'is_practice_games_with_duveraredu_visible',
      ),
      userId,
    });
  }
  const bucketName = bucketNameOf(
    getAppConfigFromStore(),
    readRemoteJson('ulmarc_experiments_old'),
    addCashCount(),
  );
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.ABTestFeatureBucket, { bucketName });
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.ABTestFeatureBucket, {
    userId,
    bucketName,
  });
}

function useHallOfFame(): void {
  const dispatch = useAppDispatch();
  // Selected as a boolean, so the effect runs again when the data turns from empty to filled or
  // back, not with each change inside it.
  const isEmpty = useAppSelector((state) => isEmptyObject(state.hofDataReducer.hofData));
  useEffect(() => {
    if (isEmpty && getIsHallOfFameOffered()) quietly(() => dispatch(getHofData())).catch(noop);
  }, [isEmpty, dispatch]);
}

/** What is done once for a player who has come in. */
export function useArrival(): void {
  const dispatch = useAppDispatch();
  // The store's dispatch stays the same between renders, so this runs once for each mount.
  useEffect(() => {
    void greetFirstLogin(dispatch);
    gressoClient.recordSulvaneEvents(sulvaneFeatures.appStackLoad);
    void restorePreferences(dispatch);
    void ResourceControllerClasssHC.init();
    reportExperiments();
    // What follows is for the cash app alone; a practice build stops here.
    if (!isCash) return;
    quietly(() => dispatch(getCardTokenisationData())).catch(noop);
    void resumePayments();
  }, [dispatch]);
  useHallOfFame();
}
