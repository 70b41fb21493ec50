/*
 * Holds the number of the login form and submits it, whether the player typed it or the phone
 * named it. Once backstage has loaded, the phone is asked for a number, and one that is found is
 * submitted without a press. Both roads share a single submit, which runs one at a time and passes
 * on to logInByPhone whether the player acted.
 */
import { useEffect, useRef, useState } from 'react';
import ResourceController from '@/locale';
import { phoneNumberHintPicker } from '@/platform/phoneNumberHint';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { loadBackstage, useBackstage } from '../../useBackstage';
import { useAuthNavigation } from '../authNavigation';
import { type NumberEntry, USER_NUMBER_ENTER_TYPES } from '../loginConstants';
import { isMobileNumber } from './mobileNumber';
import type { PickedNumber } from './pickNumber';

const noNumber: PickedNumber = { number: '' };
const { manually, truecaller, androidPopUp } = USER_NUMBER_ENTER_TYPES;

/** The number that a player logs in with, typed or named by their phone. */
export function usePhoneLogin(referralCode?: string) {
  const navigation = useAuthNavigation();
  const backstage = useBackstage();
  const [login, setLogin] = useState(noNumber);
  // True from the start where a hint picker exists, so that the keyboard does not open ahead of
  // the offer.
  const [isPicking, setIsPicking] = useState(() => phoneNumberHintPicker() !== null);
  const [isWaiting, setIsWaiting] = useState(false);
  const [error, setError] = useState('');
  const entryType = useRef<NumberEntry>(manually);

  const submit = useOneAtATime(async (picked: PickedNumber, isByPlayer: boolean) => {
    setError('');
    // A spinner is needed only while the rest of the app still loads; it ends before the login
    // itself begins.
    setIsWaiting(!backstage);
    try {
      const { logInByPhone } = await loadBackstage().finally(() => setIsWaiting(false));
      const options = { referralCode, isByPlayer, navigation, entryType: entryType.current };
      setError(await logInByPhone({ ...picked, ...options }));
    } catch {
      // Mainly for a failed load: logInByPhone turns failures of the login step into text itself.
      setError(ResourceController.get('Global.Text.CheckInternetConnection'));
    }
  });

  useEffect(() => {
    if (!backstage) return;
    let isGone = false;
    const offerNumber = async () => {
      setIsPicking(true);
      const picked = await backstage.pickNumber();
      // After unmounting, a late answer must neither set state nor start a login.
      if (isGone) return;
      setIsPicking(false);
      if (!picked) return;
      entryType.current = picked.proof ? truecaller : androidPopUp;
      setLogin(picked);
      // The picked number is handed over directly, because the state set above shows only in the
      // next render.
      await submit(picked, false);
    };
    void offerNumber();
    return () => {
      isGone = true;
    };
  }, [backstage, submit]);

  return {
    ...login,
    /** The phone is still offering a number of its own. */
    isPicking,
    /** The player was quicker than the rest of the app. */
    isWaiting,
    error,
    canContinue: isMobileNumber(login.number),
    type: (number: string) => {
      // Replaces the whole object, so a proof never stays with a number it was not given for.
      setLogin({ number });
      setError('');
    },
    forgetProof: () => setLogin(noNumber),
    submit: () => submit(login, true),
  };
}
