import type { RequestAction } from '@/foundation/http/followRequest';
import type { StoreAction } from '@/foundation/slicesFor';
import type { UPDATE_LOADING } from './actionTypes/uiActionTypes';

/**
 * What each plain action of the app carries, by its type. Every feature adds its own, beside the
 * reducer that answers them:
 *
 *     declare module '@/core/storeHolder' {
 *       interface StorePayloads {
 *         [SET_WOW_THEME]: string;
 *       }
 *     }
 */
export interface StorePayloads {
  [UPDATE_LOADING]: { isLoading: boolean; message: string; onBack?: () => void };
}

export type ActionType = keyof StorePayloads;

/** All that the app may dispatch. */
export type AppAction =
  | RequestAction
  | { [Type in ActionType]: { type: Type; payload: StorePayloads[Type] } }[ActionType];

interface HeldStore {
  dispatch(action: StoreAction): unknown;
  getState(): unknown;
}

// Selectors, action creators and the store itself need each other. Code that is older than the
// store reaches it here, at the moment of the call, so no module has to import the store.
let held: HeldStore | undefined;

export function holdStore(store: HeldStore): void {
  held = store;
}

export function heldStore(): HeldStore {
  if (!held) throw new Error('The store has not been created yet');
  return held;
}

export function dispatchToStore<Type extends ActionType>(
  type: Type,
  payload: StorePayloads[Type],
): void {
  heldStore().dispatch({ type, payload });
}
