export { logInByPhone } from './logInByPhone';
export { OTPScreen } from './OTPScreen';
