import * as DeviceBattery from 'expo-battery';
import { holdBattery } from './holdBattery';
import { type Battery, unknownBattery } from './types';

export type { Battery } from './types';

const { CHARGING, FULL } = DeviceBattery.BatteryState;

export async function readBattery(): Promise<Battery> {
  const { batteryLevel, batteryState } = await DeviceBattery.getPowerStateAsync();
  return {
    level: batteryLevel < 0 ? unknownBattery.level : batteryLevel,
    charging: batteryState === CHARGING || batteryState === FULL,
  };
}

export function onBatteryChange(listener: (battery: Battery) => void): () => void {
  const tell = () => void readBattery().then(listener, () => {});
  const subscriptions = [
    DeviceBattery.addBatteryLevelListener(tell),
    DeviceBattery.addBatteryStateListener(tell),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

export const currentBattery = holdBattery(readBattery, onBatteryChange);
