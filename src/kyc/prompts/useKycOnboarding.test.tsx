/*
 * Mounts the onboarding hook on the real store, once before and once after a KYC record arrives,
 * and reads whether the prompt has opened.
 */
import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { API_STATE, GET_APP_CONFIG, GET_USER_KYC } from '@/core/actionTypes';
import { getVqPromotions } from '@/lobby/promotionsApi';
import { store } from '@/store';
import { setVerifyKYCModalVisibility } from '../promptActions';
import { useKycOnboarding } from './useKycOnboarding';

const receive = (request: string, payload: object) =>
  store.dispatch({ type: request + API_STATE.succeeded, payload } as never);

it('asks a new player for KYC when the lobby opens, until it is done', async () => {
  receive(GET_APP_CONFIG, { KycFeatureMetaInfo: { enableKYCMandatory: true } });
  // The hook asks only when the onboarding promotion is among these, so they must be loaded before
  // it mounts.
  await store.dispatch(getVqPromotions());
  const isAsked = async () => {
    // Without this the second call would find the prompt still open from the first.
    await store.dispatch(setVerifyKYCModalVisibility(false));
    renderHook(useKycOnboarding, { wrapper: (props) => <Provider store={store} {...props} /> });
    return store.getState().verifyKYCModalReducer.isVisible;
  };
  expect(await isAsked()).toBe(true);
  receive(GET_USER_KYC, { panStatus: 4, bankStatus: 4, upiStatus: 1 });
  expect(await isAsked()).toBe(false);
});
