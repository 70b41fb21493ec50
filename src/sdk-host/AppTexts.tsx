import { HostTexts } from '@gameplay-sdk';
import { type ReactNode, useMemo, useSyncExternalStore } from 'react';
import { lookUp } from '@/foundation/lookUp';
import ResourceController from '@/locale';

const tournamentTexts = 'Tournament.Text.';
/** Where the app calls a text of tournaments by another name than the gameplay SDK. */
const ownNames = {
  Deals: 'Global.Deals',
  players: 'Global.Players',
  FAQs: 'Global.FAQs',
  prizeStructure: 'Tournament.Text.PrizeStructure',
} as const;

function ownKeyOf(key: string): string {
  if (!key.startsWith(tournamentTexts)) return key;
  return lookUp(ownNames, key.slice(tournamentTexts.length)) ?? key;
}

/** What the gameplay SDK draws in here speaks like the lobby around it, in all of the app's languages. */
export function AppTexts({ children }: { children: ReactNode }) {
  // Each language, and each table that comes from the server, gives a new one.
  const table = useSyncExternalStore(ResourceController.onChange, () => ResourceController.rss);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other texts have to be read anew.
  const read = useMemo(
    () => (key: string) => {
      const ownKey = ownKeyOf(key);
      const text = ResourceController.get(ownKey);
      return text === ownKey ? undefined : text;
    },
    [table],
  );
  return <HostTexts value={read}>{children}</HostTexts>;
}
