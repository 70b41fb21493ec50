import { useEffect } from 'react';
import { MILLISEC_IN_3_DAYS } from '@/constants/timing';
import { setUpdateAppModalVisibility } from '@/core/actions/updateAppActions';
import { Logger } from '@/core/logger';
import { serverNow } from '@/foundation/serverClock';
import { useAppDispatch, useAppSelector } from '@/store';
import { isEmptyObject } from '@/utils/empty';
import { getUpdateLaterClicked } from './updateLaterStorage';

/** Whoever has put an update off is left in peace for three days. */
async function isTimeToAsk(): Promise<boolean> {
  try {
    const putOffAt = Number.parseInt((await getUpdateLaterClicked()) ?? '', 10);
    return !(serverNow() - putOffAt <= MILLISEC_IN_3_DAYS);
  } catch (error) {
    Logger.write('Later time not read', error);
    return true;
  }
}

/** Offers a known update by itself, but never to a player who sits at a table. */
export function useUpdatePrompt(): void {
  const dispatch = useAppDispatch();
  const { versionCode, versionName, isMandatoryUpdate } = useAppSelector(
    (state) => state.updateAppReducer.updateDetails,
  );
  const isFree = useAppSelector((state) => {
    const { joinedGames } = state.joinedGamesReducer;
    return !!joinedGames && isEmptyObject(joinedGames);
  });
  const isKnown = versionCode !== -1 && versionName !== '';

  // biome-ignore lint/correctness/useExhaustiveDependencies: another version is another question.
  useEffect(() => {
    if (!isKnown || !isFree) return;
    let isWanted = true;
    const ask = async () => {
      if (!isMandatoryUpdate && !(await isTimeToAsk())) return;
      if (isWanted) void dispatch(setUpdateAppModalVisibility({ showUpdateModal: true }));
    };
    void ask();
    return () => {
      isWanted = false;
    };
  }, [isKnown, isFree, isMandatoryUpdate, versionCode, versionName, dispatch]);
}
