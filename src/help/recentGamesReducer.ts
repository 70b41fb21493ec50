import { GET_MY_GAMES } from '@/core/actionTypes';
import { apiSlice } from '@/store/apiSlice';
import type { MyGamesData } from './recentGamesRecords';

export const myGamesListReducer = apiSlice(GET_MY_GAMES, {
  loading: 'myGamesLoading',
  data: 'myGamesData',
  errors: 'myGamesErrors',
  initial: {
    myGamesListLimit: { daysLimit: 7, gamesLimit: 20 },
    myGamesList: null,
  } as MyGamesData,
  // Null stands for what is not known yet; an answer without a list has none.
  keep: (reply?: MyGamesData | null) => ({
    ...reply,
    myGamesList: reply?.myGamesList ?? undefined,
  }),
});
