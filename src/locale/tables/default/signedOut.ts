import { withContacts } from '../withContacts';
import CodePushModal from './CodePushModal.json';
import Global from './Global.json';
import InitialProfileScreen from './InitialProfileScreen.json';
import Loader from './Loader.json';
import Modal from './Modal.json';
import MyProfile from './MyProfile.json';
import OTPScreen from './OTPScreen.json';
import Permissions from './Permissions.json';
import Support from './Support.json';
import ToastMessage from './ToastMessage.json';
import WelcomeScreen from './WelcomeScreen.json';

/** What a player can read before signing in, from the second screen on. */
export const signedOutTexts = withContacts({
  ...CodePushModal,
  ...Global,
  ...InitialProfileScreen,
  ...Loader,
  ...Modal,
  ...MyProfile,
  ...OTPScreen,
  ...Permissions,
  ...Support,
  ...ToastMessage,
  ...WelcomeScreen,
});
