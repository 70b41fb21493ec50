import type { Answer, RummyGameSDK } from '@gameplay-sdk';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { type JoinRefusal, readRefusal } from '../../joining/explainRefusal';

interface SdkAnswer {
  isSuccess: boolean;
  refusal: JoinRefusal;
}

/** Asks the gameplay SDK for something. Without an SDK the answer is no. */
export async function askSdk(ask: (sdk: RummyGameSDK, answer: Answer) => void): Promise<SdkAnswer> {
  const sdk = await getRummyGameSDKInstance();
  if (!sdk) return { isSuccess: false, refusal: { name: 'INTERNAL_ERROR' } };
  return new Promise((resolve) => {
    ask(sdk, (isSuccess, payload) =>
      resolve({ isSuccess, refusal: isSuccess ? {} : readRefusal(payload) }),
    );
  });
}
