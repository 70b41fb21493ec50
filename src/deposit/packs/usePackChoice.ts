import { useState } from 'react';
import { readAmount } from './readAmount';
import { usePacks } from './usePacks';

export type PackChoice = ReturnType<typeof usePackChoice>;

/**
 * The amount that the player types or another screen asks for, the packs for it, and the one among
 * them that they take.
 */
export function usePackChoice(asked?: number) {
  const [amount, setAmount] = useState(asked);
  const [tapped, setTapped] = useState<number>();
  const { packs, ...rest } = usePacks(amount);

  const wanted = packs.findIndex((pack) => pack.amount === tapped);
  const preselected = packs.findIndex((pack) => pack.selected);
  const chosen = packs[wanted] ?? packs[preselected] ?? packs[0];

  const enter = (next: number | undefined) => {
    setAmount(next);
    setTapped(undefined);
  };
  // Another screen may ask for another amount while this one is open.
  const [entered, setEntered] = useState(asked);
  if (asked !== entered) {
    setEntered(asked);
    enter(asked);
  }
  return {
    ...rest,
    amount,
    chosen,
    /** A tap leaves one pack selected, whatever the server suggested. */
    packs: wanted < 0 ? packs : packs.map((pack) => ({ ...pack, selected: pack === chosen })),
    highlighted: Math.max(wanted, 0),
    enter,
    type: (text: string) => {
      const next = readAmount(text, amount);
      if (next !== amount) enter(next);
    },
    select: setTapped,
  };
}
