import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackWhileFocused } from '@/components/header/useBackWhileFocused';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { ROUTES } from '@/constants/routes';
import { GET_TASK_STATUS_INTERVAL } from '@/constants/timing';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { useResourceController } from '@/locale';
import { WebPage } from '@/platform/htmlView';
import { getAppConfigFromStore } from '@/store/selectors';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Spinner } from '@/ui/Spinner';
import { COLORS } from '@/ui/theme';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useTaskStatus } from './useTaskStatus';
import { useVerificationLink } from './useVerificationLink';

const textKeys = { fetching: 'Global.FetchingDetails' } as const;

const MOST_CHECKS = 16;

/** Leads through the government's site, and then waits for what the server learns from it. */
export function AadharVerification() {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const isFocused = useIsFocused();
  const { checkStatus, giveUp } = useTaskStatus();
  const link = useVerificationLink(giveUp);
  const [isDone, setIsDone] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  const isWaiting = isDone && isFocused;
  useChecks(isWaiting, checkStatus, giveUp);

  const follow = (address: string) => {
    const { callbackSubstring = 'callback' } = getAppConfigFromStore();
    if (address.includes(callbackSubstring)) setIsDone(true);
  };
  const explainPage = async ({ message }: Error) => {
    gressoClient.recordSulvaneEvents('aadharWebViewFailed');
    Logger.writeToELK(ELK_LOG_TYPES.aadharWebViewFailed, 'Error in aadhar webview', { message });
    await checkStatus();
    giveUp();
  };
  // What the player has done on the site counts, also when they leave before it says so.
  const leave = useOneAtATime(async () => {
    setIsLoading(true);
    if (!(await checkStatus())) openScreen(ROUTES.UploadAddressDocument);
  });
  useBackWhileFocused(() => void leave());

  return (
    <FullScreenGradient>
      {link && !isDone ? (
        <WebPage
          uri={link}
          style={styles.page}
          onNavigate={follow}
          onLoadStart={() => setIsLoading(true)}
          onLoadEnd={() => setIsLoading(false)}
          onError={(error) => void explainPage(error)}
        />
      ) : null}
      {isDone || isLoading ? (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <Spinner message={isWaiting ? texts.fetching : undefined} />
        </View>
      ) : null}
    </FullScreenGradient>
  );
}

/** Asks time and again until there is a result, or no hope for one. */
function useChecks(isOn: boolean, checkStatus: () => Promise<boolean>, giveUp: () => void) {
  const check = useEffectEvent(checkStatus);
  const stop = useEffectEvent(giveUp);
  useEffect(() => {
    if (!isOn) return;
    let ended = 0;
    const timer = setInterval(async () => {
      if (ended >= MOST_CHECKS) {
        clearInterval(timer);
        stop();
      } else if (await check()) clearInterval(timer);
      else ended += 1;
    }, GET_TASK_STATUS_INTERVAL);
    return () => clearInterval(timer);
  }, [isOn]);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
});
