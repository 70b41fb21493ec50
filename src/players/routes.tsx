import { laterScreen } from '@/components/laterScreen';

/** In a sheet over the game table. */
export const PlayerProfileModal = laterScreen(
  async () => (await import('./PlayerProfileModal')).PlayerProfileModal,
);
