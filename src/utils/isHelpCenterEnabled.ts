import { EXPERIMENT_GROUPS } from '@/constants/serverCodes';
import type { RootState } from '@/store';

/** Some players have the help center; the others have the page with the ways to reach support. */
export const isHelpCenterEnabled = ({ appConfigReducer }: RootState): boolean =>
  appConfigReducer.appConfig.ulmarcExperiments?.helpCenterExperiment?.value ===
  EXPERIMENT_GROUPS.testA;
