/*
 * Shows the government's page in a web view until it navigates to an address with the agreed
 * substring, then puts a spinner in its place and polls the server for the outcome.
 * useVerificationLink supplies the page's address. checkStatus both asks for the result and acts
 * on it, so the screen itself deals only with answers other than 'ended'. A lost line covers
 * either phase with a retry view, and a retry resumes the phase that was broken off.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackWhileFocused } from '@/components/header/useBackWhileFocused';
import { LineFailure } from '@/components/LineFailure';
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
import { type TaskStatus, useTaskStatus } from './useTaskStatus';
import { useVerificationLink } from './useVerificationLink';

const textKeys = { fetching: 'Global.FetchingDetails' } as const;

/**
 * Counts answers, not ticks: if each answer is back before the next tick, ticks 1 to 16 ask and
 * tick 17 gives up with the sixteenth answer.
 */
const MOST_CHECKS = 16;

/** Leads through the government's site, and then waits for what the server learns from it. */
export function AadharVerification() {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const isFocused = useIsFocused();
  const { checkStatus, giveUp } = useTaskStatus();
  const [isLineLost, setIsLineLost] = useState(false);
  const loseLine = () => setIsLineLost(true);
  const { link, askAgain } = useVerificationLink(loseLine);
  const [isDone, setIsDone] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  // Losing focus or the line stops the polling; when this turns true again, useChecks starts over
  // with an empty count.
  const isWaiting = isDone && isFocused && !isLineLost;
  // The last answer alone decides: fifteen 'unheard' followed by one 'open' lead to the prompt
  // from giveUp, not to the retry view.
  useChecks(isWaiting, checkStatus, (last) => (last === 'unheard' ? loseLine() : giveUp()));

  const follow = (address: string) => {
    const { callbackSubstring = 'callback' } = getAppConfigFromStore();
    // The substring may stand anywhere in the address. isDone is never set back, so from here on
    // the web page stays away.
    if (address.includes(callbackSubstring)) setIsDone(true);
  };
  const explainPage = async ({ message }: Error) => {
    gressoClient.recordSulvaneEvents('aadharWebViewFailed');
    Logger.writeToELK(ELK_LOG_TYPES.aadharWebViewFailed, 'Error in aadhar webview', { message });
    // The page can fail after the player has finished there, so the server is asked before the
    // line counts as lost.
    if ((await checkStatus()) !== 'ended') loseLine();
  };
  const goOn = () => {
    setIsLineLost(false);
    // Past the site only the polling has to resume, and clearing isLineLost does that by itself.
    if (isDone) return;
    setIsLoading(true);
    askAgain();
  };
  // What the player has done on the site counts, also when they leave before it says so.
  const leave = useOneAtATime(async () => {
    setIsLoading(true);
    // On 'ended' the outcome has been dealt with already, and opening another screen would
    // interfere with it.
    if ((await checkStatus()) !== 'ended') openScreen(ROUTES.UploadAddressDocument);
  });
  useBackWhileFocused(() => void leave());

  if (isLineLost) {
    return (
      <FullScreenGradient>
        <LineFailure onRetry={goOn} />
      </FullScreenGradient>
    );
  }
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
function useChecks(
  isOn: boolean,
  checkStatus: () => Promise<TaskStatus>,
  giveUp: (last: TaskStatus) => void,
) {
  // Effect events call the newest closures, so a new render does not restart the timer and its
  // count.
  const check = useEffectEvent(checkStatus);
  const stop = useEffectEvent(giveUp);
  useEffect(() => {
    if (!isOn) return;
    const answers: TaskStatus[] = [];
    // The interval does not wait for a slow answer, so several questions can be on their way at
    // once.
    const timer = setInterval(async () => {
      const last = answers.at(-1);
      if (last && answers.length >= MOST_CHECKS) {
        clearInterval(timer);
        stop(last);
        return;
      }
      const answer = await check();
      if (answer === 'ended') clearInterval(timer);
      else answers.push(answer);
    }, GET_TASK_STATUS_INTERVAL);
    // An answer that arrives after this goes into the old array and does not count towards the
    // next series.
    return () => clearInterval(timer);
  }, [isOn]);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
});
