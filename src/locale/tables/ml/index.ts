/*
 * Merges the Malayalam rows of many files into one flat table and fills in the contacts while the
 * module loads. The spreads build a fresh record, which matters because withContacts writes into
 * the record it is given: the imported JSON objects keep their own rows.
 */
import { withContacts } from '../withContacts';
import AboutUs from './AboutUs.json';
import AddCash from './AddCash.json';
import BonusCard from './BonusCard.json';
import EarningsTab from './EarningsTab.json';
import EditProfile from './EditProfile.json';
import Gameplay from './Gameplay.json';
import Global from './Global.json';
import InitialProfileScreen from './InitialProfileScreen.json';
import Loader from './Loader.json';
import LobbyNavigator from './LobbyNavigator.json';
import LobbyScreen from './LobbyScreen.json';
import MyProfile from './MyProfile.json';
import OffersScreen from './OffersScreen.json';
import OTPScreen from './OTPScreen.json';
import Rewards from './Rewards.json';
import SideDrawer from './SideDrawer.json';
import Statement from './Statement.json';
import StatementLabels from './StatementLabels.json';
import Support from './Support.json';
import Tokenization from './Tokenization.json';
import Transactions from './Transactions.json';
import UsernameInput from './UsernameInput.json';
import WalletScreen from './WalletScreen.json';
import WelcomeScreen from './WelcomeScreen.json';
import WithdrawScreen from './WithdrawScreen.json';

/**
 * Where two files hold the same key, the later spread wins. A name in double braces has to be a
 * key of CONTACTS, or the text would read "undefined" in its place.
 */
export const texts = withContacts({
  ...AboutUs,
  ...AddCash,
  ...BonusCard,
  ...EarningsTab,
  ...EditProfile,
  ...Gameplay,
  ...Global,
  ...InitialProfileScreen,
  ...Loader,
  ...LobbyNavigator,
  ...LobbyScreen,
  ...MyProfile,
  ...OffersScreen,
  ...OTPScreen,
  ...Rewards,
  ...SideDrawer,
  ...Statement,
  ...StatementLabels,
  ...Support,
  ...Tokenization,
  ...Transactions,
  ...UsernameInput,
  ...WalletScreen,
  ...WelcomeScreen,
  ...WithdrawScreen,
});
