import { startServices } from './startServices';

export { loadTypeface } from '@/ui/fonts/typeface';
export { AppLife } from './AppLife';
export { BackToNumber } from './login/BackToNumber';
export { CardFan } from './login/CardFan';
export { OTPScreen } from './login/code/OTPScreen';
export { logInByPhone } from './login/number/logInByPhone';
export { ProvenNumber } from './login/number/ProvenNumber';
export { pickNumber } from './login/number/pickNumber';
export { reportVisit } from './login/number/reportVisit';
export { ReferralCelebration } from './login/referral/ReferralCelebration';
export { ReferralField } from './login/referral/ReferralField';
export {
  invitationCode,
  isReferralCodeValid,
  onReferralLink,
} from './login/referral/referralCodes';
export { reportToProduct } from './login/report';
export { Authenticate } from './session/Authenticate';
export { checkSession } from './session/checkSession';
export {
  InitialProfileRegistrationScreen,
  SignedInScreens,
  WelcomeScreen,
} from './session/laterScreens';
export { loginState } from './session/loginState';

startServices();
