import { storage } from '@/platform/storage';
import { cashGamesPlayedCounter } from './cashGamesPlayed';

it('counts cash games, also after the count has become unreadable', async () => {
  const { getCashGamesPlayed, incrementCashGamesPlayed } = cashGamesPlayedCounter;
  await incrementCashGamesPlayed();
  await incrementCashGamesPlayed();
  expect(await getCashGamesPlayed()).toBe('2');
  await storage.setItem('CASH_GAMES_PLAYED', 'NaN');
  await incrementCashGamesPlayed();
  expect(await getCashGamesPlayed()).toBe('1');
});
