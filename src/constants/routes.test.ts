/*
 * Fails when analytics reports visits to a screen name that ROUTES lacks.
 */
import { NAVIGATION_SCREENS } from '@/core/analytics/events';
import { ROUTES } from './routes';

it('has every screen whose visits are reported', () => {
  expect(Object.values(ROUTES)).toEqual(expect.arrayContaining(Object.keys(NAVIGATION_SCREENS)));
});
