import { Suspense, useSyncExternalStore } from 'react';
import { AuthStack } from './session/AuthStack';
import { useBackstage } from './useBackstage';

const nobodyYet = { onChange: () => () => {}, isLoggedIn: () => false };

/** Holds the login screens, and once a player is in, the app in their place. */
export function AppContainer() {
  const backstage = useBackstage();
  const { onChange, isLoggedIn } = backstage?.loginState ?? nobodyYet;
  const isIn = useSyncExternalStore(onChange, isLoggedIn);
  if (!isIn || !backstage) return <AuthStack />;
  return (
    <Suspense fallback={null}>
      <backstage.SignedInScreens />
    </Suspense>
  );
}
