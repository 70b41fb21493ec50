import { useResourceController } from '@/locale';
import { FailureNotice } from '@/ui/FailureNotice';

const textKeys = {
  failed: 'LobbyScreen.Text.LoadingGamesFailureMessage',
  reload: 'LobbyScreen.Text.ReloadGames',
} as const;

/** Stands in place of games that could not be read. */
export function GamesFailure({ onReload }: { onReload: () => void }) {
  const { failed, reload } = useResourceController(textKeys);
  return <FailureNotice text={failed} retry={reload} onRetry={onReload} />;
}
