/*
 * Keeps one store record for each of the three address prompts, all hidden at the start. The
 * payload types are merged into StorePayloads under the action type that also names the slice, so
 * an action and its record share one shape. A field added to a prompt has to be added to its
 * payload type here and to its action creator.
 */
import {
  SET_VERIFICATION_IN_PROGRESS_MODAL_VISIBILITY,
  SET_VERIFY_ADDRESS_DROP_MODAL_VISIBILITY,
  SET_VERIFY_ADDRESS_MODAL_VISIBILITY,
} from '@/core/actionTypes/uiActionTypes';
import { recordSlice } from '@/store/slice';

declare module '@/core/storeHolder' {
  interface StorePayloads {
    /**
     * `source` and `cta` are optional because setVerifyAddressModalVisibility sends neither.
     */
    [SET_VERIFY_ADDRESS_MODAL_VISIBILITY]: {
      isVisible: boolean;
      message: string;
      title: string;
      source?: string;
      cta?: string;
    };
    [SET_VERIFY_ADDRESS_DROP_MODAL_VISIBILITY]: {
      isVisible: boolean;
      heading: string;
      dec: string;
      cta: string;
      handleCustomActionSuccess?: () => void;
      source?: string;
    };
    [SET_VERIFICATION_IN_PROGRESS_MODAL_VISIBILITY]: {
      isVisible: boolean;
      actionCode: number;
      title: string;
      message: string;
    };
  }
}

export const verifyAddressModalReducer = recordSlice(SET_VERIFY_ADDRESS_MODAL_VISIBILITY, {
  isVisible: false,
  message: '',
  source: '',
  title: '',
  cta: '',
});

export const verifyAddressDropModalReducer = recordSlice(SET_VERIFY_ADDRESS_DROP_MODAL_VISIBILITY, {
  isVisible: false,
  heading: '',
  dec: '',
  cta: '',
  handleCustomActionSuccess: undefined,
  source: undefined,
});

export const verificationInProgressModalReducer = recordSlice(
  SET_VERIFICATION_IN_PROGRESS_MODAL_VISIBILITY,
  { isVisible: false, actionCode: 0, title: '', message: '' },
);
