import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Games } from './Games';

/** The lobby's first tab. */
export const CashGames = () => (
  <FullScreenGradient>
    <Games />
  </FullScreenGradient>
);
