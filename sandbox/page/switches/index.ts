import { gameSwitches } from './gameSwitches';
import { lineSwitches } from './lineSwitches';
import { moneySwitches } from './moneySwitches';
import { phoneSwitches } from './phoneSwitches';
import { playerSwitches } from './playerSwitches';
import type { Switches } from './switch';
import { worldSwitches } from './worldSwitches';

/** The sandbox's page draws a form for each of these, under these headings. */
export const switchGroups: Readonly<Record<string, Switches>> = {
  'Between app and servers': lineSwitches,
  'For all players': worldSwitches,
  'For one player': playerSwitches,
  Money: moneySwitches,
  'Tables and tournaments': gameSwitches,
  'From outside the app': phoneSwitches,
};

/** Tests turn them over HTTP, by their names alone. */
export const switches: Switches = Object.assign({}, ...Object.values(switchGroups));
