import { showAlert } from '../alert';
import { emitNativeEvent } from '../nativeEvents';
import { askServices } from '../services/servicesHost';
import type { GatewayRequest, PaymentGateway } from './types';

interface Outcome {
  status: string | boolean;
  error?: string;
}

const instruments = new Map([
  ['cardTxn', 'Card'],
  ['nbTxn', 'Net banking'],
  ['upiTxn', 'UPI'],
  ['walletTxn', 'Wallet'],
]);

let hasServices = false;
let initialised = false;

export const standInGateway: PaymentGateway = {
  createHyperServices() {
    hasServices = true;
  },
  isNull: () => !hasServices,
  preFetch() {},
  isInitialised: async () => initialised,
  initiate(text) {
    initialised = true;
    send('initiate_result', JSON.parse(text), { status: 'SUCCESS' });
  },
  process: (text) => void answer(JSON.parse(text)),
  onBackPressed: () => false,
};

async function answer(request: GatewayRequest): Promise<void> {
  const instrument = instruments.get(request.payload.action ?? '');
  const outcome = instrument ? await pay(request, instrument) : { status: true };
  send('process_result', request, outcome);
}

/** The sandbox alone decides what the payment was worth; it hears the tester's choice first. */
async function pay({ payload }: GatewayRequest, instrument: string): Promise<Outcome> {
  const choice = await showAlert({
    title: 'Test payment',
    message: `${instrument}\nOrder ${payload.orderId}`,
    buttons: [
      { text: 'Decline', key: 'AUTHENTICATION_FAILED' },
      { text: 'Pay', key: 'CHARGED' },
    ],
  });
  const state = choice === 'dismissed' ? 'ABANDONED' : choice;
  try {
    const token = encodeURIComponent(payload.clientAuthToken ?? '');
    const { status } = await askServices<{ status: string }>(`/payments/${token}`, {
      state,
      ...instrumentOf(payload),
    });
    return status === 'CHARGED' ? { status } : { status, error: 'The payment was not made' };
  } catch {
    return { status: 'API_FAILURE', error: 'The payment service does not answer' };
  }
}

/** Only the ends of a card's number leave the app, and nothing else that pays. */
const masked = (cardNumber = ''): string => {
  const digits = cardNumber.replace(/[^\dX]/g, '');
  return `${digits.slice(0, 6)}-XXXXXX-${digits.slice(-4)}`;
};

/** What the payment is made with, as the services know it. */
function instrumentOf(payload: GatewayRequest['payload']) {
  const { action, cardNumber, cardToken, saveToLocker, directWalletToken, paymentMethod } = payload;
  const { payWithApp, custVpa } = payload;
  if (action === 'cardTxn') {
    return { kind: 'card', name: masked(cardNumber), cardToken, isToBeSaved: saveToLocker };
  }
  if (action === 'walletTxn') return { kind: 'wallet', name: directWalletToken ?? paymentMethod };
  if (action === 'nbTxn') return { kind: 'bank', name: paymentMethod };
  return payWithApp ? { kind: 'upiApp', name: payWithApp } : { kind: 'upiId', name: custVpa };
}

function send(event: string, { requestId, service, payload }: GatewayRequest, outcome: Outcome) {
  const { status, error } = outcome;
  const { action, orderId, payWithApp } = payload;
  const result = {
    event,
    requestId,
    service,
    payload: { action, orderId, payWithApp, status, otherInfo: {} },
    error: error !== undefined,
    ...(error !== undefined && { errorCode: status, errorMessage: error }),
  };
  emitNativeEvent('HyperEvent', JSON.stringify(result));
}
