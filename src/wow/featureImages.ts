/*
 * Pairs ten event features with their pictures, three from appImages and the others from
 * eventImages. The keys are the values in WOW_FEATURES, not its property names, so look up by
 * value.
 */
import { WOW_FEATURES } from '@/constants/wow';
import { appImages } from '@/ui/images/appImages';
import { eventImages } from '@/ui/images/eventImages';

export const WOW_IMAGE_MAP = {
  [WOW_FEATURES.leaderboard]: appImages.wowLeaderboard,
  [WOW_FEATURES.scratchCard]: eventImages.wowScratchCard,
  [WOW_FEATURES.spinTheWheel]: eventImages.wowSpinTheWheel,
  [WOW_FEATURES.missions]: appImages.wowMissions,
  [WOW_FEATURES.wowMission]: eventImages.wowChallenge,
  [WOW_FEATURES.allOffers]: eventImages.wowOffers,
  [WOW_FEATURES.addCash]: eventImages.wowAddCash,
  [WOW_FEATURES.tournament]: appImages.scratchCardTicket,
  [WOW_FEATURES.gcHour]: eventImages.wowGcHour,
  [WOW_FEATURES.referral]: eventImages.wowReferral,
} as const;
