import type { StoreAction } from '@/core/storeHolder';

export type Slice<State> = (state: State | undefined, action: StoreAction) => State;

/** What each action changes, by its type; the rest of the record stays. */
export type Folds<State> = Record<
  string,
  (payload: never, state: State, action: StoreAction) => Partial<State>
>;

/**
 * A slice that answers to a few actions and gives back the very same record for all others, so that
 * nothing draws again. The state also holds functions and large drawings, which is why no library
 * freezes or copies it.
 */
export const slice =
  <State extends object>(initial: State, folds: Folds<State>): Slice<State> =>
  (state = initial, action) => {
    const fold = Object.hasOwn(folds, action.type) ? folds[action.type] : undefined;
    return fold ? { ...state, ...fold(action.payload as never, state, action) } : state;
  };

/** One action fills the whole record; a field that its payload lacks becomes absent. */
export const recordSlice = <State extends object>(type: string, initial: State): Slice<State> =>
  slice(initial, {
    [type]: (payload: Partial<State> = {}) =>
      Object.fromEntries(
        Object.keys(initial).map((field) => [field, payload[field as keyof State]]),
      ) as Partial<State>,
  });

/** Each action changes one field, to what is read from its payload. */
const oneFieldEach = <State extends object, Payload>(
  initial: State,
  fields: Record<string, keyof State>,
  read: (payload: Payload, field: keyof State) => unknown,
): Slice<State> =>
  slice(
    initial,
    Object.fromEntries(
      Object.entries(fields).map(([type, field]) => [
        type,
        (payload: Payload) => ({ [field]: read(payload, field) }) as Partial<State>,
      ]),
    ),
  );

/** Each action puts its payload into one field. */
export const fieldSlice = <State extends object>(
  initial: State,
  fields: Record<string, keyof State>,
): Slice<State> => oneFieldEach(initial, fields, (payload) => payload);

/** Each action carries one field under the field's own name. */
export const namedFieldSlice = <State extends object>(
  initial: State,
  fields: Record<string, keyof State>,
): Slice<State> =>
  oneFieldEach(initial, fields, (payload: Partial<State> | undefined, field) => payload?.[field]);

/** Starts the slice afresh on one more action. */
export const resetBy =
  <State>(type: string, reducer: Slice<State>): Slice<State> =>
  (state, action) =>
    reducer(action.type === type ? undefined : state, action);
