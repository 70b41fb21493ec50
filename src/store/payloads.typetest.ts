import { GET_GEOSTATES_DATA, SET_ADD_CASH_OFFER_ID } from '@/core/actionTypes';
import { SET_ADD_CASH_MODAL_VISIBILITY, SHOW_INFO_MODAL } from '@/core/actionTypes/uiActionTypes';
import { promiseCreator, read } from '@/core/api/apiCreator';
import { dispatchToStore } from '@/core/storeHolder';
import { store } from '.';
import { apiSlice } from './apiSlice';
import { fieldSlice, namedFieldSlice, recordSlice, resetBy, slice } from './slice';

// Never run: the type checker reads it, and complains where it would accept one of these mistakes.

// @ts-expect-error: a misspelt field
dispatchToStore(SET_ADD_CASH_MODAL_VISIBILITY, { isVisibel: true });
// @ts-expect-error: a missing field
promiseCreator({ type: SHOW_INFO_MODAL, payload: { isVisible: true } });
// @ts-expect-error: a value of another type
store.dispatch({ type: SET_ADD_CASH_OFFER_ID, payload: '7' });
// @ts-expect-error: an action that no feature has declared
dispatchToStore('SET_NOTHING', undefined);

const hidden = { isVisible: false };
const reducer = fieldSlice({ offerId: 0 }, { [SET_ADD_CASH_OFFER_ID]: 'offerId' });

// @ts-expect-error: a field that the payload lacks
slice(hidden, { [SET_ADD_CASH_MODAL_VISIBILITY]: ({ isVisibel }) => ({ isVisible: isVisibel }) });
// @ts-expect-error: a field that the state lacks
slice(hidden, { [SET_ADD_CASH_MODAL_VISIBILITY]: ({ isVisible }) => ({ isVisibel: isVisible }) });
// @ts-expect-error: a field of another type
fieldSlice({ offerId: '' }, { [SET_ADD_CASH_OFFER_ID]: 'offerId' });
// @ts-expect-error: a field of another name
namedFieldSlice({ isOpen: false }, { [SET_ADD_CASH_MODAL_VISIBILITY]: 'isOpen' });
// @ts-expect-error: a record without one of its fields
recordSlice(SHOW_INFO_MODAL, { isVisible: false, message: '' });
// @ts-expect-error: an action that no feature has declared
slice(hidden, { SET_NOTHING: () => hidden });
// @ts-expect-error: the same, where it empties the state
resetBy('SET_NOTHING', reducer);

const states = { loading: 'isLoading', data: 'states', errors: 'stateErrors' } as const;

// @ts-expect-error: an address that no feature has declared for this request
read(GET_GEOSTATES_DATA, '/app/geoStates');
// @ts-expect-error: a reply that the slice does not hold as it is
apiSlice(GET_GEOSTATES_DATA, { ...states, initial: { allowed: [''] } });
apiSlice(GET_GEOSTATES_DATA, {
  ...states,
  initial: [''],
  // @ts-expect-error: a field that the reply lacks
  keep: (reply) => reply?.allowdStates ?? [],
});
