import { GAME_TYPE_NAME_MAP, type Stake } from '@gameplay-sdk';
import { addRupees } from '@money';
import { lookUp } from '@/foundation/lookUp';
import ResourceController, { formatText } from '@/locale';
import { roundFee } from '@/utils/money';

/** What a player has to add before they can take a seat. */
export const shortfallText = (
  { value, needed }: Pick<Stake, 'value' | 'needed'>,
  gameType: number,
  balance: number,
): string =>
  formatText(
    ResourceController.get('LobbyScreen.Text.InsufficientBalance'),
    `₹${value}`,
    lookUp(GAME_TYPE_NAME_MAP, gameType) ?? '',
    `₹${roundFee(addRupees(needed, -balance))}`,
  );
