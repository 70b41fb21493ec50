/*
 * Gives each feature name in WOW_FEATURES its picture, so a feature added there needs an entry
 * here as well.
 */
import { appImages } from '@/ui/images/appImages';
import { WOW_FEATURES } from './wow';

/**
 * Pictures do not always share the feature's name: wowMission shows wowChallenge and tournament
 * shows scratchCardTicket.
 */
export const WOW_IMAGE_MAP = {
  [WOW_FEATURES.leaderboard]: appImages.wowLeaderboard,
  [WOW_FEATURES.scratchCard]: appImages.wowScratchCard,
  [WOW_FEATURES.spinTheWheel]: appImages.wowSpinTheWheel,
  [WOW_FEATURES.missions]: appImages.wowMissions,
  [WOW_FEATURES.wowMission]: appImages.wowChallenge,
  [WOW_FEATURES.allOffers]: appImages.wowOffers,
  [WOW_FEATURES.addCash]: appImages.wowAddCash,
  [WOW_FEATURES.tournament]: appImages.scratchCardTicket,
  [WOW_FEATURES.gcHour]: appImages.wowGcHour,
  [WOW_FEATURES.referral]: appImages.wowReferral,
} as const;
