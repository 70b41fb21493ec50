/*
 * Builds the store actions that show or hide the three address prompts, and offers ready-made
 * calls that dispatch them. The tell functions go straight to the shared store, so code outside a
 * component can raise a prompt. They discard the result of the dispatch, so a caller has nothing
 * to await.
 */
import { VERIFICATION_INPROGRESS_MODAL_ACTION } from '@/constants/kyc';
import {
  SET_VERIFICATION_IN_PROGRESS_MODAL_VISIBILITY,
  SET_VERIFY_ADDRESS_DROP_MODAL_VISIBILITY,
  SET_VERIFY_ADDRESS_MODAL_VISIBILITY,
} from '@/core/actionTypes/uiActionTypes';
import { promiseCreator } from '@/core/api/apiCreator';
import ResourceController from '@/locale';
import { store } from '@/store';

const { addressVerificationInProgress, panVerificationInProgress } =
  VERIFICATION_INPROGRESS_MODAL_ACTION;

/**
 * Hiding needs only `false`: the defaults then send empty texts, and the prompt falls back to its
 * own wording when a text is empty.
 */
export const setVerifyAddressModalVisibility = (isVisible: boolean, message = '', title = '') =>
  promiseCreator({
    type: SET_VERIFY_ADDRESS_MODAL_VISIBILITY,
    payload: { isVisible, message, title },
  });

/** `handleCustomActionSuccess` is what the button does in place of starting the verification again. */
export const setVerifyAddressDropModalVisibility = (
  isVisible: boolean,
  heading = '',
  dec = '',
  cta = '',
  handleCustomActionSuccess?: () => void,
  source?: string,
) =>
  promiseCreator({
    type: SET_VERIFY_ADDRESS_DROP_MODAL_VISIBILITY,
    payload: { isVisible, heading, dec, cta, handleCustomActionSuccess, source },
  });

/**
 * Hiding without a code sends the address code, even when the prompt was about PAN.
 */
export const setVerificationInProgressModalVisibility = (
  isVisible: boolean,
  actionCode: number = addressVerificationInProgress,
  title = '',
  message = '',
) =>
  promiseCreator({
    type: SET_VERIFICATION_IN_PROGRESS_MODAL_VISIBILITY,
    payload: { isVisible, actionCode, title, message },
  });

const text = (name: string) => ResourceController.get(`AddressVerification.Modal.${name}`);

/**
 * Returns a function, so that the texts are looked up when the prompt is raised and not once when
 * the module loads.
 */
const askForPatience = (actionCode: number, title: string, message: string) => () =>
  void store.dispatch(
    setVerificationInProgressModalVisibility(true, actionCode, text(title), text(message)),
  );

export const tellAddressIsChecked = askForPatience(
  addressVerificationInProgress,
  'VerificationInProgressHeaderVoterId',
  'VerificationInProgressDecVoterId',
);

export const tellPanIsChecked = askForPatience(
  panVerificationInProgress,
  'VerificationInProgressHeaderPan',
  'VerificationInProgressDecVoterAfterPan',
);

/** Tells why a step has failed. The prompt leads back to the start. */
export const tellVerificationFailed = (reason = '', source?: string): void =>
  void store.dispatch(
    setVerifyAddressDropModalVisibility(
      true,
      ResourceController.get('AddressVerification.VoterId.ErrorModal.Header'),
      reason,
      '',
      undefined,
      source,
    ),
  );
