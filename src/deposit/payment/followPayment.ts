import { sleep } from '@/utils/callbacks';
import type { GatewayEvent } from '../depositRecords';
import { gatewayResults, storeGatewayResult } from './hyperSdkBridge';
import type { HyperSdkRequest } from './hyperSdkPayloads';
import { isOpen, isUndecided, updateJuspayStatus } from './orderStatus';

const MINUTE = 60_000;

/** When the server is asked about a payment of which the gateway says nothing. */
const GAPS_MS = [20_000, 40_000, ...new Array<number>(14).fill(MINUTE)];

/** A bank's page or a UPI app may take the player this long. */
const PATIENCE_MS = 3 * MINUTE;

/**
 * Waits for the end of a payment that is about to be handed to the gateway. The gateway may never
 * answer, or not readably; then the server knows more. Tells when the player should no longer look at
 * a spinner.
 */
export function followPayment(
  { requestId, payload: { action, orderId } }: HyperSdkRequest,
  onUndecided: () => void,
): Promise<GatewayEvent> {
  const sent: GatewayEvent = { event: 'process_result', requestId, payload: { action, orderId } };

  return new Promise((resolve) => {
    let isOver = false;
    const finish = (result: GatewayEvent) => {
      isOver = true;
      clearTimeout(impatience);
      stopHearing();
      stopHearingNoise();
      resolve(result);
    };

    const askServer = async () => {
      const verdict = await updateJuspayStatus(sent);
      if (!isOver && !isOpen(verdict)) storeGatewayResult({ ...sent, ...verdict });
    };

    const askNowAndThen = async () => {
      for (const gap of GAPS_MS) {
        await sleep(gap);
        if (isOver) return;
        await askServer();
      }
    };

    const impatience = setTimeout(onUndecided, PATIENCE_MS);
    const stopHearingNoise = gatewayResults.on('unreadable', askServer);
    const stopHearing = gatewayResults.on('result', (result) => {
      if (result.requestId !== requestId) return;
      if (isUndecided(result)) onUndecided();
      else finish(result);
    });
    void askNowAndThen();
  });
}
