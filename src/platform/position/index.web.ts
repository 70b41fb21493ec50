import { buildConfig } from '../build/index.web';
import { inTime, longestWaitMs } from './inTime';
import type { Position, PositionOptions } from './types';

export type { Position, PositionOptions } from './types';

const roughAccuracy = 1000;
/** A browser that has let it pass in silence gets less from then on. */
let standsInAfterMs = 5000;

export const readPosition = (options: PositionOptions = {}): Promise<Position> =>
  inTime(findPosition(options), options.timeout);

const findPosition = ({ timeout = longestWaitMs, ...options }: PositionOptions) =>
  new Promise<Position>((resolve, reject) => {
    if (!navigator.geolocation) throw new Error('This browser knows no position');
    const { standInPosition } = buildConfig;
    const wasAsking = isAsking();
    navigator.geolocation.getCurrentPosition(
      ({ coords, timestamp }) => {
        const { latitude, longitude, accuracy } = coords;
        resolve({ coords: { latitude, longitude, accuracy }, timestamp });
      },
      async ({ code, message, PERMISSION_DENIED, TIMEOUT }) => {
        if (!standInPosition || code === PERMISSION_DENIED || timeout <= 0) {
          reject(new Error(message || 'The browser gave no position'));
        } else if (code === TIMEOUT && (await wasAsking)) {
          resolve(findPosition({ ...options, timeout: timeout - standsInAfterMs }));
        } else {
          if (code === TIMEOUT) standsInAfterMs = 1000;
          resolve({
            coords: { ...standInPosition, accuracy: roughAccuracy },
            timestamp: Date.now(),
          });
        }
      },
      { ...options, timeout: standInPosition ? standsInAfterMs : timeout },
    );
  });

/** Chromium's time runs on while its question is open. */
const isAsking = async () =>
  (await navigator.permissions?.query({ name: 'geolocation' }))?.state === 'prompt';
