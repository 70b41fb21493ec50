import { useAppSelector } from '.';

/** Test users read "RuvaRozo" and "RaraZara" where others read "Bonus" and "extra cash". */
export const useIsTestUser = (): boolean =>
  useAppSelector((state) => !!state.appConfigReducer.appConfig.experimentData?.isTestUser);
