/*
 * Mounting asks for the ways to pay and sets up the gateway SDK with its listener. Once the store
 * holds an answer with a customer id, that id initiates the SDK and refreshes the wallets. The
 * returned function merely dispatches the list request again.
 */
import { useCallback, useEffect, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { getJuspayList, refreshWalletByCustomerId } from '../depositApi';
import {
  addHyperSdkEventListener,
  HyperSdkCreateServices,
  InitiateHyperSdk,
  isHyperServicesNull,
  removeHyperSdkEventListener,
} from './hyperSdkBridge';
import { getSdkInitialisePayload } from './hyperSdkPayloads';

/**
 * Fetches the player's ways to pay, and introduces the player to the gateway. The answer asks for the
 * ways to pay anew.
 */
export function usePaymentMethods(): () => void {
  const dispatch = useAppDispatch();
  const loadMethods = useCallback(() => void dispatch(getJuspayList()).catch(noop), [dispatch]);
  useEffect(() => {
    if (isHyperServicesNull()) HyperSdkCreateServices();
    loadMethods();
    addHyperSdkEventListener();
    return removeHyperSdkEventListener;
  }, [loadMethods]);

  const methods = useAppSelector((state) => state.paymentReducer.juspayList.list.data);
  const isInitiated = useRef(false);
  useEffect(() => {
    if (!methods?.customerId) return;
    const { customerId } = methods;
    // The ref limits initiation to once per mount. The wallet refresh below has no such limit: it
    // runs again whenever `methods` changes and still names a customer.
    if (!isInitiated.current) void InitiateHyperSdk(getSdkInitialisePayload({ customerId }));
    isInitiated.current = true;
    dispatch(refreshWalletByCustomerId(customerId)).catch(noop);
  }, [dispatch, methods]);
  return loadMethods;
}
