import { GET_MY_GAMES } from '@/core/actionTypes';
import { apiCreator, withCatch } from '@/core/api/apiCreator';

/** The server chooses which games are recent. */
export const getMyGames = () =>
  apiCreator({
    action: GET_MY_GAMES,
    url: '/game/history',
    retry: true,
    extraParams: withCatch,
  });
