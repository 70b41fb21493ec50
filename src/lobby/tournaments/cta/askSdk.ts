import { type Answer, type Refusal, type RummyGameSDK, readRefusal } from '@gameplay-sdk';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';

interface SdkAnswer {
  isSuccess: boolean;
  refusal: Refusal;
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
