/*
 * Takes the settings of two animations from the store, checks which of them are loaded already,
 * and dispatches a fetch for each that is switched on and still absent. An address doubles as the
 * signal to fetch: undefined means there is nothing to do.
 */
import { useEffect } from 'react';
import { Logger } from '@/core/logger';
import { useAppDispatch, useAppSelector } from '@/store';
import { getWowDiwaliLotties, getWowLottie } from '../wowApi';

/** Fetches the animations that the operator has switched on, once in a run of the app. */
export function useEventAnimations(): void {
  const dispatch = useAppDispatch();
  // The place in the list counts: the logo comes first, the festival second.
  const [logo, festival] = useAppSelector(
    (state) => state.lottieAnimationConfigReducer.lottieAnimationConfig.featureConfig?.wow ?? none,
  );
  const hasLogo = useAppSelector((state) => !!state.wowLottieReducer.wowLottie);
  const hasFestival = useAppSelector(
    (state) => !!state.wowDiwaliLottiesReducer.wowDiwaliLotties.cracker,
  );
  // Becomes undefined once the logo is in the store, so the effect below runs again and does
  // nothing. After a failure the address stays the same, and the effect does not repeat the
  // request by itself.
  const logoUrl = !hasLogo && logo?.isEnabled ? logo.url : undefined;
  const festivalUrl = !hasFestival && festival?.isEnabled ? festival.url : undefined;
  useEffect(() => {
    if (logoUrl) dispatch(getWowLottie(logoUrl)).catch(report);
  }, [logoUrl, dispatch]);
  useEffect(() => {
    if (festivalUrl) dispatch(getWowDiwaliLotties(festivalUrl)).catch(report);
  }, [festivalUrl, dispatch]);
}

/**
 * One shared array, because a new [] from each run of the selector would count as a changed value
 * and cause needless renders.
 */
const none: [] = [];

const report = (error: unknown) => Logger.write({ error }, 'error getting wow lottie');
