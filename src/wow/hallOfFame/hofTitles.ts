import { HOF_FEATURES } from '@/constants/wow';
import { WOW_IMAGE_MAP } from '../featureImages';

export type HofList = keyof typeof HOF_FEATURES;

/** The locale key of each list's title. */
export const TYPE_TO_TITLE_MAP = Object.fromEntries(
  Object.keys(HOF_FEATURES).map((type) => [type, `HOF.Leaderboard.Title.${type}`]),
) as Record<HofList, string>;

export const TYPE_TO_ICON_MAP: Partial<Record<HofList, number>> = WOW_IMAGE_MAP;
