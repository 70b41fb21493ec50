import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { ToastMessage } from '@/core/toast';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { tellUnsettled } from '@/utils/tellReason';
import { underLoader } from '@/utils/underLoader';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { objectionTo } from '../saveUser';
import { saveProfile } from './saveProfile';

const textKeys = { saving: 'EditProfile.Text.LoaderText' } as const;

const { SupportSaveProfileClick, SupportSaveProfile } = ANALYTIC_EVENTS.MixPanel;

/** What the player types about themselves, and the way to save it, which leaves the screen. */
export function useProfileForm() {
  const texts = useResourceController(textKeys);
  const navigation = useNavigation();
  const { displayName = '', email: storedEmail } = useAppSelector(
    (state) => state.userDetailsReducer.userDetails,
  );
  const knownEmail = storedEmail ?? '';
  const [name, setName] = useState(displayName);
  const [email, setEmail] = useState(knownEmail);
  const [errors, setErrors] = useState<{ nameError?: string; emailError?: string }>({});

  // Only what has really changed takes the place of what the player is typing.
  useEffect(() => setName(displayName), [displayName]);
  useEffect(() => setEmail(knownEmail), [knownEmail]);

  const save = useOneAtATime(async () => {
    tellMixPanel(SupportSaveProfileClick);
    setErrors({});
    const outcome = await underLoader(() => saveProfile(name, email), texts.saving);
    if (outcome.is === 'done') {
      tellMixPanel(SupportSaveProfile);
      ToastMessage({ message: 'Changes Saved Successfully' });
      navigation.goBack();
      return;
    }
    const nameError = objectionTo('displayName', outcome);
    const emailError = objectionTo('email', outcome);
    if (nameError || emailError) setErrors({ nameError, emailError });
    else tellUnsettled(outcome);
  });
  return { name, setName, email, setEmail, ...errors, save };
}
