import type { LocaleTable } from '../../types';
import AboutUs from './AboutUs.json';
import AccountStatement from './AccountStatement.json';
import AddCash from './AddCash.json';
import AddCashHistory from './AddCashHistory.json';
import AddCashTxnDetailsScreen from './AddCashTxnDetailsScreen.json';
import AddressVerification from './AddressVerification.json';
import Alert from './Alert.json';
import BonusCard from './BonusCard.json';
import CashBackCard from './CashBackCard.json';
import ChooseImageModal from './ChooseImageModal.json';
import CodePushModal from './CodePushModal.json';
import CyberFraudModal from './CyberFraudModal.json';
import DisplayNameModal from './DisplayNameModal.json';
import DLC from './DLC.json';
import EarningsTab from './EarningsTab.json';
import EditProfile from './EditProfile.json';
import gameBox from './gameBox.json';
import GameBubble from './GameBubble.json';
import GameList from './GameList.json';
import Gameplay from './Gameplay.json';
import GameplayLB from './GameplayLB.json';
import Global from './Global.json';
import Golbal from './Golbal.json';
import HelpCenter from './HelpCenter.json';
import HOF from './HOF.json';
import HowToPlay from './HowToPlay.json';
import KYC from './KYC.json';
import KycForWithdrawal from './KycForWithdrawal.json';
import KycVerification from './KycVerification.json';
import Loader from './Loader.json';
import LobbyNavigator from './LobbyNavigator.json';
import LobbyScreen from './LobbyScreen.json';
import Location from './Location.json';
import Modal from './Modal.json';
import MyProfile from './MyProfile.json';
import NonAddCashOffer from './NonAddCashOffer.json';
import OffersScreen from './OffersScreen.json';
import OTPScreen from './OTPScreen.json';
import ParallelGameNudge from './ParallelGameNudge.json';
import Permissions from './Permissions.json';
import PlayerProfile from './PlayerProfile.json';
import PracticeApp from './PracticeApp.json';
import Preferences from './Preferences.json';
import PrivateTable from './PrivateTable.json';
import Promotions from './Promotions.json';
import Quest from './Quest.json';
import Referral from './Referral.json';
import Rewards from './Rewards.json';
import ScratchCards from './ScratchCards.json';
import Spinner from './Spinner.json';
import Statement from './Statement.json';
import StatementFilters from './StatementFilters.json';
import StatementLabels from './StatementLabels.json';
import Support from './Support.json';
import TicketCard from './TicketCard.json';
import ToastMessage from './ToastMessage.json';
import Tokenization from './Tokenization.json';
import Tournament from './Tournament.json';
import UsernameInput from './UsernameInput.json';
import VantorSDK from './VantorSDK.json';
import VariableRewards from './VariableRewards.json';
import Wallet from './Wallet.json';
import WalletScreen from './WalletScreen.json';
import WelcomeScreen from './WelcomeScreen.json';
import WithdrawOTPScreen from './WithdrawOTPScreen.json';
import WithdrawScreen from './WithdrawScreen.json';
import WithdrawTxnDetailsScreen from './WithdrawTxnDetailsScreen.json';
import Wow from './Wow.json';
import YourRewards from './YourRewards.json';

export const defaultTable: LocaleTable = {
  ...AboutUs,
  ...AccountStatement,
  ...AddCash,
  ...AddCashHistory,
  ...AddCashTxnDetailsScreen,
  ...AddressVerification,
  ...Alert,
  ...BonusCard,
  ...CashBackCard,
  ...ChooseImageModal,
  ...CodePushModal,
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
  ...Global,
  ...Golbal,
  ...HelpCenter,
  ...HOF,
  ...HowToPlay,
  ...KYC,
  ...KycForWithdrawal,
  ...KycVerification,
  ...Loader,
  ...LobbyNavigator,
  ...LobbyScreen,
  ...Location,
  ...Modal,
  ...MyProfile,
  ...NonAddCashOffer,
  ...OffersScreen,
  ...OTPScreen,
  ...ParallelGameNudge,
  ...Permissions,
  ...PlayerProfile,
  ...PracticeApp,
  ...Preferences,
  ...PrivateTable,
  ...Promotions,
  ...Quest,
  ...Referral,
  ...Rewards,
  ...ScratchCards,
  ...Spinner,
  ...Statement,
  ...StatementFilters,
  ...StatementLabels,
  ...Support,
  ...TicketCard,
  ...ToastMessage,
  ...Tokenization,
  ...Tournament,
  ...UsernameInput,
  ...VantorSDK,
  ...VariableRewards,
  ...Wallet,
  ...WalletScreen,
  ...WelcomeScreen,
  ...WithdrawOTPScreen,
  ...WithdrawScreen,
  ...WithdrawTxnDetailsScreen,
  ...Wow,
  ...YourRewards,
};
