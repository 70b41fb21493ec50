import { type Battery, unknownBattery } from './types';

/** Answers at once with the latest word from the device; the first call starts to listen. */
export function holdBattery(
  read: () => Promise<Battery>,
  onChange: (listener: (battery: Battery) => void) => () => void,
): () => Battery {
  let latest: Battery | undefined;
  const hold = (battery: Battery) => {
    latest = battery;
  };
  return () => {
    if (!latest) {
      latest = unknownBattery;
      read().then(hold, () => {});
      onChange(hold);
    }
    return latest;
  };
}
