import * as Location from 'expo-location';
import { inTime } from './inTime';
import type { Position, PositionOptions } from './types';

export type { Position, PositionOptions } from './types';

export const readPosition = (options: PositionOptions = {}): Promise<Position> =>
  inTime(findPosition(options), options.timeout);

async function findPosition({
  enableHighAccuracy,
  maximumAge,
}: PositionOptions): Promise<Position> {
  const known = maximumAge
    ? await Location.getLastKnownPositionAsync({ maxAge: maximumAge })
    : null;
  const accuracy = enableHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced;
  const { coords, timestamp } = known ?? (await Location.getCurrentPositionAsync({ accuracy }));
  const { latitude, longitude } = coords;
  return { coords: { latitude, longitude, accuracy: coords.accuracy ?? 0 }, timestamp };
}
