import { gameSwitches } from './gameSwitches';
import { lineSwitches } from './lineSwitches';
import { moneySwitches } from './moneySwitches';
import { phoneSwitches } from './phoneSwitches';
import { playerSwitches } from './playerSwitches';
import type { Switches } from './switch';
import { worldSwitches } from './worldSwitches';

/** The sandbox's page draws a form for each of these, and tests turn them over HTTP. */
export const switches: Switches = {
  ...lineSwitches,
  ...worldSwitches,
  ...playerSwitches,
  ...moneySwitches,
  ...gameSwitches,
  ...phoneSwitches,
};
