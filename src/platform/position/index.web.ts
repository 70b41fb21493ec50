import { buildConfig } from '../build/index.web';
import { inTime } from './inTime';
import type { Position, PositionOptions } from './types';

export type { Position, PositionOptions } from './types';

const roughAccuracy = 1000;

export const readPosition = (options: PositionOptions = {}): Promise<Position> =>
  inTime(findPosition(options), options.timeout);

const findPosition = ({ enableHighAccuracy, maximumAge, timeout }: PositionOptions) =>
  new Promise<Position>((resolve, reject) => {
    if (!navigator.geolocation) throw new Error('This browser knows no position');
    navigator.geolocation.getCurrentPosition(
      ({ coords, timestamp }) => {
        const { latitude, longitude, accuracy } = coords;
        resolve({ coords: { latitude, longitude, accuracy }, timestamp });
      },
      ({ code, message, POSITION_UNAVAILABLE }) => {
        const { standInPosition } = buildConfig;
        if (code === POSITION_UNAVAILABLE && standInPosition) {
          resolve({
            coords: { ...standInPosition, accuracy: roughAccuracy },
            timestamp: Date.now(),
          });
        } else reject(new Error(message || 'The browser gave no position'));
      },
      { enableHighAccuracy, maximumAge, timeout },
    );
  });
