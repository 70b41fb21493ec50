import {
  JUSPAY_SERVICE_API,
  JUSPAY_TXN_TYPES,
  type JuspayTxnType,
  WALLET_MODE,
} from '@/constants/payments';
import { buildConfig } from '@/platform/build';
import { generateNanoId } from '@/platform/random/generateNanoId';
import type { GatewayPayload } from '../depositRecords';

export interface HyperSdkRequest {
  /** The gateway's answer carries it as well. */
  requestId: string;
  service: typeof JUSPAY_SERVICE_API;
  payload: GatewayPayload;
}

/** What the gateway needs of the order that is being paid. */
export interface OrderToPay {
  orderId: string;
  /** Lets whoever holds it pay the order; it is kept nowhere. */
  token: string;
}

/** A card as typed, or a saved one by its token. */
export interface CardDetails {
  cardNumber: string;
  cardExpMonth: string;
  cardExpYear: string;
  nameOnCard: string;
  cardSecurityCode: string;
  saveToLocker?: boolean;
  cardToken?: string;
}

/** The app's account at the payment gateway. */
const MERCHANT_ID = 'velquaron';
const CLIENT_ID = 'velquaron_android';

const PHONEPE_ON_ANDROID = 'ANDROID_PHONEPE';

const request = (payload: HyperSdkRequest['payload']): HyperSdkRequest => ({
  requestId: generateNanoId(),
  service: JUSPAY_SERVICE_API,
  payload,
});

/** Only an answer to one of these actions ends a payment. */
const transaction = (
  action: JuspayTxnType,
  { orderId, token }: OrderToPay,
  instrument: Record<string, unknown>,
) =>
  request({
    action,
    orderId,
    ...instrument,
    clientAuthToken: token,
    // The gateway closes its pages when they lead here.
    endUrls: [buildConfig.hosts.api],
  });

export const getCardPayload = ({
  cardDetails,
  ...order
}: OrderToPay & { cardDetails: CardDetails }) => {
  const { cardNumber, cardExpMonth, cardExpYear, nameOnCard, cardSecurityCode } = cardDetails;
  return transaction(JUSPAY_TXN_TYPES.CARD_TXN, order, {
    cardNumber,
    cardExpMonth,
    cardExpYear,
    nameOnCard,
    cardSecurityCode,
    saveToLocker: cardDetails.saveToLocker ?? false,
    cardToken: cardDetails.cardToken,
  });
};

/** Asks the player's bank to collect the money from a UPI id. */
export const getUPIPayload = ({ custVpa, ...order }: OrderToPay & { custVpa: string }) =>
  transaction(JUSPAY_TXN_TYPES.UPI_TXN, order, {
    custVpa,
    upiSdkPresent: false,
    displayNote: 'UPI Collect',
  });

/** Opens a UPI app for the payment. */
export const getUPIIntentPayload = ({
  appPackageId,
  ...order
}: OrderToPay & { appPackageId: string }) =>
  transaction(JUSPAY_TXN_TYPES.UPI_TXN, order, {
    upiSdkPresent: true,
    showLoader: false,
    payWithApp: appPackageId,
    displayNote: 'UPI Intent',
  });

export const getNetBankingPayload = ({ bankName, ...order }: OrderToPay & { bankName: string }) =>
  transaction(JUSPAY_TXN_TYPES.NB_TXN, order, { paymentMethod: bankName });

export const getWalletPaymentPayload = ({
  walletName,
  walletToken,
  ...order
}: OrderToPay & { walletName: string; walletToken: string }) =>
  transaction(JUSPAY_TXN_TYPES.WALLET_TXN, order, {
    paymentMethod: walletName,
    directWalletToken: walletToken,
  });

export const getPhonePeQcLitePayload = ({
  isDeviceReady,
  ...order
}: OrderToPay & { isDeviceReady: boolean }) =>
  transaction(JUSPAY_TXN_TYPES.WALLET_TXN, order, {
    paymentMethod: WALLET_MODE.PHONEPE,
    ...(isDeviceReady && { sdkPresent: PHONEPE_ON_ANDROID }),
  });

export const getPhonePeIsDeviceReadyPayload = () =>
  request({ action: 'isDeviceReady', sdkPresent: PHONEPE_ON_ANDROID });

export const getSdkInitialisePayload = ({ customerId }: { customerId: string }) =>
  request({
    action: 'initiate',
    merchantId: MERCHANT_ID,
    clientId: CLIENT_ID,
    customerId,
    environment: 'production',
  });

export const getSdkPrefetchPayload = () => request({ clientId: CLIENT_ID });
