import { serverNow } from '@/foundation/serverClock';
import { onAppStateChange } from '@/platform/appState';
import { sleep } from '@/utils/callbacks';
import type { GatewayEvent, OpenPayment } from '../depositRecords';
import { gatewayResults } from './hyperSdkBridge';
import { keepOpenPayment, onPaymentsRead } from './openPayments';
import { isBegun, isUndecided, isUnheard, updateJuspayStatus } from './orderStatus';

const MINUTE = 60_000;

/** After what time the server is asked next about a payment of this age, of which the gateway says nothing. */
function gapAt(age: number): number {
  if (age < MINUTE) return MINUTE / 3;
  // Banks that have not decided by then may take days.
  return age < 15 * MINUTE ? MINUTE : 10 * MINUTE;
}

/** A bank's page or a UPI app may take the player this long. */
const PATIENCE_MS = 3 * MINUTE;

/** So long the player may still begin what the gateway has shown them. */
const PAYABLE_MS = 30 * MINUTE;

/** The player, as long as they look at a spinner until the payment ends. */
interface Watcher {
  isThere: () => boolean;
  /** They should look at it no longer. Told what was heard last, and again when more is heard. */
  onUndecided: (latest: GatewayEvent) => void;
}

/**
 * Waits for the end of a payment that the gateway has, or is about to get. It may never answer, or not
 * readably; then the server knows more.
 */
export function followPayment(payment: OpenPayment, watcher?: Watcher): Promise<GatewayEvent> {
  const { requestId, orderId, action, sentAt } = payment;
  const sent: GatewayEvent = { event: 'process_result', requestId, payload: { action, orderId } };
  const age = () => serverNow() - sentAt;

  return new Promise((resolve) => {
    let known = payment;
    let latest = sent;
    let isLate = false;
    let isOver = false;

    const finish = (result: GatewayEvent) => {
      isOver = true;
      clearTimeout(impatience);
      for (const stopListening of listeners) stopListening();
      resolve(result);
    };
    const stayOpen = () => {
      const isTold = isLate || known.isAnswered;
      const isWithBank = isUndecided(latest) && !isUnheard(latest);
      if (isTold || isWithBank) {
        known = { ...known, isUndecided: true };
        keepOpenPayment(known);
      }
      if (isTold && watcher?.isThere()) watcher.onUndecided(latest);
    };
    const weigh = (result: GatewayEvent) => {
      if (isOver) return;
      latest = result;
      const mayBegin = !isBegun(result) && !known.isAnswered && age() < PAYABLE_MS;
      if (mayBegin || isUndecided(result)) stayOpen();
      else finish(result);
    };

    const askServer = async () => weigh({ ...sent, ...(await updateJuspayStatus(sent)) });
    const askNowAndThen = async () => {
      if (watcher) await sleep(gapAt(0));
      while (!isOver) {
        await askServer();
        await sleep(gapAt(age()));
      }
    };

    const impatience = setTimeout(() => {
      isLate = !!watcher?.isThere();
      stayOpen();
    }, PATIENCE_MS);
    const listeners = [
      gatewayResults.on('result', (result) => {
        if (result.requestId !== requestId) return;
        known = { ...known, isAnswered: true };
        weigh(result);
      }),
      gatewayResults.on('unreadable', askServer),
      onPaymentsRead(askServer),
      onAppStateChange((activity) => {
        if (activity === 'active') void askServer();
      }),
    ];
    void askNowAndThen();
  });
}
