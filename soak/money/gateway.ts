import { AsyncResource } from 'node:async_hooks';
import { settlePayment } from '../../sandbox/api/orders';
import type { World } from '../../sandbox/world/world';
import type { GatewayRequest, PaymentGateway } from '../../src/platform/paymentGateway/types';
import { writeLog } from '../networkLog';
import { between, chance } from '../random';
import { belongingToNobody } from '../time';

/** After how many milliseconds the app hears each event, and in which words. */
type Manner = (event: string) => readonly [delay: number, event: string][];

const usual: Manner = (event) => [[0, event]];

/** The order of a payment as the gateway knows it: it takes the money. */
type Order = ReturnType<typeof settlePayment>;

const decide = () => {
  const luck = chance();
  if (luck < 0.75) return 'CHARGED';
  return luck < 0.9 ? 'AUTHENTICATION_FAILED' : 'ABANDONED';
};

/** The payment gateway: its half on the phone, which dies with the app, and its servers, which do not. */
export function openGateway(world: World) {
  const orders = new Map<string, Order>();
  const complaints: string[] = [];
  let manner = usual;

  /** The player takes their time with the bank's page or the UPI app. */
  function pay({ payload }: GatewayRequest, tell: (status: string) => void) {
    const { orderId = '', clientAuthToken = '' } = payload;
    if (orders.has(orderId)) complaints.push(`order ${orderId} was sent to the gateway twice`);
    belongingToNobody(() =>
      setTimeout(
        () => {
          const instrument = {
            kind: 'upiId',
            name: `${payload.custVpa}`,
            isToBeSaved: false,
            cardToken: '',
          } as const;
          const order = settlePayment(world, clientAuthToken, { state: decide(), instrument });
          orders.set(orderId, order);
          writeLog(`gateway: order ${orderId} is ${order.state}`);
          tell(order.state);
        },
        chance() < 0.1 ? between(60_000, 400_000) : between(500, 20_000),
      ),
    );
  }

  return {
    /** All that the app has sent here and the player has decided about. */
    orders,
    complaints: () => complaints.splice(0),

    behave(next: Manner = usual) {
      manner = next;
    },

    /** The native module of an app that starts. */
    createModule(emit: (event: string) => void): PaymentGateway {
      let hasServices = false;
      let isInitialised = false;
      const tell = (
        event: string,
        { requestId, service, payload }: GatewayRequest,
        status: string,
      ) => {
        const { action, orderId } = payload;
        const isGood = status === 'CHARGED' || status === 'SUCCESS';
        const text = JSON.stringify({
          event,
          requestId,
          service,
          payload: { action, orderId, status, otherInfo: {} },
          error: !isGood,
          ...(!isGood && { errorCode: status, errorMessage: 'The payment was not made' }),
        });
        for (const [delay, words] of manner(text)) setTimeout(emit, delay, words);
      };
      return {
        createHyperServices() {
          hasServices = true;
        },
        isNull: () => !hasServices,
        preFetch() {},
        isInitialised: async () => isInitialised,
        initiate(text) {
          isInitialised = true;
          tell('initiate_result', JSON.parse(text), 'SUCCESS');
        },
        process(text) {
          const request: GatewayRequest = JSON.parse(text);
          pay(
            request,
            AsyncResource.bind((status: string) => tell('process_result', request, status)),
          );
        },
        onBackPressed: () => false,
      };
    },
  };
}

export type Gateway = ReturnType<typeof openGateway>;
