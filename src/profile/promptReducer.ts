/*
 * Holds in the store whether the display name modal is visible, next to the game action that was
 * interrupted for it. The module augmentation ties the same shape to the payload of the action
 * type the reducer is built on.
 */
import { SET_UPDATE_DISPLAY_NAME_MODAL_VISIBILITY } from '@/core/actionTypes/uiActionTypes';
import type { AppEvents } from '@/core/appEventEmitter';
import { recordSlice } from '@/store/slice';

type WaitingEvent = 'joinGame' | 'joinTournament' | 'joinPrivateTable' | 'createTable';

/** What the player was about to do when a display name was missing. */
export type WaitingForName = {
  /**
   * Indexing the mapped type by its own keys turns it into a union, so a check of `eventName`
   * narrows `data` to the first argument of that event.
   */
  [Event in WaitingEvent]: { eventName: Event; data: AppEvents[Event][0] };
}[WaitingEvent];

declare module '@/core/storeHolder' {
  interface StorePayloads {
    [SET_UPDATE_DISPLAY_NAME_MODAL_VISIBILITY]: {
      isVisible: boolean;
      eventData: WaitingForName | null;
    };
  }
}

export const displayNameModalReducer = recordSlice(SET_UPDATE_DISPLAY_NAME_MODAL_VISIBILITY, {
  isVisible: false,
  eventData: null,
});
