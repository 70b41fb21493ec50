import { showLoading } from '@/core/api/apiCreator';
import ResourceController from '@/locale';
import { store } from '@/store';
import {
  findVerdict,
  isAtTable,
  type LocationVerdict,
  oneAtATime,
  type PermissionReports,
} from './checkLocation';
import { explainVerdict } from './explainVerdict';
import type { LocationOccasion } from './occasions';

/** The loader must not cover a table. */
async function underLoader<Result>(text: string, work: () => Promise<Result>): Promise<Result> {
  if (isAtTable()) return work();
  void store.dispatch(showLoading(true, ResourceController.get(text)));
  try {
    return await work();
  } finally {
    void store.dispatch(showLoading(false));
  }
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
  const verdict = await oneAtATime(() =>
    underLoader(occasion.loaderText ?? '', async () => {
      const found = await findVerdict(occasion, reports);
      if (found.answer === 'allowed') await goOn();
      return found;
    }),
  );
  await explainVerdict(occasion, verdict);
  return verdict;
}
