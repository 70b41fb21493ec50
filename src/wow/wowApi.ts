import { API_TIMEOUTS } from '@/constants/timing';
import { WOW_THEME } from '@/constants/wow';
import {
  GET_HOF_DATA,
  GET_WOW_DATA,
  GET_WOW_STATE,
  LOTTIE_ACTIONS,
  SET_WOW_THEME,
} from '@/core/actionTypes';
import { promiseCreator, read } from '@/core/api/apiCreator';
import { download, type FileName } from '@/core/api/download';

export const getWowData = () => read(GET_WOW_DATA, '/wow/userData');

export const getWowState = () => read(GET_WOW_STATE, '/wow/v2/config');

export const getHofData = () => read(GET_HOF_DATA, '/wow/hofData');

/** Animations are large, and the page does without them until they come. */
const animation =
  <Name extends FileName>(action: Name) =>
  (url: string) =>
    download(action, url, API_TIMEOUTS.getWowLottie);

export const getWowLottie = animation(LOTTIE_ACTIONS.getWowLottie);
export const getWowDiwaliLotties = animation(LOTTIE_ACTIONS.getWowDiwaliLotties);

export const setWowTheme = (theme: string = WOW_THEME.default) =>
  promiseCreator({ type: SET_WOW_THEME, payload: theme });
