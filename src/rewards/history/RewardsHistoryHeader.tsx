/*
 * Chooses the screen's title and the explanation behind its button from the same two facts as
 * RewardsHistory: the route's rewardsType and whether the player is a test user. Title and kind
 * must change together.
 */
import { Header } from '@/components/header/Header';
import { laterLayer } from '@/components/laterLayer';
import { useScreenParameters } from '@/components/useScreenParameters';
import { RewardType } from '@/constants/rewards';
import type { ROUTES } from '@/constants/routes';
import { useIsTestUser } from '@/store/useIsTestUser';

/**
 * The import runs inside the callback, so the button and the sheet it opens needn't load with the
 * header.
 */
const HowItWorksButton = laterLayer(
  async () => (await import('../howItWorks/HowItWorksButton')).HowItWorksButton,
);

/** Names the rewards that the screen was opened for. */
export function RewardsHistoryHeader() {
  const isTestUser = useIsTestUser();
  const { rewardsType } = useScreenParameters<typeof ROUTES.RewardsHistory>();
  // Checked before the test user flag, which therefore alters only the bonus header.
  if (rewardsType === RewardType.TICKETS) {
    return <Header title="Rewards.TicketHistory" buttons={<HowItWorksButton kind="Ticket" />} />;
  }
  return isTestUser ? (
    <Header title="Rewards.RuvaRozoHistory" buttons={<HowItWorksButton kind="RuvaRozo" />} />
  ) : (
    <Header title="Rewards.BonusHistory" buttons={<HowItWorksButton kind="Bonus" />} />
  );
}
