import { QuestsType } from '@/constants/quests';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import { getUserQuests } from '../questsApi';

/** Whoever asks while an answer is on its way gets that one. */
export function refreshTableQuests(): void {
  if (store.getState().gamePlayUserQuestsReducer.userQuestsLoading) return;
  store.dispatch(getUserQuests(QuestsType.GAMEPLAY)).catch(noop);
}
