/*
 * Lists the reward screens with their headers and declares which parameters each accepts. The
 * screens and the info button are wrapped so that their modules are imported on demand, while the
 * history header and the total rewards button are imported together with this list.
 */
import { laterLayer } from '@/components/laterLayer';
import { laterScreen } from '@/components/laterScreen';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';
import { RewardsHistoryHeader } from './history/RewardsHistoryHeader';

import { TotalRewardsButton } from './history/TotalRewardsButton';

/**
 * The import sits inside the function, so the module is loaded when the wrapper calls it; the
 * wrapper takes the component itself, hence the pick of the named export.
 */
const ScratchCards = laterScreen(
  async () => (await import('./history/AllScratchCards')).AllScratchCards,
);
const Spins = laterScreen(
  async () => (await import('./history/SpinTheWheelHistory')).SpinTheWheelHistory,
);
const RewardsHistory = laterScreen(
  async () => (await import('./history/RewardsHistory')).RewardsHistory,
);
const YourRewards = laterScreen(async () => (await import('./history/YourRewards')).YourRewards);
const InfoButton = laterLayer(async () => (await import('./history/InfoButton')).InfoButton);

/**
 * Merged into the shared interface of screen parameters. All of these are optional, so a screen
 * has to cope without its own.
 */
declare module '@/constants/routes' {
  interface ScreenParameters {
    [ROUTES.YourRewards]: { lifetimeExtraCash?: string };
    [ROUTES.RewardsHistory]: { rewardsType?: string };
    [ROUTES.ScratchCardsHistory]: { show?: string };
    [ROUTES.SpinTheWheelHistory]: { show?: string };
  }
}

/**
 * The history screen brings a whole header of its own; the others get a title from a text key,
 * with buttons beside it.
 */
export const rewardRoutes: ScreenRoute[] = [
  titled(ROUTES.YourRewards, YourRewards, 'YourRewards.Header.YourRewards', {
    buttons: <TotalRewardsButton />,
  }),
  { name: ROUTES.RewardsHistory, screen: RewardsHistory, header: <RewardsHistoryHeader /> },
  titled(ROUTES.ScratchCardsHistory, ScratchCards, 'ScratchCards.Header.ScratchCardsHistory', {
    buttons: <InfoButton about="scratchCards" />,
  }),
  titled(ROUTES.SpinTheWheelHistory, Spins, 'VariableRewards.Header.SpinTheWheelHistory', {
    buttons: <InfoButton about="wheels" />,
  }),
];
