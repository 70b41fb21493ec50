/*
 * Builds one line of text from two sources: the experiments inside the config, of which those not
 * running add no name, and a list of older names that are each looked up.
 */
import { ADD_CASH_DROP_OFFER_EXP_NAME } from '@/constants/reports';
import { EXPERIMENT_GROUPS } from '@/constants/serverCodes';
import type { AppConfig } from '@/core/records/appConfig';
import { hasDropOffer } from '@/deposit/paymentOffers';
import { lookUp } from '@/foundation/lookUp';

const SEPARATOR = ' | ';

function groupOf(value: unknown): string {
  // Compared as text, so the boolean true and the word 'true' give the same group; another value,
  // such as 'TEST_B', stands for itself.
  if (`${value}` === 'false') return EXPERIMENT_GROUPS.control;
  if (`${value}` === 'true') return EXPERIMENT_GROUPS.testA;
  return `${value}`;
}

/** Names the group that the player is in for each experiment, in one text for the reports. */
export function bucketNameOf(
  config: AppConfig,
  olderExperiments: readonly string[],
  addCashCount: number,
): string {
  const experiments = Object.entries(config.ulmarcExperiments ?? {});
  const running = experiments.map(([name, experiment], i) => {
    if (!experiment?.isRunning) return '';
    const isLast = i === experiments.length - 1;
    return `${name}_${groupOf(experiment.value)}${isLast ? '' : SEPARATOR}`;
  });
  // An older experiment is named even when it is off: a missing value becomes false and so the
  // control group.
  const older = olderExperiments.map((name) => {
    const value =
      name === ADD_CASH_DROP_OFFER_EXP_NAME
        ? hasDropOffer(config, addCashCount)
        : lookUp(config, name) || false;
    return `${name}_${groupOf(value)}`;
  });
  return `${running.join('')}${SEPARATOR}${older.join(SEPARATOR)}`;
}
