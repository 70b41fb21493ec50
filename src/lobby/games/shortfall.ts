import type { Stake } from '@gameplay-sdk';
import { addRupees } from '@money';
import ResourceController, { formatText } from '@/locale';
import { roundFee } from '@/utils/money';

type Price = Pick<Stake, 'value' | 'needed'>;

/** How many rupees a player has to add before they can take a seat. */
export const missingFor = ({ needed }: Pick<Price, 'needed'>, balance: number): number =>
  addRupees(needed, -balance);

export const shortfallText = (stake: Price, game: string, balance: number): string =>
  formatText(
    ResourceController.get('LobbyScreen.Text.InsufficientBalance'),
    `₹${stake.value}`,
    game,
    `₹${roundFee(missingFor(stake, balance))}`,
  );
