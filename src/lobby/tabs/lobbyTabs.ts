/*
 * Describes the lobby's tabs together with the screen each one opens, and picks the set for this
 * build. Tabs common to both apps are defined once and placed in two lists, of which the flavor
 * selects one when the module loads. The report names are selected by the same test, so that list
 * and names belong to the same app.
 */
import type { ComponentType } from 'react';
import { comingNext } from '@/components/comingNext';
import type { LaterScreen } from '@/components/laterScreen';
import { AppFlavor } from '@/constants/appIdentity';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES, type RouteName } from '@/constants/routes';
import { LOBBY_TABS, PRACTICE_LOBBY_TABS } from '@/core/analytics/events';
import { buildConfig } from '@/platform/build';
import { MyProfileScreen } from '@/profile/routes';
import { WalletScreen } from '@/wallet/routes';
import { CashGames } from '../games/CashGames';
import { tabIcons } from './tabIcons';

export interface LobbyTab {
  key: RouteName;
  /**
   * The tab's number in LOBBY_TAB_INDEXES, kept apart from its position in the lists below.
   */
  index: number;
  /**
   * Either a ready component or one that can be loaded early; the presence of `fetchAhead` tells
   * them apart.
   */
  screen: ComponentType | LaterScreen;
  /** A locale key. */
  title: string;
  /** The tab without one has the golden button in its place. */
  icon?: (typeof tabIcons)[keyof typeof tabIcons];
}

const games: LobbyTab = {
  key: ROUTES.CashGamesTab,
  index: LOBBY_TAB_INDEXES.games,
  screen: CashGames,
  title: 'LobbyScreen.Tabs.Text.Games',
  icon: tabIcons.games,
};
/**
 * Has no index, and so no LobbyTab annotation, because its place differs between the apps: each
 * list spreads it and adds its own.
 */
const wallet = {
  key: ROUTES.WalletTab,
  screen: WalletScreen,
  title: 'Global.Wallet',
  icon: tabIcons.wallet,
};
const referral: LobbyTab = {
  key: ROUTES.ReferralTab,
  index: LOBBY_TAB_INDEXES.referral,
  screen: comingNext('referral'),
  title: 'Global.Referral',
  icon: tabIcons.referral,
};
/**
 * Goes by the name of support in its key and index, but its screen and title are those of the
 * profile.
 */
const support: LobbyTab = {
  key: ROUTES.SupportTab,
  index: LOBBY_TAB_INDEXES.support,
  screen: MyProfileScreen,
  title: 'SideDrawer.Items.MyProfile',
  icon: tabIcons.support,
};

/**
 * Earn money is third of five, in the middle, where the golden button lies.
 */
const cashTabs: readonly LobbyTab[] = [
  games,
  { ...wallet, index: LOBBY_TAB_INDEXES.wallet },
  {
    key: ROUTES.EarnMoneyTab,
    index: LOBBY_TAB_INDEXES.earnMoney,
    screen: comingNext('earnMoney'),
    title: 'HOF.Text.EarnMoney',
  },
  referral,
  support,
];

/**
 * Contact us comes second and moves the wallet to third, hence the separate `practiceWallet`
 * index. There is no earn-money tab here.
 */
const practiceTabs: readonly LobbyTab[] = [
  games,
  {
    key: ROUTES.ContactUsTab,
    index: LOBBY_TAB_INDEXES.contactUs,
    screen: comingNext('help'),
    title: 'MyProfile.Label.ContactUs',
    icon: tabIcons.contactUs,
  },
  { ...wallet, index: LOBBY_TAB_INDEXES.practiceWallet },
  referral,
  support,
];

/**
 * Any flavor other than cash gets the practice tabs.
 */
const isCash = buildConfig.FLAVOR === AppFlavor.cash;

/** From left to right. */
export const lobbyTabs = isCash ? cashTabs : practiceTabs;

/** Every tab is one tap away, so its screen should be there by then. */
export function fetchTabsAhead(): void {
  // Goes through the chosen list only, so screens found only in the other app aren't fetched.
  // Plain components lack the method and are passed over.
  for (const { screen } of lobbyTabs) if ('fetchAhead' in screen) screen.fetchAhead();
}

/** What reports call the tabs, by their place. */
export const tabNames: readonly string[] = isCash ? LOBBY_TABS : PRACTICE_LOBBY_TABS;
