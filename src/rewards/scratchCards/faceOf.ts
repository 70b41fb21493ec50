/*
 * Maps a prize's type to the text, caption key, icon and background of its tile. A bonus of 50
 * gives `₹50`, while 2 tickets give a plain `2`. For a test user the caption and icon of the two
 * money prizes change, but not the amount or background.
 */
import { SURPRISE_REWARD_TYPE } from '@/constants/rewards';
import { appImages, LobbyImages } from '@/ui/images/appImages';
import { depositImages } from '@/ui/images/depositImages';
import type { AllocatedReward } from '../variableRewardsRecords';

const { BONUS, EXTRA_CASH, TICKET } = SURPRISE_REWARD_TYPE;

/** How a card shows its prize; nothing for a card without one. */
export function faceOf(prize: AllocatedReward | undefined, isTestUser: boolean) {
  // A missing prize yields an undefined type and so falls through to the default, like an unknown
  // type.
  switch (prize?.rewardType) {
    case BONUS:
      return {
        text: `₹${prize.reward}`,
        caption: isTestUser ? 'ruvaRozo' : 'bonus',
        icon: isTestUser ? LobbyImages.ruvaRozo : LobbyImages.bonus,
        background: depositImages.illustrationBonus,
      } as const;
    case EXTRA_CASH:
      return {
        text: `₹${prize.reward}`,
        caption: isTestUser ? 'raraZara' : 'extraCash',
        icon: isTestUser ? LobbyImages.raraZara : LobbyImages.coins,
        background: depositImages.illustrationEC,
      } as const;
    case TICKET:
      return {
        text: `${prize.reward}`,
        caption: 'ticket',
        icon: appImages.tournamentTicketIconWithShine,
        background: depositImages.illustrationTicket,
      } as const;
    default:
      return undefined;
  }
}
