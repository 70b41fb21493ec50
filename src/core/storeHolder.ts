export type StoreAction = {
  type: string;
  payload?: unknown;
  errors?: unknown;
  extraParams?: Record<string, unknown>;
};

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

export function dispatchToStore(type: string, payload?: unknown): void {
  heldStore().dispatch({ type, payload });
}
