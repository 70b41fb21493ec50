import type { StoreAction } from '@/foundation/slicesFor';
import type { SdkState } from './gameReducers';
import type { Payloads } from './payloads';

interface HeldStore {
  dispatch(action: StoreAction): unknown;
  getState(): SdkState;
}

let held: HeldStore | undefined;

/** The store that the SDK works on: the host's, or the SDK's own where no host has one. */
export const GamePlayReduxStore = {
  /** The last store wins. */
  setInstance(store: HeldStore) {
    held = store;
  },

  hasInstance: () => held !== undefined,

  getInstance(): HeldStore {
    if (!held) throw new Error('No store has been given to the gameplay SDK yet');
    return held;
  },
};

/** Changes the store at once: when this returns, every slice has the news. */
export function dispatchToStore<Type extends keyof Payloads>(type: Type, payload: Payloads[Type]) {
  GamePlayReduxStore.getInstance().dispatch({ type, payload });
}
