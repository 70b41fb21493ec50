import { JUSPAY_SERVICE_API } from '@/constants/payments';
import { paymentGateway } from '@/platform/paymentGateway';
import { randomBytes } from '@/platform/random';

/** The app's name at the payment gateway. */
const CLIENT_ID = 'velquaron_android';

const newRequestId = () => [...randomBytes(12)].map((byte) => byte.toString(36)).join('');

/** Lets the gateway fetch what it will need, long before the player pays. */
export const sdkPrefetch = (): void =>
  paymentGateway.preFetch(
    JSON.stringify({
      requestId: newRequestId(),
      service: JUSPAY_SERVICE_API,
      payload: { clientId: CLIENT_ID },
    }),
  );

export const isHyperServicesNull = (): boolean => paymentGateway.isNull();

export const HyperSdkCreateServices = (): void => paymentGateway.createHyperServices();
