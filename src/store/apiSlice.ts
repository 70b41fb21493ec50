import { API_STATE } from '@/core/actionTypes';
import type { ReplyTo, RequestName } from '@/core/api/replies';
import type { ApiFailure } from '@/core/api/types';
import { keepEqual } from '@/foundation/keepEqual';
import type { StoreAction } from '@/foundation/slicesFor';
import { withoutNulls } from '@/foundation/withoutNulls';
import { type RequestFolds, type Slice, slice } from './slice';

/** Null while all went well, and otherwise what `firstError` reads. */
export type RequestErrors = ApiFailure | null;

type ApiState<Loading extends string, Data extends string, Errors extends string, Value> = Record<
  Loading,
  boolean
> &
  Record<Data, Value> &
  Record<Errors, RequestErrors>;

type Keep<Reply, Value> = (reply: Reply | null | undefined, held: Value) => Value;

interface ApiSlice<
  Reply,
  Loading extends string,
  Data extends string,
  Errors extends string,
  Value,
> {
  loading: Loading;
  isLoadingAtFirst?: boolean;
  data: Data;
  errors: Errors;
  initial: Value;
  /** When an old failure is forgotten: as the request starts, unless told otherwise. */
  forgetErrors?: 'onStart' | 'onSuccess' | 'never';
  /** Old data is worth nothing while a request runs and after it failed. */
  dropData?: boolean;
  /** Keeps nulls too: they mean something here, or the places in a list count. */
  asItCame?: boolean;
  /** A field that a reply lacks is as it was in `initial`. */
  fillsGaps?: boolean;
  /**
   * A reply without this field counts as a failed request, where a screen would otherwise wait for ever.
   * Of a list, which must be there though it may be empty, it is the `length`.
   */
  needs?: keyof NonNullable<Reply>;
  /** What stays of a reply. Without a rule its data, and what was held before if it has none. */
  keep?: NoInfer<Keep<Reply, Value>>;
}

/** A reply that is not what the slice holds needs a rule. */
type Options<
  Name extends RequestName,
  Loading extends string,
  Data extends string,
  Errors extends string,
  Value,
> = ApiSlice<ReplyTo<Name>, Loading, Data, Errors, Value> &
  ([ReplyTo<Name>] extends [Value] ? unknown : { keep: NoInfer<Keep<ReplyTo<Name>, Value>> });

/** For lists that are read again and again: who shows them rests while nothing in them changes. */
export const keepUnchanged = <Value>(reply: Value | null | undefined, held: Value): Value =>
  keepEqual(held, reply ?? held);

/** How the three actions of a request change the fields that tell about it. */
export function apiFolds<
  Name extends RequestName,
  Loading extends string,
  Data extends string,
  Errors extends string,
  Value,
  State extends ApiState<Loading, Data, Errors, Value>,
>(request: Name, options: Options<Name, Loading, Data, Errors, Value>): RequestFolds<State> {
  const { loading, data, errors, initial, forgetErrors = 'onStart', dropData } = options;
  const { asItCame, fillsGaps, needs } = options;
  const keepReply = (reply: unknown, held: Value) => (reply as Value | null | undefined) ?? held;
  const keep: Keep<ReplyTo<Name>, Value> = options.keep ?? keepReply;
  const change = (fields: Record<string, unknown>) => fields as Partial<State>;
  const dropped = dropData && { [data]: initial };
  const fail = (failure: unknown) => change({ [loading]: false, ...dropped, [errors]: failure });

  return {
    [request + API_STATE.inProgress]: () =>
      change({
        [loading]: true,
        ...dropped,
        ...(forgetErrors === 'onStart' && { [errors]: null }),
      }),
    [request + API_STATE.succeeded]: (payload: ReplyTo<Name> | null | undefined, state: State) => {
      const reply = asItCame ? payload : withoutNulls(payload);
      if (needs && reply?.[needs] === undefined) return fail([]);
      return change({
        [loading]: false,
        [data]: keep(fillsGaps && reply ? { ...initial, ...reply } : reply, state[data]),
        ...(forgetErrors !== 'never' && { [errors]: null }),
      });
    },
    [request + API_STATE.failed]: (_payload: never, _state: State, action: StoreAction) =>
      fail(action.errors ?? []),
  };
}

/** The slice of one request: whether it runs, what it brought and how it failed. */
export function apiSlice<
  Name extends RequestName,
  Loading extends string,
  Data extends string,
  Errors extends string,
  Value,
>(
  request: Name,
  options: Options<Name, Loading, Data, Errors, Value>,
): Slice<ApiState<Loading, Data, Errors, Value>> {
  return slice(
    {
      [options.loading]: options.isLoadingAtFirst ?? false,
      [options.data]: options.initial,
      [options.errors]: null,
    } as ApiState<Loading, Data, Errors, Value>,
    apiFolds(request, options),
  );
}
