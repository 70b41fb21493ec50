/*
 * Runs slices as plain functions on a state and an action, and compares the state that comes back.
 * One table folds the start, success and failure of a request under the options for errors and old
 * data; another feeds incomplete replies to slices that differ in one option. The remaining tests
 * check which objects stay identical, and that a write slice drops its reply.
 */
import { DOWNLOAD_USER_STATEMENT, GET_GEOSTATES_DATA, UPDATE_USER } from '@/core/actionTypes';
import type { GeoStatesData } from '@/core/records/appConfig';
import { apiSlice, keepUnchanged } from './apiSlice';
import { writeSlice } from './writeSlice';

const slice = (options: { forgetErrors?: 'onStart' | 'onSuccess' | 'never'; dropData?: boolean }) =>
  apiSlice(DOWNLOAD_USER_STATEMENT, {
    loading: 'itLoading',
    data: 'it',
    errors: 'itErrors',
    initial: null as string | null,
    ...options,
  });

const refusal = [{ code: '1', message: 'No' }];
/**
 * Has old data and an old error together, so a case shows for both fields whether the action
 * touched them.
 */
const held = { itLoading: false, it: 'old', itErrors: refusal };
/**
 * The types are spelt out here, which pins the endings that `API_STATE` adds to the name of a
 * request.
 */
const started = { type: 'DOWNLOAD_USER_STATEMENT_IN_PROGRESS' };
const succeeded = { type: 'DOWNLOAD_USER_STATEMENT_SUCCEEDED', payload: 'new' };
const failed = { type: 'DOWNLOAD_USER_STATEMENT_FAILED', errors: refusal };

it.each([
  ['a start', {}, started, { itLoading: true, it: 'old', itErrors: null }],
  ['a success', {}, succeeded, { itLoading: false, it: 'new', itErrors: null }],
  ['a failure', {}, failed, { itLoading: false, it: 'old', itErrors: refusal }],
  [
    'a reply without data',
    {},
    { type: 'DOWNLOAD_USER_STATEMENT_SUCCEEDED' },
    { ...held, itErrors: null },
  ],
  ['a start that keeps errors', { forgetErrors: 'never' }, started, { ...held, itLoading: true }],
  ['a success that keeps errors', { forgetErrors: 'never' }, succeeded, { ...held, it: 'new' }],
  [
    'a start without old data',
    { dropData: true },
    started,
    { itLoading: true, it: null, itErrors: null },
  ],
  ['a failure without old data', { dropData: true }, failed, { ...held, it: null }],
] as const)('folds %s', (_what, options, action, expected) => {
  expect(slice(options)(held, action)).toEqual(expected);
});

/** One slice for each way to take a reply that lacks something. */
const fields = { loading: 'loading', data: 'held', errors: 'errors' } as const;
const options = { ...fields, initial: { allowedStates: [], bannedStates: [] } as GeoStatesData };
const ways = {
  plain: apiSlice(GET_GEOSTATES_DATA, options),
  fillsGaps: apiSlice(GET_GEOSTATES_DATA, { ...options, fillsGaps: true }),
  needs: apiSlice(GET_GEOSTATES_DATA, { ...options, needs: 'allowedStates' }),
  asItCame: apiSlice(GET_GEOSTATES_DATA, { ...options, asItCame: true }),
};
/**
 * Differs from `initial` by 'Goa', so a gap filled from `initial` can be told from data that was
 * kept.
 */
const old = { allowedStates: ['Goa'], bannedStates: [] };

// Nulls go first: `{ allowedStates: null }` becomes `{}`. For `fillsGaps` that is a gap, closed
// with the empty list of `initial`; for `needs` it is a failure, which keeps 'Goa' and sets the
// errors to `[]`. An empty list is no gap, so `needs` accepts it.
it.each([
  ['plain', { allowedStates: [null, 'Kerala'], x: null }, { allowedStates: ['Kerala'] }, null],
  ['plain', null, old, null],
  ['fillsGaps', { allowedStates: null }, { allowedStates: [], bannedStates: [] }, null],
  ['fillsGaps', null, old, null],
  ['needs', { allowedStates: [] }, { allowedStates: [] }, null],
  ['needs', { allowedStates: null }, old, []],
  ['needs', null, old, []],
  ['asItCame', { allowedStates: [null] }, { allowedStates: [null] }, null],
] as const)('a slice (%s) takes %j for %j', (way, payload, held, errors) => {
  const before = { loading: true, held: old, errors: null };
  const action = { type: `${GET_GEOSTATES_DATA}_SUCCEEDED`, payload };
  expect(ways[way](before, action)).toEqual({ loading: false, held, errors });
});

// Plain objects inherit 'constructor' and '__proto__', so a careless lookup of a fold by action
// type would find something there. Identity matters because the store's `subscribe` compares
// states with `===`.
it('gives back the very same record for any other action', () => {
  const reducer = slice({});
  for (const type of [
    'DOWNLOAD_USER_STATEMENT',
    'DOWNLOAD_USER_STATEMENT_ALL_SUCCEEDED',
    'constructor',
    '__proto__',
  ]) {
    expect(reducer(held, { type })).toBe(held);
  }
});

it('keeps what a list brings again', () => {
  const list = [{ id: 1, tags: ['new'] }, { id: 2 }];
  // The reply is built anew, so only a comparison by content can lead back to `list` itself.
  expect(keepUnchanged([{ id: 1, tags: ['new'] }, { id: 2 }], list)).toBe(list);
  const changed = keepUnchanged([{ id: 1, tags: ['new'] }, { id: 3 }], list);
  expect(changed).toEqual([{ id: 1, tags: ['new'] }, { id: 3 }]);
  expect(changed[0]).toBe(list[0]);
  expect(keepUnchanged(undefined, list)).toBe(list);
});

it('remembers of a change only how it went', () => {
  const reducer = writeSlice(UPDATE_USER, 'save');
  const start = reducer(undefined, { type: 'UPDATE_USER_IN_PROGRESS' });
  expect(start).toEqual({ saveInProgress: true, saveSuccess: false, saveErrors: null });
  // The payload must turn up in no field of the result.
  const saved = reducer(start, { type: 'UPDATE_USER_SUCCEEDED', payload: 'reply' });
  expect(saved).toEqual({ saveInProgress: false, saveSuccess: true, saveErrors: null });
  expect(reducer(saved, { type: 'UPDATE_USER_FAILED', errors: refusal })).toEqual({
    saveInProgress: false,
    saveSuccess: false,
    saveErrors: refusal,
  });
});
