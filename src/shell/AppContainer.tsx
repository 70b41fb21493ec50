import { Suspense, useEffect } from 'react';
import { AppFlavor } from '@/constants/common';
import { Logger } from '@/core/logger';
import { getLottieAnimationConfig } from '@/lobby/actions/lottieActions';
import { buildConfig } from '@/platform/build';
import { useAppDispatch, useAppSelector } from '@/store';
import { AuthStack } from './session/AuthStack';
import { SignedInScreens } from './session/laterScreens';

/** Holds the login screens, and once a player is in, the app in their place. */
export function AppContainer() {
  const isLoggedIn = useAppSelector((state) => state.managedSessionReducer.isLoggedIn);
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(getLottieAnimationConfig(buildConfig.FLAVOR === AppFlavor.cash)).catch((error) =>
      Logger.write('Lottie configuration not read', error),
    );
  }, [dispatch]);
  if (!isLoggedIn) return <AuthStack />;
  return (
    <Suspense fallback={null}>
      <SignedInScreens />
    </Suspense>
  );
}
