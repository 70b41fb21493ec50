import { API_TIMEOUTS } from '@/constants/timing';
import { WOW_THEME } from '@/constants/wow';
import {
  GET_HOF_DATA,
  GET_WOW_DATA,
  GET_WOW_STATE,
  LOTTIE_ACTIONS,
  SET_WOW_THEME,
} from '@/core/actionTypes';
import { apiCreator, promiseCreator, withCatch } from '@/core/api/apiCreator';
import { download } from '@/core/api/download';
import type { HofData, WowConfig, WowFeatureEntry } from './wowRecords';

const read = <Data>(action: string, url: string) =>
  apiCreator<Data>({ action, url, retry: true, extraParams: withCatch });

export const getWowData = () =>
  read<{ wowData?: WowFeatureEntry[] }>(GET_WOW_DATA, '/wow/userData');

export const getWowState = () => read<{ wowState?: WowConfig }>(GET_WOW_STATE, '/wow/v2/config');

export const getHofData = () => read<HofData>(GET_HOF_DATA, '/wow/hofData');

/** Animations are large, and the page does without them until they come. */
const animation = (action: string) => (url: string) =>
  download(action, url, API_TIMEOUTS.getWowLottie);

export const getWowLottie = animation(LOTTIE_ACTIONS.getWowLottie);
export const getWowDiwaliLotties = animation(LOTTIE_ACTIONS.getWowDiwaliLotties);

export const setWowTheme = (theme: string = WOW_THEME.default) =>
  promiseCreator({ type: SET_WOW_THEME, payload: theme });
