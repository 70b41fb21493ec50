import { HIDE_INFO_BEFORE_TOSS_ACTIONS } from '../foundation/constants/actionTypes';
import type { PreTossTable } from './records/overlays';
import { dispatchToStore } from './storeHolder';

/** What is not given stays as it was. */
export const setHidingInfoBeforeTossTableUiProperty = (
  tableId: number,
  data: Partial<PreTossTable>,
) => dispatchToStore(HIDE_INFO_BEFORE_TOSS_ACTIONS.setTableUiProperty, { tableId, data });

/** Without an animation nobody tries to fetch it again. */
export const setHidingInfoBeforeTossGameStartsLottie = (lottie: object | null) =>
  dispatchToStore(HIDE_INFO_BEFORE_TOSS_ACTIONS.setGameStartsLottie, { lottie });

export const setHidingInfoBeforeTossGameStartsImageUri = (imageUri: string | null) =>
  dispatchToStore(HIDE_INFO_BEFORE_TOSS_ACTIONS.setDefaultGameStartsImageUri, { imageUri });
