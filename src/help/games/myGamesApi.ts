import { GET_MY_GAMES } from '@/core/actionTypes';
import { apiCreator, withCatch } from '@/core/api/apiCreator';
import type { MyGamesData } from '../recentGamesRecords';

/** The server chooses which games are recent. */
export const getMyGames = () =>
  apiCreator<MyGamesData>({
    action: GET_MY_GAMES,
    url: '/game/history',
    retry: true,
    extraParams: withCatch,
  });
