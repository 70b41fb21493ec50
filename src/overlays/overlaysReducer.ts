import { bonusHourBubbleConstants, runningGamesBubbleConstants } from '@/constants/layout';
import { LOCATION_PERMISSION_POP_UP_TYPE, type LocationPrompt } from '@/constants/location';
import { SET_PERMISSION_TYPE_POP_UP } from '@/core/actionTypes';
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

interface InsufficientBalance {
  isVisible: boolean;
  message: string;
  /** "cash" offers a deposit, "ticket" only informs. */
  balanceType: string;
  /** The fee that the balance does not cover. */
  balanceValue?: number | string;
  source?: string;
}

export const insufficientBalanceLobbyReducer = slice<InsufficientBalance>(
  { isVisible: false, message: '', balanceType: '', balanceValue: '' },
  {
    [SHOW_INSUFFICIENT_BALANCE]: ({
      isVisible,
      message,
      balanceType,
      entryFee,
      source,
    }: Omit<InsufficientBalance, 'balanceValue'> & { entryFee?: number | string }) => ({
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
  handleCustomActionSuccess: undefined as (() => void) | undefined,
  source: undefined as string | undefined,
});

export const verificationInProgressModalReducer = recordSlice(
  SET_VERIFICATION_IN_PROGRESS_MODAL_VISIBILITY,
  { isVisible: false, actionCode: 0, title: '', message: '' },
);

export const addCashModalReducer = recordSlice(SET_ADD_CASH_MODAL_VISIBILITY, {
  isVisible: false,
});

type WaitingEvent = 'joinGame' | 'joinTournament' | 'joinPrivateTable' | 'createTable';

/** What the player was about to do when a display name was missing. */
export type WaitingForName = {
  [Event in WaitingEvent]: { eventName: Event; data: AppEvents[Event][0] };
}[WaitingEvent];

export const displayNameModalReducer = recordSlice(SET_UPDATE_DISPLAY_NAME_MODAL_VISIBILITY, {
  isVisible: false,
  eventData: null as WaitingForName | null,
});

interface Place {
  x: number;
  y: number;
}

export const runningGamesBubbleReducer = slice(
  { coordinates: runningGamesBubbleConstants.INITIAL_BUBBLE_COORDINATES as Place },
  {
    [UPDATE_RUNNING_GAMES_BUBBLE_COORDINATES]: ({
      bubbleCoordinates,
    }: {
      bubbleCoordinates: Place;
    }) => ({ coordinates: bubbleCoordinates }),
  },
);

export const bonusHourBubbleReducer = fieldSlice(
  { coordinates: bonusHourBubbleConstants.INITIAL_BUBBLE_COORDINATES as Place },
  { [UPDATE_BONUS_HOUR_BUBBLE_COORDINATES]: 'coordinates' },
);

/** The question that the location sheet asks, and how its answer reaches whoever waits for it. */
export const locationPermissionPopUpTypeReducer = recordSlice(SET_PERMISSION_TYPE_POP_UP, {
  locationPermissionData: { type: LOCATION_PERMISSION_POP_UP_TYPE.emptyState } as LocationPrompt,
  visiblity: false,
  rejectLocationPermission: (_reason?: string): void => {},
  resolveLocationPermission: (): void => {},
});
