import { shallowEqual } from 'react-redux';
import type { RequestAction } from './http/followRequest';
import { lookUp } from './lookUp';

/** All that a reducer may hear. */
export type StoreAction = Omit<RequestAction, 'type'> & { type: string };

export type Slice<State> = (state: State | undefined, action: StoreAction) => State;

type Fold<State> = (payload: never, state: State, action: StoreAction) => Partial<State>;

/** What the steps of a request change. */
export type RequestFolds<State> = { [Step in RequestAction['type']]?: Fold<State> };

/** What each action changes, by its type; the rest of the record stays. */
type Folds<State, Payloads> = RequestFolds<State> & {
  [Type in keyof Payloads]?: (payload: Payloads[Type], state: State) => Partial<State>;
};

/** The names under which `Takes` has something that this payload can fill. */
type FieldFor<Takes, Payload> = {
  [Field in keyof Takes]-?: Payload extends Takes[Field] ? Field : never;
}[keyof Takes];

const foldBy =
  <State extends object>(initial: State, folds: Record<string, Fold<State>>): Slice<State> =>
  (state = initial, action) => {
    const fold = lookUp(folds, action.type);
    if (!fold) return state;
    const next = { ...state, ...fold(action.payload as never, state, action) };
    return shallowEqual(next, state) ? state : next;
  };

/** Each action changes one field, to what is read from its payload. */
const oneFieldEach = <State extends object, Payload>(
  initial: State,
  fields: Record<string, keyof State>,
  read: (payload: Payload, field: keyof State) => unknown,
): Slice<State> =>
  foldBy(
    initial,
    Object.fromEntries(
      Object.entries(fields).map(([type, field]) => [
        type,
        (payload: Payload) => ({ [field]: read(payload, field) }) as Partial<State>,
      ]),
    ),
  );

/** Makes the slices of a store. `Payloads` says what each of its plain actions carries, by its type. */
export const slicesFor = <Payloads extends object>() => ({
  /**
   * A slice that answers to a few actions. For all others, and where nothing changes, it gives back
   * the very same record, so that nothing draws again. The state also holds functions and large
   * drawings, which is why no library freezes or copies it.
   */
  slice: <State extends object>(initial: State, folds: Folds<State, Payloads>): Slice<State> =>
    foldBy(initial, folds as Record<string, Fold<State>>),

  /** One action fills the whole record; a field that its payload lacks becomes absent. */
  recordSlice: <Type extends keyof Payloads & string>(
    type: Type,
    initial: Payloads[Type] & object,
  ): Slice<Payloads[Type] & object> =>
    foldBy(initial, {
      [type]: (payload: Partial<typeof initial> = {}) =>
        Object.fromEntries(
          Object.keys(initial).map((field) => [field, payload[field as keyof typeof initial]]),
        ) as Partial<typeof initial>,
    }),

  /** Each action puts its payload into one field. */
  fieldSlice: <State extends object>(
    initial: State,
    fields: { [Type in keyof Payloads]?: FieldFor<State, Payloads[Type]> },
  ): Slice<State> =>
    oneFieldEach(initial, fields as Record<string, keyof State>, (payload) => payload),

  /** Each action carries one field under the field's own name. */
  namedFieldSlice: <State extends object>(
    initial: State,
    fields: {
      [Type in keyof Payloads]?: FieldFor<
        { [Field in keyof State]: Pick<State, Field> },
        Payloads[Type]
      >;
    },
  ): Slice<State> =>
    oneFieldEach(
      initial,
      fields as Record<string, keyof State>,
      (payload: Partial<State> | undefined, field) => payload?.[field],
    ),

  /** Starts the slice afresh on one more action. */
  resetBy:
    <State>(type: keyof Payloads, reducer: Slice<State>): Slice<State> =>
    (state, action) =>
      reducer(action.type === type ? undefined : state, action),
});
