import { type Refusal, readRefusal, TABLE_TYPE } from '@gameplay-sdk';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { closeLocationQuestion } from '@/location/useLocationAnswers';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { SOLibraryController } from '@/sdk-host/SOLibraryController';
import { store, useAppDispatch } from '@/store';
import { sleep } from '@/utils/callbacks';
import { reasonOf } from './explainRefusal';
import { beginJoinUnderLoader } from './joinUnderLoader';
import type { Join } from './runningJoin';

/** From where players go back, with what a failure is called in the log. A tournament reports the rest. */
const failureTexts = {
  bubble: 'Resume game from RunningGamesBubble failed: ',
  tournament: 'Error inside handleUpdateTableCallback in Velquaron',
} as const;

const tell = (key: string) => ToastMessage({ message: ResourceController.get(key) });

/** A private table may have a room for audio and video, which has to be ready. */
async function arePrivateTablesReady(): Promise<boolean> {
  const { joinedGames } = store.getState().joinedGamesReducer;
  const hasPrivate = Object.values(joinedGames ?? {}).some(
    ({ tableType }) => tableType === TABLE_TYPE.PRIVATE,
  );
  return !hasPrivate || SOLibraryController.checkAndLoadSoFiles();
}

/** Ends what would cover the table as well, as if the player had closed it. */
async function clearTheWay(): Promise<void> {
  store.getState().loadingReducer.onBack?.();
  closeLocationQuestion();
  // A join that asked the question ends only once it has heard of that.
  await sleep(0);
}

/** Takes the player back to a table at which they still sit. */
export function useResumeTable(
  from: keyof typeof failureTexts,
): (tableId: number, gameId: number) => Promise<void> {
  const dispatch = useAppDispatch();
  const report = (properties: Record<string, unknown>) => {
    if (from === 'bubble') tellCleverTap(ANALYTIC_EVENTS.CleverTap.ResumeGame, properties);
  };

  const finish = (join: Join, refusal?: Refusal) => {
    join.end();
    report({ response: refusal ? 'failed' : 'success' });
    if (!refusal) {
      void dispatch(setIsInGameplay(true));
      return;
    }
    tell('Alert.Text.TryingToConnectTryAgain');
    Logger.writeToELK(ELK_LOG_TYPES.resumeGame, failureTexts[from], {
      isSuccess: false,
      data: reasonOf(refusal),
    });
    if (from === 'bubble') gressoClient.resumeGameFailed();
  };

  return async (tableId, gameId) => {
    // Only the bubble can be tapped above a loader or a question.
    if (from === 'bubble') await clearTheWay();
    const join = beginJoinUnderLoader('Loader.Message.JoiningGame');
    if (!join) return;
    report({ gameVariant: gameId });
    if (!(await arePrivateTablesReady())) {
      if (!join.isWanted()) return;
      join.end();
      tell('Global.Text.GenericError');
      return;
    }
    const sdk = await getRummyGameSDKInstance();
    if (!join.askForSeat()) return;
    if (!sdk) return finish(join, {});
    await sdk.resumeGame(
      (isSuccess, data) => finish(join, isSuccess ? undefined : readRefusal(data)),
      tableId,
    );
  };
}
