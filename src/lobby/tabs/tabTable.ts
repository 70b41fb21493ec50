/*
 * Holds the order, route, title and icon of the lobby's tabs for this build, without their
 * screens. The bar and the tab-change hook can therefore import it without loading any screen;
 * `LobbyTabs` receives the screens as a record keyed by the same routes. The flavor picks both the
 * list and the report names when the module loads.
 */
import { AppFlavor } from '@/constants/appIdentity';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { LOBBY_TABS, PRACTICE_LOBBY_TABS } from '@/core/analytics/events';
import { buildConfig } from '@/platform/build';
import { tabIcons } from './tabIcons';

/**
 * Covers the tabs of both apps. A name added here also becomes a required key of `TabScreens`, so
 * the compiler asks for its screen.
 */
type TabName =
  'CashGamesTab' | 'WalletTab' | 'EarnMoneyTab' | 'ReferralTab' | 'ContactUsTab' | 'SupportTab';

/**
 * Looks the names up in ROUTES, so the type follows the route values and not the names of their
 * keys.
 */
export type TabRoute = (typeof ROUTES)[TabName];

export interface LobbyTab {
  key: TabRoute;
  /**
   * The value the store keeps as the current tab, and the position at which `tabNames` is read for
   * reports.
   */
  index: number;
  /** A locale key. */
  title: string;
  /** The tab without one has the golden button in its place. */
  icon?: (typeof tabIcons)[keyof typeof tabIcons];
}

const games: LobbyTab = {
  key: ROUTES.CashGamesTab,
  index: LOBBY_TAB_INDEXES.games,
  title: 'LobbyScreen.Tabs.Text.Games',
  icon: tabIcons.games,
};
/**
 * Left without an index and an annotation, since the two lists below give it different places.
 */
const wallet = {
  key: ROUTES.WalletTab,
  title: 'Global.Wallet',
  icon: tabIcons.wallet,
};
const referral: LobbyTab = {
  key: ROUTES.ReferralTab,
  index: LOBBY_TAB_INDEXES.referral,
  title: 'Global.Referral',
  icon: tabIcons.referral,
};
const support: LobbyTab = {
  key: ROUTES.SupportTab,
  index: LOBBY_TAB_INDEXES.support,
  title: 'SideDrawer.Items.MyProfile',
  icon: tabIcons.support,
};

/**
 * The bar draws the tabs in the order of this array but marks them by `index`, so a tab that moves
 * needs both changed.
 */
const cashTabs: readonly LobbyTab[] = [
  games,
  { ...wallet, index: LOBBY_TAB_INDEXES.wallet },
  {
    key: ROUTES.EarnMoneyTab,
    index: LOBBY_TAB_INDEXES.earnMoney,
    title: 'HOF.Text.EarnMoney',
  },
  referral,
  support,
];

/**
 * Here the wallet is third, after contact us, and takes `practiceWallet` as its index.
 */
const practiceTabs: readonly LobbyTab[] = [
  games,
  {
    key: ROUTES.ContactUsTab,
    index: LOBBY_TAB_INDEXES.contactUs,
    title: 'MyProfile.Label.ContactUs',
    icon: tabIcons.contactUs,
  },
  { ...wallet, index: LOBBY_TAB_INDEXES.practiceWallet },
  referral,
  support,
];

/**
 * One test for both choices below: names from the other app would be read with this app's indexes
 * and report the wrong tab.
 */
const isCash = buildConfig.FLAVOR === AppFlavor.cash;

/** From left to right. */
export const lobbyTabs = isCash ? cashTabs : practiceTabs;

/** What reports call the tabs, by their place. */
export const tabNames: readonly string[] = isCash ? LOBBY_TABS : PRACTICE_LOBBY_TABS;
