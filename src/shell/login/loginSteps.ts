export { CardFan } from './CardFan';
export { logInByPhone } from './logInByPhone';
export { OTPScreen } from './OTPScreen';
