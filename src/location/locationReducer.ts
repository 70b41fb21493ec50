import { LOCATION_PERMISSION_POP_UP_TYPE, type LocationPrompt } from '@/constants/location';
import { SET_PERMISSION_TYPE_POP_UP } from '@/core/actionTypes';
import { recordSlice } from '@/store/slice';

declare module '@/core/storeHolder' {
  interface StorePayloads {
    /** The question that the location sheet asks, and how its answer reaches whoever waits for it. */
    [SET_PERMISSION_TYPE_POP_UP]: {
      locationPermissionData: LocationPrompt;
      visiblity: boolean;
      rejectLocationPermission: (reason?: string) => void;
      resolveLocationPermission: () => void;
    };
  }
}

export const locationPermissionPopUpTypeReducer = recordSlice(SET_PERMISSION_TYPE_POP_UP, {
  locationPermissionData: { type: LOCATION_PERMISSION_POP_UP_TYPE.emptyState },
  visiblity: false,
  rejectLocationPermission: () => {},
  resolveLocationPermission: () => {},
});
