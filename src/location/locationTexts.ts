/*
 * Gives the keys of the texts in the location popup: a set of three that depends on the screen,
 * and one set shared by all screens. What comes out are keys and not wording, so a caller still
 * has to look the text up.
 */
import type { LocationPrompt } from '@/constants/location';
import { lookUp } from '@/foundation/lookUp';

const named = <Name extends string>(name: Name) => `Location.Permission.Text.${name}` as const;

/**
 * For example, of('AddCash').why is 'Location.Permission.Text.AddCash.GetPreciseLocationText'.
 */
const of = (area: string) => ({
  why: named(`${area}.GetPreciseLocationText`),
  bannedHeader: named(`${area}.GetUnableLocationPermissionHeaderText`),
  bannedIn: named(`${area}.GetUnableLocationPermissionText`),
});

type Screen = NonNullable<LocationPrompt['screenName']>;

/** By what the player wants to do; each names it in its own words. */
const byScreen: Readonly<Record<Screen, ReturnType<typeof of>>> = {
  addCash: of('AddCash'),
  gameplay: of('GamePlay'),
  tournament: of('Tournament'),
  spinWheel: of('SpinWheel'),
  scratchCard: of('ScratchCard'),
  withdrawalCash: of('WithDrawalCash'),
  reward: of('Reward'),
};

/**
 * Where no screen is named, or lookUp finds nothing for it, the gameplay keys step in, so a caller
 * gets a full set.
 */
export const screenTextKeys = (screenName?: Screen) =>
  lookUp(byScreen, screenName) ?? byScreen.gameplay;

export const textKeys = {
  required: named('Required'),
  allow: named('Allow'),
  goToSettings: named('GoToSetting'),
  followSteps: named('FollowSteps'),
  selectPermission: named('SelectPermission'),
  choosePrecise: named('ChoosePreciseLocation'),
  tryPractice: named('TryPracticeGame'),
  or: named('Or'),
  callUs: named('CallUsAt'),
  homePage: named('HomePage'),
  bannedSomewhere: named('AllBannedState'),
  unableToDetect: named('UnableToDetect'),
  checkDevice: named('CheckDevice'),
  instructions: named('Instructions'),
  stillPlay: named('StillPlay'),
} as const;
