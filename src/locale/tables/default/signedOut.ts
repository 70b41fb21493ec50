import type { Areas } from '.';

/** What a player can read before signing in, from the second screen on. */
export const signedOutTexts: Areas = {
  CodePushModal: require('./CodePushModal.json'),
  Global: require('./Global.json'),
  InitialProfileScreen: require('./InitialProfileScreen.json'),
  Loader: require('./Loader.json'),
  Modal: require('./Modal.json'),
  MyProfile: require('./MyProfile.json'),
  OTPScreen: require('./OTPScreen.json'),
  Permissions: require('./Permissions.json'),
  PracticeApp: require('./PracticeApp.json'),
  Support: require('./Support.json'),
  ToastMessage: require('./ToastMessage.json'),
  WelcomeScreen: require('./WelcomeScreen.json'),
};
