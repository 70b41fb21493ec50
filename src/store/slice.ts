import type { ActionType, RequestAction, StoreAction, StorePayloads } from '@/core/storeHolder';
import { lookUp } from '@/foundation/lookUp';

export type Slice<State> = (state: State | undefined, action: StoreAction) => State;

type Fold<State> = (payload: never, state: State, action: StoreAction) => Partial<State>;

/** What the steps of a request change. */
export type RequestFolds<State> = { [Step in RequestAction['type']]?: Fold<State> };

/** What each action changes, by its type; the rest of the record stays. */
type Folds<State> = RequestFolds<State> & {
  [Type in ActionType]?: (payload: StorePayloads[Type], state: State) => Partial<State>;
};

/**
 * A slice that answers to a few actions and gives back the very same record for all others, so that
 * nothing draws again. The state also holds functions and large drawings, which is why no library
 * freezes or copies it.
 */
export const slice =
  <State extends object>(initial: State, folds: Folds<State>): Slice<State> =>
  (state = initial, action) => {
    const fold = lookUp(folds as Record<string, Fold<State>>, action.type);
    return fold ? { ...state, ...fold(action.payload as never, state, action) } : state;
  };

type RecordOf<Type extends ActionType> = StorePayloads[Type] & object;

/** One action fills the whole record; a field that its payload lacks becomes absent. */
export const recordSlice = <Type extends ActionType>(
  type: Type,
  initial: RecordOf<Type>,
): Slice<RecordOf<Type>> =>
  slice(initial, {
    [type as string]: (payload: Partial<RecordOf<Type>> = {}) =>
      Object.fromEntries(
        Object.keys(initial).map((field) => [field, payload[field as keyof RecordOf<Type>]]),
      ) as Partial<RecordOf<Type>>,
  });

/** The names under which `Takes` has something that this payload can fill. */
type FieldFor<Takes, Payload> = {
  [Field in keyof Takes]-?: Payload extends Takes[Field] ? Field : never;
}[keyof Takes];

/** Each action changes one field, to what is read from its payload. */
const oneFieldEach = <State extends object, Payload>(
  initial: State,
  fields: { [Type in ActionType]?: keyof State },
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
  fields: { [Type in ActionType]?: FieldFor<State, StorePayloads[Type]> },
): Slice<State> => oneFieldEach(initial, fields, (payload) => payload);

/** Each action carries one field under the field's own name. */
export const namedFieldSlice = <State extends object>(
  initial: State,
  fields: {
    [Type in ActionType]?: FieldFor<
      { [Field in keyof State]: Pick<State, Field> },
      StorePayloads[Type]
    >;
  },
): Slice<State> =>
  oneFieldEach(initial, fields, (payload: Partial<State> | undefined, field) => payload?.[field]);

/** Starts the slice afresh on one more action. */
export const resetBy =
  <State>(type: ActionType, reducer: Slice<State>): Slice<State> =>
  (state, action) =>
    reducer(action.type === type ? undefined : state, action);
