import type { ComponentType } from 'react';
import type { WowFeature } from '../eventState';
import type { CardProps } from '../frame/FeatureCard';
import { GCHourCard } from './GCHourCard';
import {
  AddCashCard,
  LeaderboardCard,
  OffersCard,
  ReferralCard,
  TournamentCard,
} from './plainCards';
import { ChallengeMissionCard, MissionsCard } from './questCards';
import { ScratchCard, SpinTheWheelCard } from './surpriseCards';

/** The card of each feature; each knows what the server sends for it. */
export const featureCards = {
  addCash: AddCashCard,
  allOffers: OffersCard,
  gcHour: GCHourCard,
  leaderboard: LeaderboardCard,
  missions: MissionsCard,
  scratchCard: ScratchCard,
  spinTheWheel: SpinTheWheelCard,
  tournament: TournamentCard,
  wowMission: ChallengeMissionCard,
  referral: ReferralCard,
} as Record<WowFeature, ComponentType<CardProps>>;
