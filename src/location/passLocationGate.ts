import ResourceController from '@/locale';
import { underLoader } from '@/utils/underLoader';
import {
  findVerdict,
  isAtTable,
  type LocationVerdict,
  oneAtATime,
  type PermissionReports,
} from './checkLocation';
import { explainVerdict } from './explainVerdict';
import type { LocationOccasion } from './occasions';

/**
 * The loader must not cover a table, and whoever leaves one meanwhile must not find the lobby's gates
 * shut.
 */
const inLobbyAlone = (
  text: string,
  work: () => Promise<LocationVerdict>,
): Promise<LocationVerdict> =>
  isAtTable() ? work() : oneAtATime(() => underLoader(work, ResourceController.get(text)));

/**
 * Goes on with what the player wants to do if they may do it where they are, and otherwise tells them
 * why not. The answer is for what a caller reports or hides besides.
 */
export async function passLocationGate(
  occasion: LocationOccasion,
  goOn: () => Promise<unknown>,
  reports?: PermissionReports,
): Promise<LocationVerdict> {
  const verdict = await inLobbyAlone(occasion.loaderText ?? '', async () => {
    const found = await findVerdict(occasion, reports);
    if (found.answer === 'allowed') await goOn();
    return found;
  });
  await explainVerdict(occasion, verdict);
  return verdict;
}
