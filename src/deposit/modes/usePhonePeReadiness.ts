import { useEffect, useState } from 'react';
import { noop } from '@/utils/callbacks';
import { gatewayResults, NonTxnHyperSdkProcess } from '../payment/hyperSdkBridge';
import { getPhonePeIsDeviceReadyPayload } from '../payment/hyperSdkPayloads';

/** Whether the PhonePe app on this phone can take a payment; taken for granted until it has answered. */
export function usePhonePeReadiness(isEnabled: boolean): boolean {
  const [isReady, setIsReady] = useState(true);
  useEffect(() => {
    if (!isEnabled) return;
    const question = getPhonePeIsDeviceReadyPayload();
    const stopListening = gatewayResults.on('result', ({ requestId, payload }) => {
      if (requestId === question.requestId) setIsReady(Boolean(payload?.status));
    });
    NonTxnHyperSdkProcess(question).catch(noop);
    return stopListening;
  }, [isEnabled]);
  return isReady;
}
