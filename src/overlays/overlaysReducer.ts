import { bonusHourBubbleConstants, runningGamesBubbleConstants } from '@/constants/layout';
import { LOCATION_PERMISSION_POP_UP_TYPE, type LocationPrompt } from '@/constants/location';
import { type GAME_PLAY_ROOM, SET_PERMISSION_TYPE_POP_UP } from '@/core/actionTypes';
import {
  SET_ADD_CASH_MODAL_VISIBILITY,
  SET_UPDATE_DISPLAY_NAME_MODAL_VISIBILITY,
  SET_VERIFICATION_IN_PROGRESS_MODAL_VISIBILITY,
  SET_VERIFY_ADDRESS_DROP_MODAL_VISIBILITY,
  SET_VERIFY_ADDRESS_MODAL_VISIBILITY,
  SET_VERIFY_KYC_MODAL_VISIBILITY,
  SHOW_INSUFFICIENT_BALANCE,
  UPDATE_BONUS_HOUR_BUBBLE_COORDINATES,
  UPDATE_RUNNING_GAMES_BUBBLE_COORDINATES,
} from '@/core/actionTypes/uiActionTypes';
import type { AppEvents } from '@/core/appEventEmitter';
import { fieldSlice, recordSlice, slice } from '@/store/slice';

interface LowBalanceNotice {
  isVisible: boolean;
  message: string;
  /** "cash" offers a deposit, "ticket" only informs. */
  balanceType: string;
  source?: string;
}

type WaitingEvent = 'joinGame' | 'joinTournament' | 'joinPrivateTable' | 'createTable';

/** What the player was about to do when a display name was missing. */
export type WaitingForName = {
  [Event in WaitingEvent]: { eventName: Event; data: AppEvents[Event][0] };
}[WaitingEvent];

interface Place {
  x: number;
  y: number;
}

declare module '@/core/storeHolder' {
  interface StorePayloads {
    [SHOW_INSUFFICIENT_BALANCE]: LowBalanceNotice & { entryFee?: number | string };
    [SET_VERIFY_KYC_MODAL_VISIBILITY]: {
      isVisible: boolean;
      message: string;
      source: string;
      title: string;
      cta: string;
      kycTab: string;
    };
    [SET_VERIFY_ADDRESS_MODAL_VISIBILITY]: {
      isVisible: boolean;
      message: string;
      title: string;
      source?: string;
      cta?: string;
    };
    [SET_VERIFY_ADDRESS_DROP_MODAL_VISIBILITY]: {
      isVisible: boolean;
      heading: string;
      dec: string;
      cta: string;
      handleCustomActionSuccess?: () => void;
      source?: string;
    };
    [SET_VERIFICATION_IN_PROGRESS_MODAL_VISIBILITY]: {
      isVisible: boolean;
      actionCode: number;
      title: string;
      message: string;
    };
    [SET_ADD_CASH_MODAL_VISIBILITY]: { isVisible: boolean };
    [SET_UPDATE_DISPLAY_NAME_MODAL_VISIBILITY]: {
      isVisible: boolean;
      eventData: WaitingForName | null;
    };
    [UPDATE_RUNNING_GAMES_BUBBLE_COORDINATES]: { bubbleCoordinates: Place };
    [UPDATE_BONUS_HOUR_BUBBLE_COORDINATES]: Place;
    /** The question that the location sheet asks, and how its answer reaches whoever waits for it. */
    [SET_PERMISSION_TYPE_POP_UP]: {
      locationPermissionData: LocationPrompt;
      visiblity: boolean;
      rejectLocationPermission: (reason?: string) => void;
      resolveLocationPermission: () => void;
    };
    /** The gameplay SDK answers this one. */
    [GAME_PLAY_ROOM.setDoubleWindowVisibility]: boolean;
  }
}

interface InsufficientBalance extends LowBalanceNotice {
  /** The fee that the balance does not cover. */
  balanceValue?: number | string;
}

export const insufficientBalanceLobbyReducer = slice<InsufficientBalance>(
  { isVisible: false, message: '', balanceType: '', balanceValue: '' },
  {
    [SHOW_INSUFFICIENT_BALANCE]: ({ isVisible, message, balanceType, entryFee, source }) => ({
      isVisible,
      message,
      balanceType,
      balanceValue: entryFee,
      source,
    }),
  },
);

export const verifyKYCModalReducer = recordSlice(SET_VERIFY_KYC_MODAL_VISIBILITY, {
  isVisible: false,
  message: '',
  source: '',
  title: '',
  cta: '',
  kycTab: '',
});

export const verifyAddressModalReducer = recordSlice(SET_VERIFY_ADDRESS_MODAL_VISIBILITY, {
  isVisible: false,
  message: '',
  source: '',
  title: '',
  cta: '',
});

export const verifyAddressDropModalReducer = recordSlice(SET_VERIFY_ADDRESS_DROP_MODAL_VISIBILITY, {
  isVisible: false,
  heading: '',
  dec: '',
  cta: '',
  handleCustomActionSuccess: undefined,
  source: undefined,
});

export const verificationInProgressModalReducer = recordSlice(
  SET_VERIFICATION_IN_PROGRESS_MODAL_VISIBILITY,
  { isVisible: false, actionCode: 0, title: '', message: '' },
);

export const addCashModalReducer = recordSlice(SET_ADD_CASH_MODAL_VISIBILITY, {
  isVisible: false,
});

export const displayNameModalReducer = recordSlice(SET_UPDATE_DISPLAY_NAME_MODAL_VISIBILITY, {
  isVisible: false,
  eventData: null,
});

export const runningGamesBubbleReducer = slice(
  { coordinates: runningGamesBubbleConstants.INITIAL_BUBBLE_COORDINATES as Place },
  {
    [UPDATE_RUNNING_GAMES_BUBBLE_COORDINATES]: ({ bubbleCoordinates }) => ({
      coordinates: bubbleCoordinates,
    }),
  },
);

export const bonusHourBubbleReducer = fieldSlice(
  { coordinates: bonusHourBubbleConstants.INITIAL_BUBBLE_COORDINATES as Place },
  { [UPDATE_BONUS_HOUR_BUBBLE_COORDINATES]: 'coordinates' },
);

export const locationPermissionPopUpTypeReducer = recordSlice(SET_PERMISSION_TYPE_POP_UP, {
  locationPermissionData: { type: LOCATION_PERMISSION_POP_UP_TYPE.emptyState },
  visiblity: false,
  rejectLocationPermission: () => {},
  resolveLocationPermission: () => {},
});
