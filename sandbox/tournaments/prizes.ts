import type { Offer, Prize } from './tournament';

/** Prizes that are not guaranteed shrink with every seat that stays empty. */
export const prizesFor = ({ prizes, isGuaranteed, seats }: Offer, players: number) =>
  isGuaranteed || players >= seats
    ? prizes
    : prizes.map(
        (prize): Prize => ({
          ...prize,
          amount: Math.floor((prize.amount * players) / seats),
        }),
      );
