import { startServices } from './startServices';

export { AppLife } from './AppLife';
export { CardFan } from './login/CardFan';
export { logInByPhone } from './login/logInByPhone';
export { OTPScreen } from './login/OTPScreen';
export { ProvenNumber } from './login/ProvenNumber';
export { pickNumber } from './login/pickNumber';
export { ReferralCelebration } from './login/ReferralCelebration';
export { ReferralField } from './login/ReferralField';
export { isReferralCodeValid, onReferralLink, storedReferralCode } from './login/referralCodes';
export { reportToProduct } from './login/report';
export { reportVisit } from './login/reportVisit';
export { Authenticate } from './session/Authenticate';
export { BackToNumber } from './session/BackToNumber';
export { checkSession } from './session/checkSession';
export {
  InitialProfileRegistrationScreen,
  SignedInScreens,
  WelcomeScreen,
} from './session/laterScreens';
export { loginState } from './session/loginState';

startServices();
