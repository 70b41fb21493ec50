/*
 * Builds the action that shows or hides the KYC prompt; texts left out become empty, so hiding
 * also blanks the previous ones.
 */
import { SET_VERIFY_KYC_MODAL_VISIBILITY } from '@/core/actionTypes/uiActionTypes';
import { promiseCreator } from '@/core/api/apiCreator';

export const setVerifyKYCModalVisibility = (
  isVisible: boolean,
  message = '',
  source = '',
  title = '',
  cta = '',
  kycTab = '',
) =>
  promiseCreator({
    type: SET_VERIFY_KYC_MODAL_VISIBILITY,
    payload: { isVisible, message, source, title, cta, kycTab },
  });
