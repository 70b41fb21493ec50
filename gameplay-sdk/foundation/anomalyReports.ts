import { ANOMALY_FEATURES } from './constants/gameplayEvents';
import { reportAnomaly } from './hostCallbacks';
import { Logger } from './logger';

/** Writes down what must not happen, and counts it for the host. */
function report(feature: keyof typeof ANOMALY_FEATURES, ...line: [text: string, detail?: unknown]) {
  Logger.write(...line);
  reportAnomaly(ANOMALY_FEATURES[feature], 'count', 1);
}

export const reportTableStuck = (tableId: number) =>
  report('tableStuck', 'Table stuck anomaly reported in Vantor', tableId);

export const reportDoubleWindowVisible = () =>
  report('doubleWindow', 'Double window visible to user');

export const reportGameJoinFailureFromGameItemsAnomaly = (failure: unknown) =>
  report(
    'gameJoinFailureGameItemsZodozODE',
    `Join Game Error ZodozODE: ${JSON.stringify(failure)}`,
  );

export const reportHandDeckErrorAnomaly = (error: unknown) =>
  report('handDeckError', `Error from HandDeck: ${error}`);
