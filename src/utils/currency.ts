import { AppFlavor } from '@/constants/appIdentity';
import { buildConfig } from '@/platform/build';

/** The practice app knows no money: what is not played for chips there is played for DuverAredu. */
export const isInRupees = (isPractice = false): boolean =>
  !isPractice && buildConfig.FLAVOR === AppFlavor.cash;
