import { showToast } from '@/platform/toast';
import { TOAST_DURATIONS } from '../../foundation/constants/uiTimes';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { joinGame } from '../../host/joinGames';
import { explainRefusal } from '../modals/notices/explainRefusal';
import { refreshJoinedGames } from '../refresh';
import { hideAddTableModal } from './addTable';
import type { Stake } from './stakesOf';

let isJoining = false;

/**
 * Seats the player at a further table, which comes on screen. Until then the present one stays free:
 * finding out where the phone is may take longer than a turn.
 */
export function joinBesideTable({ variantId, isPractice }: Stake) {
  hideAddTableModal();
  const notice = isJoining ? 'StillJoining' : 'JoiningTable';
  showToast(sdkLocale.get(`GameRoomLobbyScreen.Text.${notice}`), TOAST_DURATIONS.MEDIUM);
  if (isJoining) return;
  isJoining = true;
  void joinGame((isSuccess, refusal) => {
    isJoining = false;
    if (isSuccess) void refreshJoinedGames();
    else explainRefusal(refusal, !isPractice);
  }, variantId);
}
