import ResourceController from '@/locale';
import { noop } from '@/utils/callbacks';
import { coverApp, underLoader } from '@/utils/underLoader';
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
): Promise<LocationVerdict> => (isAtTable() ? work() : oneAtATime(() => underLoader(work, text)));

/** A phone may look for its position for long, and a table may call meanwhile. */
function unlessTurnedBack(
  text: string,
  search: Promise<LocationVerdict>,
): Promise<LocationVerdict> {
  if (isAtTable()) return search;
  let uncover = noop;
  const turningBack = new Promise<LocationVerdict>((resolve) => {
    uncover = coverApp(text, () => resolve({ answer: 'dropped', hasTurnedBack: true }));
  });
  return Promise.race([search, turningBack]).finally(uncover);
}

/**
 * Goes on with what the player wants to do if they may do it where they are, and otherwise tells them
 * why not. The answer is for what a caller reports or hides besides.
 */
export async function passLocationGate(
  occasion: LocationOccasion,
  goOn: () => Promise<unknown>,
  reports?: PermissionReports,
): Promise<LocationVerdict> {
  const text = ResourceController.get(occasion.loaderText ?? '');
  const verdict = await inLobbyAlone(text, async () => {
    const found = await unlessTurnedBack(text, findVerdict(occasion, reports));
    if (found.answer === 'allowed') await goOn();
    return found;
  });
  await explainVerdict(occasion, verdict);
  return verdict;
}
