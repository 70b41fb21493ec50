import { showLoading } from '@/core/actions/loadingActions';
import ResourceController from '@/locale';
import { store } from '@/store';

/** Covers the screen while the player goes to a game; gives the way to uncover it. */
export function coverLobby(): () => void {
  const message = ResourceController.get('Loader.Message.JoiningGame');
  void store.dispatch(showLoading(true, message));
  return () => void store.dispatch(showLoading(false));
}
