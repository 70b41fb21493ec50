import { useScreenParameters } from '@/components/useScreenParameters';
import type { ROUTES } from '@/constants/routes';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { MyGamesList } from './MyGamesList';

/** Leads from the player's latest games to the one that they need help with. */
export function HelpWithRecentGames() {
  const { source = 'Normal' } = useScreenParameters<typeof ROUTES.HelpWithRecentGames>();
  return (
    <FullScreenGradient>
      <MyGamesList entrySource={source} />
    </FullScreenGradient>
  );
}
