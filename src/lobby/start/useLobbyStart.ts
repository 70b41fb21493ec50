/*
 * Starts the lobby's background work when its screen mounts and sends the load report a little
 * later. The opening effect registers the user type, starts a batch of requests that run side by
 * side, and puts off the report and the game preparation by fixed delays. Nothing is handed back
 * to the caller: results go through dispatched actions or into singletons such as UserInfo. The
 * helpers for KYC, referral code, reminders and event state each catch and log their own failure,
 * so one of them failing leaves the others running. A separate path asks for the highlight flags,
 * and only while the lobby has focus.
 */
import { prepareGamePlay } from '@gameplay-sdk';
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { MIXPANEL_LOBBY_LOAD_BUFFER_TIME, THREAD_DELAY } from '@/constants/timing';
import { WOW_STATES } from '@/constants/wow';
import { analyticManager, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS, MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { getAppHighlightFlags, getAppLocationConfig } from '@/core/api/appConfigApi';
import { getUserDetails } from '@/core/api/userApi';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { warmUpPayments } from '@/deposit/warmUpPayments';
import { quietly } from '@/foundation/http/followRequest';
import { getUserKYC } from '@/kyc/kycApi';
import { getReferralProgress } from '@/referral/referralApi';
import { fetchTableAnimations, getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { WOWImagesController } from '@/sdk-host/WOWImagesController';
import { type AppDispatch, useAppDispatch } from '@/store';
import {
  getLobbyBannersFromState,
  getRealGamesNumber,
  getUserSummaryFromState,
} from '@/store/selectors';
import { noop } from '@/utils/callbacks';
import { useLater } from '@/utils/useLater';
import { useNowAndOnReturn } from '@/utils/useNowAndOnReturn';
import { getUserType } from '@/utils/userType';
import { getWowState, setWowTheme } from '@/wow/wowApi';
import { getWowTheme } from './getWowTheme';

/**
 * Reads the store when it runs, not when it is scheduled, so banners and tickets that arrived
 * during the delay are counted.
 */
function reportLoad(): void {
  const { yes, no } = MIX_PANEL_ACTION_VALUE_CONSTANTS;
  // A summary without tickets is reported as `no`; the number of banners stays undefined, not 0,
  // while the banner data is absent.
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.Loadlobby, {
    tournamentTicketIcon: getUserSummaryFromState().userSummary.tickets?.active ? yes : no,
    noOfBanners: getLobbyBannersFromState()?.data?.lobby?.length,
    noOfGameVariants: getRealGamesNumber(),
    userType: getUserType(),
  });
}

async function fetchKyc(dispatch: AppDispatch): Promise<void> {
  try {
    // The await matters: without it a rejection would pass by this catch and never reach the log.
    await dispatch(getUserKYC());
  } catch (error) {
    Logger.write('Error while getting kyc in Lobby', error);
  }
}

async function fetchReferralCode(dispatch: AppDispatch): Promise<void> {
  try {
    const { data } = await dispatch(getUserDetails());
    // A reply without data throws on this line and ends in the same catch as a failed request,
    // leaving the stored referral code as it was.
    UserInfo.getInstance().setReferralCode(data.referralCode);
  } catch (error) {
    Logger.write('Lobby, getUserDetails promise rejected with error,', error);
  }
}

async function restoreReminders(): Promise<void> {
  try {
    const sdk = await getRummyGameSDKInstance();
    // Without an SDK instance the call is skipped and nothing is logged, as that isn't an error
    // here.
    await sdk?.getTournamentsRemindMeDetailsFromAsyncStorage();
  } catch (error) {
    Logger.write('Tournament reminders not restored', error);
  }
}

/** The event brings its colours to the lobby and its pictures to the table. */
async function fetchWowState(dispatch: AppDispatch): Promise<void> {
  try {
    const { data } = await dispatch(getWowState());
    // The theme is dispatched whatever state the event is in, while the pictures below are fetched
    // only for a live one. Because this is awaited first, a rejection here also skips the
    // pictures.
    await dispatch(setWowTheme(getWowTheme(data?.wowState?.meta?.themes)));
    if (data?.wowState?.wowState === WOW_STATES.live) {
      await WOWImagesController.getInstance().fetchGameplayImagesAndSetFlag();
    }
  } catch (error) {
    Logger.write('error getting wow state: Lobby', error);
  }
}

/**
 * Nothing here is awaited: each call starts its work and the next follows at once, so no request
 * may count on the result of one above it.
 */
function fetchAll(dispatch: AppDispatch): void {
  // A failure here is dropped without a log line, unlike those in the helpers above.
  dispatch(getAppLocationConfig()).catch(noop);
  void fetchKyc(dispatch);
  void fetchReferralCode(dispatch);
  void dispatch(getReferralProgress());
  void restoreReminders();
  void fetchTableAnimations();
  warmUpPayments();
  void fetchWowState(dispatch);
}

/** What is fetched and reported each time the lobby opens: after the login and after each game. */
export function useLobbyStart(): void {
  const dispatch = useAppDispatch();
  const later = useLater();
  // Runs once for each mount as long as `dispatch` and `later` keep their identity; a dependency
  // that changed with each render would repeat every fetch and the report.
  useEffect(() => {
    // Registered before the report is scheduled, since Mixpanel adds super properties only to
    // events tracked after the registration.
    analyticManager.MixPanelEvents.registerSuperProperties({ userType: getUserType() });
    later(reportLoad, MIXPANEL_LOBBY_LOAD_BUFFER_TIME);
    quietly(() => fetchAll(dispatch));
    later(prepareGamePlay, THREAD_DELAY.MEDIUM);
  }, [dispatch, later]);

  const isFocused = useIsFocused();
  // `isFocused` is a dependency so that the callback never holds an old value: under another
  // screen it does nothing, and on a change of focus it becomes a new function.
  const askForRedDots = useCallback(() => {
    if (isFocused) dispatch(getAppHighlightFlags()).catch(noop);
  }, [isFocused, dispatch]);
  useNowAndOnReturn(askForRedDots);
}
