/*
 * Turns places given in percent of the table image into rounded points for the other players, and
 * picks the radius of the timer ring by table type. The same placing serves seats and toss cards,
 * each with its own image size.
 */
import { TABLE_TYPE } from '../../foundation/constants/gameTypes';
import {
  ANIMATED_TIMER_SIZE_IN_NORMAL_TABLE,
  ANIMATED_TIMER_SIZE_IN_PRIVATE_TABLE,
  PLAYER_COORDINATES,
  TABLE_IMAGE_SCALED_DOWN,
  TABLE_IMAGE_SCALED_UP,
} from '../../foundation/constants/layout';

type Point = { readonly x: number; readonly y: number };

const placeAround =
  (image: { width: number; height: number }) =>
  <Entry extends object>(others: readonly Entry[]): (Entry & { coordinates: Point })[] => {
    // The number of others picks the layout, and a number without one places nobody. Entries take
    // the points in order, so they must come in seat order; 25 on an image 400 wide gives 100.
    const points: readonly Point[] =
      PLAYER_COORDINATES[others.length as keyof typeof PLAYER_COORDINATES] ?? [];
    return points.flatMap(({ x, y }, i) => {
      const other = others[i];
      const coordinates = {
        x: Math.round((x * image.width) / 100),
        y: Math.round((y * image.height) / 100),
      };
      return other ? [{ ...other, coordinates }] : [];
    });
  };

export const getRestPlayersWithCoordinates = placeAround(TABLE_IMAGE_SCALED_UP);
export const getRestPlayerTossCardsWithCoordinates = placeAround(TABLE_IMAGE_SCALED_DOWN);

/** The ring of the turn timer is wider at private tables, where it runs around a video. */
export const getAnimatedCircularProgressTimerRadius = (tableType: string): number =>
  tableType === TABLE_TYPE.PRIVATE
    ? ANIMATED_TIMER_SIZE_IN_PRIVATE_TABLE
    : ANIMATED_TIMER_SIZE_IN_NORMAL_TABLE;
