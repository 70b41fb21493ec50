import { GAME_TYPE_NAME_MAP, type Stake } from '@gameplay-sdk';
import { addRupees } from '@money';
import { lookUp } from '@/foundation/lookUp';
import ResourceController, { formatText } from '@/locale';
import { roundFee } from '@/utils/money';

type Price = Pick<Stake, 'value' | 'needed'>;

/** How many rupees a player has to add before they can take a seat. */
export const missingFor = ({ needed }: Pick<Price, 'needed'>, balance: number): number =>
  addRupees(needed, -balance);

export const shortfallText = (stake: Price, gameType: number, balance: number): string =>
  formatText(
    ResourceController.get('LobbyScreen.Text.InsufficientBalance'),
    `₹${stake.value}`,
    lookUp(GAME_TYPE_NAME_MAP, gameType) ?? '',
    `₹${roundFee(missingFor(stake, balance))}`,
  );
