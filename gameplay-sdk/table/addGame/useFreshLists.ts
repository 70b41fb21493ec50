import { useEffect } from 'react';
import { sdkUserApi } from '../../api/sdkUserApi';
import { Logger } from '../../foundation/logger';
import { disposePollGames, setGamesInView, startPollGames } from '../../host/polls';
import { refreshBalance, refreshJoinedGames } from '../refresh';

/** Keeps what the sheet shows fresh for as long as it is open: the table itself needs none of it. */
export function useFreshLists() {
  useEffect(() => {
    setGamesInView(true);
    startPollGames();
    void refreshJoinedGames();
    void refreshBalance();
    // A gift may have been used up at this very table.
    sdkUserApi
      .getFreeVariants()
      .catch((failure) => Logger.write('Free games could not be read', failure));
    return () => {
      disposePollGames();
      setGamesInView(false);
    };
  }, []);
}
