/*
 * Holds the number for a login and sends it. On mount the phone is asked for a number, and one
 * that it gives is stored and submitted at once; otherwise the player types and submits. Both ways
 * share one submit, which loads the login steps on demand and turns their result into the error
 * text.
 */
import { useEffect, useRef, useState } from 'react';
import { USER_NUMBER_ENTER_TYPES } from '@/constants/appIdentity';
import { Logger } from '@/core/logger';
import ResourceController from '@/locale';
import { store } from '@/store';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useAuthNavigation } from '../session/authNavigation';
import { loadLoginSteps } from '../session/loadLoginSteps';
import { isMobileNumber } from './mobileNumber';
import { type PickedNumber, pickNumber } from './pickNumber';
import { reportToProduct } from './report';

const noNumber: PickedNumber = { number: '' };
const { manually, truecaller, androidPopUp } = USER_NUMBER_ENTER_TYPES;

/** The number that a player logs in with, typed or named by their phone. */
export function usePhoneLogin(referralCode: string) {
  const navigation = useAuthNavigation();
  const [login, setLogin] = useState(noNumber);
  const [isPicking, setIsPicking] = useState(true);
  const [error, setError] = useState('');
  // A ref and not state, because submit reads it right after offerNumber sets it, before another
  // render.
  const entryType = useRef<typeof manually | typeof truecaller | typeof androidPopUp>(manually);

  const submit = useOneAtATime(async (picked: PickedNumber, isByPlayer: boolean) => {
    setError('');
    try {
      const { logInByPhone } = await loadLoginSteps();
      const login = { ...picked, referralCode, isByPlayer, navigation };
      setError(await logInByPhone({ ...login, entryType: entryType.current }));
    } catch (failure) {
      // A rejection of logInByPhone ends here too, and shows the same connection text as a failed
      // load.
      Logger.write('Login steps not loaded', failure);
      setError(ResourceController.get('Global.Text.CheckInternetConnection'));
    }
  });

  useEffect(() => {
    let isGone = false;
    const offerNumber = async () => {
      const picked = await pickNumber(store.getState().langReducer.appLanguage);
      // The offer can outlast the screen; after unmount it must neither set state nor start a
      // login.
      if (isGone) return;
      setIsPicking(false);
      if (!picked) return;
      entryType.current = picked.proof ? truecaller : androidPopUp;
      if (!picked.proof) {
        reportToProduct('UserEnteredPhoneNumber', { phoneNumberEntered: androidPopUp });
      }
      setLogin(picked);
      // Passes picked itself, as the login state of this closure is still the one from before
      // setLogin.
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
    // Replaces the whole object, so a proof that came with a picked number is dropped at the first
    // edit.
    type: (number: string) => setLogin({ number }),
    forgetProof: () => setLogin(noNumber),
    submit: () => submit(login, true),
  };
}
