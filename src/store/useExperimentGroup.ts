import { useAppSelector } from '.';

/** The group in which the player is for an experiment; nothing while it does not run for them. */
export const useExperimentGroup = (name: string): string | boolean | undefined =>
  useAppSelector((state) => state.appConfigReducer.appConfig.ulmarcExperiments?.[name]?.value);
