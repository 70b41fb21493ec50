/*
 * Turns a feature's name into the words shown for it: header, sub-header, headline and a list of
 * points. The locale keys are built once, on load, from textSets. The hook then picks the keys of
 * one feature, resolves them and chooses the headline by the phase of the event.
 */
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { useFeatureEntry, useIsEventLive, type WowFeature } from './eventState';

interface TextSet {
  /** The part of the locale keys that names the feature. */
  name: string;
  /** What the headline says while the event is live, if not what it always says. */
  live?: 'text' | 'offer';
  /**
   * The keys Point1, Point2 and so on are made from this count alone, so it has to match the
   * locale's entries.
   */
  points: number;
}

/**
 * Typed by WowFeature, so a feature without an entry here does not compile.
 */
const textSets: Record<WowFeature, TextSet> = {
  leaderboard: { name: 'Leaderboard', live: 'text', points: 4 },
  scratchCard: { name: 'ScratchCard', live: 'text', points: 4 },
  spinTheWheel: { name: 'SpinTheWheel', live: 'text', points: 5 },
  missions: { name: 'Missions', live: 'text', points: 3 },
  allOffers: { name: 'AllOffers', live: 'text', points: 3 },
  tournament: { name: 'MegaTournament', live: 'text', points: 3 },
  gcHour: { name: 'GCHour', live: 'offer', points: 5 },
  wowMission: { name: 'WOWChallenge', live: 'text', points: 3 },
  addCash: { name: 'AddCash', live: 'offer', points: 4 },
  referral: { name: 'Referral', points: 6 },
};

interface FeatureKeys {
  titles: Record<'header' | 'subHeader' | 'usual' | 'live', string>;
  points: Record<string, string>;
}

/**
 * For missions this gives WOW.Missions.Header, WOW.Missions.Description.Live and
 * WOW.Missions.Details.Point1 to Point3. With 'offer', or no live value, the live title uses the
 * Default description.
 */
const keysOf = ({ name, live, points }: TextSet): FeatureKeys => {
  const key = (field: string) => `WOW.${name}.${field}`;
  const numbers = Array.from({ length: points }, (_, index) => `Point${index + 1}`);
  return {
    titles: {
      header: key('Header'),
      subHeader: key('SubHeader'),
      usual: key('Description.Default'),
      live: key(`Description.${live === 'text' ? 'Live' : 'Default'}`),
    },
    points: Object.fromEntries(numbers.map((point) => [point, key(`Details.${point}`)])),
  };
};

const featureKeys = Object.fromEntries(
  Object.entries(textSets).map(([feature, set]) => [feature, keysOf(set)]),
);
/**
 * Lets the hook make the same calls for an unknown feature, with one shared object rather than a
 * new one at each render.
 */
const noKeys: FeatureKeys = {
  titles: { header: '', subHeader: '', usual: '', live: '' },
  points: {},
};

/** What the event says about one of its features right now. */
export function useFeatureTexts(feature: string | undefined) {
  const keys = lookUp(featureKeys, feature) ?? noKeys;
  const { header, subHeader, usual, live } = useResourceController(keys.titles);
  const points = useResourceController(keys.points);
  const isLive = useIsEventLive();
  const { offerText } = useFeatureEntry(feature)?.data ?? {};
  const isOffer = lookUp(textSets, feature)?.live === 'offer';
  // The servers' offer text wins only for features marked 'offer'. If it is missing, empty or no
  // string, the live title stands in.
  const liveHeadline = (isOffer && typeof offerText === 'string' && offerText) || live;
  return {
    header,
    subHeader,
    headline: isLive ? liveHeadline : usual,
    points: Object.values(points),
  };
}
