/*
 * Keeps the place of each of two bubbles, starting from the layout constants.
 */
import { bonusHourBubbleConstants, runningGamesBubbleConstants } from '@/constants/layout';
import type { GAME_PLAY_ROOM } from '@/core/actionTypes';
import {
  UPDATE_BONUS_HOUR_BUBBLE_COORDINATES,
  UPDATE_RUNNING_GAMES_BUBBLE_COORDINATES,
} from '@/core/actionTypes/uiActionTypes';
import { fieldSlice, slice } from '@/store/slice';
import type { Place } from '@/ui/DraggableBox';

/**
 * Adds to the store holder's own interface by declaration merging, which ties each action type to
 * the shape of its payload.
 */
declare module '@/core/storeHolder' {
  interface StorePayloads {
    [UPDATE_RUNNING_GAMES_BUBBLE_COORDINATES]: { bubbleCoordinates: Place };
    [UPDATE_BONUS_HOUR_BUBBLE_COORDINATES]: Place;
    /** The gameplay SDK answers this one. */
    [GAME_PLAY_ROOM.setDoubleWindowVisibility]: boolean;
  }
}

/**
 * The payload wraps the place, so this slice needs a handler that takes it out.
 */
export const runningGamesBubbleReducer = slice(
  { coordinates: runningGamesBubbleConstants.INITIAL_BUBBLE_COORDINATES as Place },
  {
    [UPDATE_RUNNING_GAMES_BUBBLE_COORDINATES]: ({ bubbleCoordinates }) => ({
      coordinates: bubbleCoordinates,
    }),
  },
);

/**
 * Here the payload is the place itself, so the entry names the field instead of giving a handler.
 */
export const bonusHourBubbleReducer = fieldSlice(
  { coordinates: bonusHourBubbleConstants.INITIAL_BUBBLE_COORDINATES as Place },
  { [UPDATE_BONUS_HOUR_BUBBLE_COORDINATES]: 'coordinates' },
);
