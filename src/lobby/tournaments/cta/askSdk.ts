import type { Answer, RummyGameSDK } from '@gameplay-sdk';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';

/** Asks the gameplay SDK for something. Without an SDK the answer is no. */
export async function askSdk(answer: Answer, ask: (sdk: RummyGameSDK) => void): Promise<void> {
  const sdk = await getRummyGameSDKInstance();
  if (sdk) ask(sdk);
  else answer(false, { name: 'INTERNAL_ERROR' });
}
