import { GET_MY_GAMES } from '@/core/actionTypes';
import { read } from '@/core/api/apiCreator';

/** The server chooses which games are recent. */
export const getMyGames = () => read(GET_MY_GAMES, '/game/history');
