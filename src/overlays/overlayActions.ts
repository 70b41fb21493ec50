/*
 * Builds the actions that show or hide the information modal and that store where two bubbles were
 * put.
 */
import * as types from '@/core/actionTypes/uiActionTypes';
import { promiseCreator } from '@/core/api/apiCreator';
import type { Place } from '@/ui/DraggableBox';

export const setInfoModalVisibility = (isVisible: boolean, message = '', title = '') =>
  promiseCreator({ type: types.SHOW_INFO_MODAL, payload: { isVisible, message, title } });

/**
 * Wraps the place in `bubbleCoordinates`, while the action below sends it bare; the reducer of
 * each bubble relies on its own shape.
 */
export const updateRunningGamesBubbleCoordinates = (bubbleCoordinates: Place) =>
  promiseCreator({
    type: types.UPDATE_RUNNING_GAMES_BUBBLE_COORDINATES,
    payload: { bubbleCoordinates },
  });

export const updateBonusHourBubbleCoordinates = (payload: Place) =>
  promiseCreator({ type: types.UPDATE_BONUS_HOUR_BUBBLE_COORDINATES, payload });
