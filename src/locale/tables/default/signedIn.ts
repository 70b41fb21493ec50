import { withContacts } from '../withContacts';
import AboutUs from './AboutUs.json';
import AccountStatement from './AccountStatement.json';
import AddCash from './AddCash.json';
import AddCashHistory from './AddCashHistory.json';
import AddCashTxnComponent from './AddCashTxnComponent.json';
import AddCashTxnDetailsScreen from './AddCashTxnDetailsScreen.json';
import AddressVerification from './AddressVerification.json';
import Alert from './Alert.json';
import BonusCard from './BonusCard.json';
import CashBackCard from './CashBackCard.json';
import ChooseImageModal from './ChooseImageModal.json';
import CyberFraudModal from './CyberFraudModal.json';
import DisplayNameModal from './DisplayNameModal.json';
import DLC from './DLC.json';
import EarningsTab from './EarningsTab.json';
import EditProfile from './EditProfile.json';
import GameBubble from './GameBubble.json';
import GameList from './GameList.json';
import Gameplay from './Gameplay.json';
import GameplayLB from './GameplayLB.json';
import Golbal from './Golbal.json';
import gameBox from './gameBox.json';
import HelpCenter from './HelpCenter.json';
import HOF from './HOF.json';
import HowToPlay from './HowToPlay.json';
import KYC from './KYC.json';
import KycForWithdrawal from './KycForWithdrawal.json';
import KycVerification from './KycVerification.json';
import LobbyNavigator from './LobbyNavigator.json';
import LobbyScreen from './LobbyScreen.json';
import Location from './Location.json';
import NonAddCashOffer from './NonAddCashOffer.json';
import OffersScreen from './OffersScreen.json';
import ParallelGameNudge from './ParallelGameNudge.json';
import PlayerProfile from './PlayerProfile.json';
import PracticeApp from './PracticeApp.json';
import Preferences from './Preferences.json';
import PrivateTable from './PrivateTable.json';
import Promotions from './Promotions.json';
import Quest from './Quest.json';
import Referral from './Referral.json';
import Rewards from './Rewards.json';
import ScratchCards from './ScratchCards.json';
import SideDrawer from './SideDrawer.json';
import Spinner from './Spinner.json';
import Statement from './Statement.json';
import StatementFilters from './StatementFilters.json';
import StatementLabels from './StatementLabels.json';
import { signedOutTexts } from './signedOut';
import TicketCard from './TicketCard.json';
import Tokenization from './Tokenization.json';
import TotalRewards from './TotalRewards.json';
import Tournament from './Tournament.json';
import Transactions from './Transactions.json';
import VantorSDK from './VantorSDK.json';
import VariableRewards from './VariableRewards.json';
import Wallet from './Wallet.json';
import WalletScreen from './WalletScreen.json';
import WithdrawOTPScreen from './WithdrawOTPScreen.json';
import WithdrawScreen from './WithdrawScreen.json';
import WithdrawTxnDetailsScreen from './WithdrawTxnDetailsScreen.json';
import Wow from './Wow.json';
import YourRewards from './YourRewards.json';

/** What a player can read after signing in. */
export const signedInTexts = withContacts({
  ...signedOutTexts,
  ...AboutUs,
  ...AccountStatement,
  ...AddCash,
  ...AddCashHistory,
  ...AddCashTxnComponent,
  ...AddCashTxnDetailsScreen,
  ...AddressVerification,
  ...Alert,
  ...BonusCard,
  ...CashBackCard,
  ...ChooseImageModal,
  ...CyberFraudModal,
  ...DisplayNameModal,
  ...DLC,
  ...EarningsTab,
  ...EditProfile,
  ...gameBox,
  ...GameBubble,
  ...GameList,
  ...Gameplay,
  ...GameplayLB,
  ...Golbal,
  ...HelpCenter,
  ...HOF,
  ...HowToPlay,
  ...KYC,
  ...KycForWithdrawal,
  ...KycVerification,
  ...LobbyNavigator,
  ...LobbyScreen,
  ...Location,
  ...NonAddCashOffer,
  ...OffersScreen,
  ...ParallelGameNudge,
  ...PlayerProfile,
  ...PracticeApp,
  ...Preferences,
  ...PrivateTable,
  ...Promotions,
  ...Quest,
  ...Referral,
  ...Rewards,
  ...ScratchCards,
  ...SideDrawer,
  ...Spinner,
  ...Statement,
  ...StatementFilters,
  ...StatementLabels,
  ...TicketCard,
  ...Tokenization,
  ...TotalRewards,
  ...Tournament,
  ...Transactions,
  ...VantorSDK,
  ...VariableRewards,
  ...Wallet,
  ...WalletScreen,
  ...WithdrawOTPScreen,
  ...WithdrawScreen,
  ...WithdrawTxnDetailsScreen,
  ...Wow,
  ...YourRewards,
});
