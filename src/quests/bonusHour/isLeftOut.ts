import type { AppConfig } from '@/core/records/appConfig';

/** While the servers try out how many players a bonus hour can take, only some players see it. */
export const isLeftOut = ({ bonusHourLoadTestConfig: test }: AppConfig): boolean =>
  !!test?.isLoadTestInProgress && !test.isLoadTestUser;
