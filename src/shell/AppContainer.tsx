import { Suspense } from 'react';
import { useAppSelector } from '@/store';
import { AuthStack } from './session/AuthStack';
import { useBackstage } from './useBackstage';

/** Holds the login screens, and once a player is in, the app in their place. */
export function AppContainer() {
  const isLoggedIn = useAppSelector((state) => state.managedSessionReducer.isLoggedIn);
  const backstage = useBackstage();
  if (!isLoggedIn || !backstage) return <AuthStack />;
  return (
    <Suspense fallback={null}>
      <backstage.SignedInScreens />
    </Suspense>
  );
}
