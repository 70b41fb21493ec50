import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { USER_NUMBER_ENTER_TYPES } from '@/constants/appIdentity';
import { ROUTES } from '@/constants/routes';
import { generateOtp, setLoginUsername } from '@/core/actions/authActions';
import { showLoading } from '@/core/api/apiCreator';
import { Logger } from '@/core/logger';
import ResourceController from '@/locale';
import { store } from '@/store';
import { setASReferralCode } from '@/utils/referralStorage';
import { useOneAtATime } from '@/utils/useOneAtATime';
import type { AuthNavigation } from '../session/AuthNavigator';
import { isMobileNumber } from './mobileNumber';
import { passPhonePermission } from './phonePermission';
import { type PickedNumber, pickNumber } from './pickNumber';
import { letProvenPlayerOn, logInWithProof, type Proof } from './provenLogin';
import { readAccount } from './readAccount';
import { reportToProduct } from './report';

const noNumber: PickedNumber = { number: '' };

/** The road from a mobile number to its one-time code, or past it with a proven number. */
export function usePhoneLogin(referralCode: string) {
  const navigation = useNavigation<AuthNavigation>();
  const [login, setLogin] = useState(noNumber);
  const [isPicking, setIsPicking] = useState(true);
  const [error, setError] = useState('');
  const entryType = useRef<string>(USER_NUMBER_ENTER_TYPES.manually);
  const accepted = useRef<Proof>(undefined);

  const sendCode = async (number: string) => {
    try {
      const reply = await store.dispatch(generateOtp(number));
      if (!reply.status?.success) throw reply;
      await store.dispatch(setLoginUsername(number));
      await setASReferralCode(referralCode).catch((failure) => Logger.write('login', failure));
      reportToProduct('UserOTPSend');
      navigation.navigate(ROUTES.OTPScreen);
    } catch (failure) {
      setError(ResourceController.get('UsernameInput.Errors.OTPSendingError'));
      Logger.write('login error', failure);
    }
  };

  const goOn = async ({ number, proof }: PickedNumber, isByPlayer: boolean) => {
    // What failed after the server had accepted the player is all that is left to do.
    if (proof && proof === accepted.current) return letProvenPlayerOn(navigation, proof);

    const account = await readAccount(number);
    if (!account.canLogIn) return setError(account.reason);
    // A new player may want to enter a referral code first.
    if (!isByPlayer && (account.isNew || !(await passPhonePermission()))) return;

    Logger.write(`Entered referal Code: ${referralCode}`, 'Signup Screen');
    const outcome = proof ? await logInWithProof(number, proof, referralCode) : 'undecided';
    if (outcome === 'undecided') await sendCode(number);
    if (outcome !== 'accepted' || !proof) return;
    accepted.current = proof;
    await letProvenPlayerOn(navigation, proof);
  };

  const submit = useOneAtATime(async (picked: PickedNumber, isByPlayer: boolean) => {
    setError('');
    if (isByPlayer) {
      if (!(await passPhonePermission())) {
        return setError(ResourceController.get('Permissions.Text.PhonePermissionRationaleDetails'));
      }
      if (!isMobileNumber(picked.number)) {
        return setError(ResourceController.get('UsernameInput.Errors.InvalidPhoneNumber'));
      }
    }
    if (isByPlayer || picked.proof) {
      reportToProduct('UserEnteredPhoneNumber', { phoneNumberEntered: entryType.current });
    }
    const message = picked.proof ? '' : ResourceController.get('Loader.Message.SendingOTP');
    void store.dispatch(showLoading(true, message));
    try {
      await goOn(picked, isByPlayer);
    } catch (failure) {
      Logger.write('Phone number submission error', failure);
      setError(ResourceController.get('Global.Text.GenericError'));
    } finally {
      void store.dispatch(showLoading(false));
    }
  });

  useEffect(() => {
    let isGone = false;
    const offerNumber = async () => {
      const picked = await pickNumber(store.getState().langReducer.appLanguage);
      if (isGone) return;
      setIsPicking(false);
      if (!picked) return;
      const { truecaller, androidPopUp } = USER_NUMBER_ENTER_TYPES;
      entryType.current = picked.proof ? truecaller : androidPopUp;
      if (!picked.proof) {
        reportToProduct('UserEnteredPhoneNumber', { phoneNumberEntered: androidPopUp });
      }
      setLogin(picked);
      await submit(picked, false);
    };
    void offerNumber();
    return () => {
      isGone = true;
    };
  }, [submit]);

  return {
    ...login,
    /** The phone is still offering a number of its own. */
    isPicking,
    error,
    canContinue: isMobileNumber(login.number),
    type: (number: string) => setLogin({ number }),
    forgetProof: () => setLogin(noNumber),
    submit: () => submit(login, true),
  };
}
