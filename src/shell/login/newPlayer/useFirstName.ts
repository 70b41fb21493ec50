/*
 * Holds the name a new player types, saves it, and then sends them on by one of two roads. A
 * suggested name that may stay leads to the welcome screen, which does the signing in later. A
 * name that had to change skips that screen and signs the player in right here. Errors come back
 * as text for the form, while the saving flag comes from the store.
 */
import { useEffect, useState } from 'react';
import { ROUTES } from '@/constants/routes';
import { setIsLoggedIn } from '@/core/actions/sessionActions';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, NAVIGATION_SCREENS } from '@/core/analytics/events';
import { getUserSummary } from '@/core/api/userApi';
import { saveDisplayName, tellDisplayName } from '@/profile/displayName/saveDisplayName';
import { useAppDispatch, useAppSelector } from '@/store';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useAuthNavigation } from '../authNavigation';

/** The name a player goes on with. Who had to change theirs is signed in by saving it. */
export function useFirstName(suggestedName: string, changeDisplayName: boolean) {
  const [name, setName] = useState(suggestedName);
  const [error, setError] = useState('');
  const isSaving = useAppSelector((state) => state.updateUserReducer.updateUserInProgress);
  const knownName = useAppSelector((state) => state.userSummaryReducer.userSummary.displayName);
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();
  useEffect(() => {
    // An empty name is skipped; a known one is told on mount and again whenever it changes.
    if (knownName) tellDisplayName(knownName);
  }, [knownName]);

  const save = useOneAtATime(async () => {
    setError('');
    // Blanks around the name are dropped for saving, so " Ace7 " goes out as "Ace7", while the
    // field keeps what was typed.
    const { isSaved, objection = '' } = await saveDisplayName(name.trim());
    if (!isSaved) return setError(objection);
    // The lobby asks for a name as long as the summary has none.
    void dispatch(getUserSummary());
    if (!changeDisplayName) {
      navigation.navigate(ROUTES.WelcomeScreen);
      return;
    }
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.displayNameEnforcementOnLogin);
    tellCleverTap(NAVIGATION_SCREENS[ROUTES.InitProfileScreen], {
      toScreen: NAVIGATION_SCREENS[ROUTES.Lobby],
    });
    await dispatch(setIsLoggedIn(true));
  });
  return { name, setName, save, isSaving, error };
}
