import { Suspense } from 'react';
import { useAppSelector } from '@/store';
import { AuthStack } from './session/AuthStack';
import { SignedInScreens } from './session/laterScreens';

/** Holds the login screens, and once a player is in, the app in their place. */
export function AppContainer() {
  const isLoggedIn = useAppSelector((state) => state.managedSessionReducer.isLoggedIn);
  if (!isLoggedIn) return <AuthStack />;
  return (
    <Suspense fallback={null}>
      <SignedInScreens />
    </Suspense>
  );
}
