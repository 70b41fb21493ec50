import {
  ADD_TABLE_BUTTON_ACTIONS,
  ADD_TABLE_MODAL_ACTIONS,
} from '../../foundation/constants/actionTypes';
import type { ViewCoordinates } from '../../store/records/table';
import { dispatchToStore } from '../../store/storeHolder';

export const showAddTableModal = () =>
  dispatchToStore(ADD_TABLE_MODAL_ACTIONS.showAddTableModal, undefined);
export const hideAddTableModal = () =>
  dispatchToStore(ADD_TABLE_MODAL_ACTIONS.hideAddTableModal, undefined);

/** Where on the screen the button is that adds a game. */
export const setAddTableButtonLayout = ({
  x,
  y,
  width,
  height,
}: Omit<ViewCoordinates, 'pageX' | 'pageY'>) =>
  dispatchToStore(ADD_TABLE_BUTTON_ACTIONS.SET_ADD_TABLE_BUTTON_LAYOUT, { x, y, width, height });

/** Lets the button draw attention to itself. */
export const setAddTableButtonAnim = (isPlaying: boolean) =>
  dispatchToStore(ADD_TABLE_BUTTON_ACTIONS.SET_SHOW_ADD_TABLE_BUTTON_ANIM, isPlaying);
