import { comingNext } from '@/components/comingNext';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

const event = comingNext('event');

export const wowRoutes: ScreenRoute[] = [
  titled(ROUTES.WOW, event, 'HOF.Text.EarnMoney'),
  titled(ROUTES.HOF, event, 'HOF.Text.EarnMoney'),
];
