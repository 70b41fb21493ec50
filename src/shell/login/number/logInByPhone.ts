import { ROUTES } from '@/constants/routes';
import { generateOtp, setLoginUsername } from '@/core/api/authApi';
import { refusalReason } from '@/core/api/firstError';
import { Logger } from '@/core/logger';
import ResourceController from '@/locale';
import { setASReferralCode } from '@/referral/referralStorage';
import { store } from '@/store';
import { sendCode } from '@/utils/sendCode';
import { underLoader } from '@/utils/underLoader';
import type { AuthNavigation } from '../authNavigation';
import type { NumberEntry } from '../loginConstants';
import { invitationCode } from '../referral/referralCodes';
import { reportToProduct } from '../report';
import { isMobileNumber } from './mobileNumber';
import { passPhonePermission } from './phonePermission';
import type { PickedNumber } from './pickNumber';
import { letProvenPlayerOn, logInWithProof, type Proof } from './provenLogin';
import { readAccount } from './readAccount';

interface PhoneLogin extends PickedNumber {
  /** Missing as long as the form shows none: the link that brought the player may still have one. */
  referralCode?: string;
  /** False when the phone named the number and nobody has pressed anything yet. */
  isByPlayer: boolean;
  entryType: NumberEntry;
  navigation: AuthNavigation;
}

const text = (key: string) => ResourceController.get(key);

/** Takes a number to its one-time code, or past it with a proof. Gives what the player has to know. */
export async function logInByPhone(login: PhoneLogin): Promise<string> {
  const { number, proof, isByPlayer } = login;
  if (isByPlayer) {
    if (!(await passPhonePermission())) {
      return text('Permissions.Text.PhonePermissionRationaleDetails');
    }
    if (!isMobileNumber(number)) return text('UsernameInput.Errors.InvalidPhoneNumber');
    reportNumber(login);
  }

  try {
    return await underLoader(() => goOn(login), proof ? '' : text('Loader.Message.SendingOTP'));
  } catch (failure) {
    Logger.write('Phone number submission error', failure);
    return text('Global.Text.GenericError');
  }
}

const reportNumber = ({ entryType }: PhoneLogin) =>
  reportToProduct('UserEnteredPhoneNumber', { phoneNumberEntered: entryType });

const accepted = new WeakSet<Proof>();

async function goOn(login: PhoneLogin): Promise<string> {
  const { number, proof, isByPlayer, navigation } = login;
  if (!proof || !accepted.has(proof)) {
    const account = await readAccount(number);
    if (!account.canLogIn) return account.reason;
    // A new player may want to enter a referral code first.
    if (!isByPlayer && (account.isNew || !(await passPhonePermission()))) return '';
    // A hint of the phone's has been reported where it was picked.
    if (!isByPlayer && proof) reportNumber(login);

    // Whether it counts is for the server to say, and keeps nobody out.
    const referralCode = login.referralCode ?? (await invitationCode()) ?? '';
    Logger.write(`Entered referal Code: ${referralCode}`, 'Signup Screen');
    if (!proof) return askForCode(login, referralCode);
    const outcome = await logInWithProof(number, proof, referralCode);
    if (outcome === 'needsCode') return askForCode(login, referralCode);
    if (outcome === 'out') return '';
    accepted.add(proof);
  }
  // When this fails, it is all that is left to do at the next try.
  await letProvenPlayerOn(navigation, proof);
  return '';
}

async function askForCode(
  { number, navigation }: PhoneLogin,
  referralCode: string,
): Promise<string> {
  const failure = await sendCode(() => store.dispatch(generateOtp(number)));
  if (failure) {
    Logger.write('login error', failure);
    return refusalReason(failure) || text('UsernameInput.Errors.OTPSendingError');
  }
  await store.dispatch(setLoginUsername(number));
  await setASReferralCode(referralCode).catch((failure) => Logger.write('login', failure));
  reportToProduct('UserOTPSend');
  navigation.navigate(ROUTES.OTPScreen);
  return '';
}
