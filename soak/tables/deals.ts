import { EM_EVENTS, engineBus } from '../../gameplay-sdk/engine/eventBus';
import { pass } from '../time';

let dealt = 0;
engineBus.on(EM_EVENTS.processGameAnalyticsEvent, (event) => {
  if (event.eventName === 'gameStateChange' && event.currentState === 'toss') dealt++;
});

/** Lets the app play so many more deals. */
export async function play(deals: number) {
  const last = dealt + deals;
  while (dealt < last) await pass(1000);
}
