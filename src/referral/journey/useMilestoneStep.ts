/*
 * Maps a milestone's `ctaType` to a button title and an action that takes the player to the right
 * place. The caller passes `onLeave`, called after a screen or tab has been opened, and
 * `onRestriction`, used when cash cannot be added in this build.
 */
import { AppFlavor } from '@/constants/appIdentity';
import { WIDGET_PROMOTIONS } from '@/constants/banners';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { openGamesTab } from '@/lobby/lobbyWays';
import { useResourceController } from '@/locale';
import { buildConfig } from '@/platform/build';
import { openScreen } from '@/utils/openScreen';
import type { ReferralMilestone } from '../referralRecords';

const textKeys = { addCash: 'Referral.Text.AddCash', playNow: 'Referral.Text.PlayNow' } as const;

interface Step {
  title: string;
  onPress: () => void;
}

/** What the player can do at once to reach a milestone, if the app has a place for it. */
export function useMilestoneStep(
  milestone: ReferralMilestone | undefined,
  { onLeave, onRestriction }: { onLeave: () => void; onRestriction: () => void },
): Step | undefined {
  const texts = useResourceController(textKeys);
  // A missing milestone ends here as well, so the code below can read `ctaType` freely.
  if (!milestone?.isCtaActive) return undefined;
  if (milestone.ctaType === WIDGET_PROMOTIONS.addCash) {
    const addCash = () => {
      openScreen(ROUTES.Packs);
      onLeave();
    };
    // Other flavors keep the same title, but the press goes to `onRestriction`: no screen opens
    // and `onLeave` is not called.
    const canAddCash = buildConfig.FLAVOR === AppFlavor.cash;
    return { title: texts.addCash, onPress: canAddCash ? addCash : onRestriction };
  }
  if (milestone.ctaType === WIDGET_PROMOTIONS.cashGamesTab) {
    const play = () => {
      openGamesTab(GAMES_TAB_INDEXES.games);
      onLeave();
    };
    return { title: texts.playNow, onPress: play };
  }
  // An active milestone of another type gives no step, and the caller has to supply its own
  // button.
  return undefined;
}
