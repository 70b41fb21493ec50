import {
  isWaitingForFree,
  TOURNAMENT_CALENDAR_EVENTS_TYPES,
  type TournamentRecord,
} from '@gameplay-sdk';
import { Logger } from '@/core/logger';
import { readRemoteJson } from '@/core/remoteConfig';
import ResourceController from '@/locale';
import { setInfoModalVisibility } from '@/overlays/overlayActions';
import { storage } from '@/platform/storage';
import { store } from '@/store';
import { remindByCalendar } from '../calendar/reminders';
import { clickSourceOf } from '../reports';

const KEY = 'SIT_AND_GO_INFO_MODAL_VISIBILITY_COUNT';

/** A tournament that starts when it is full may start at any moment. Players are told a few times. */
async function tellOfSuddenStart(): Promise<void> {
  const { isEnabled, visibilityCount } = readRemoteJson('sit_and_go_info_modal_config');
  if (!isEnabled) return;
  try {
    const count = Number(await storage.getItem(KEY)) || 0;
    if (!(count < visibilityCount)) return;
    const message = ResourceController.get('Tournament.Text.SitAndGoJoiningInfo');
    const title = ResourceController.get('Global.Text.Note');
    await store.dispatch(setInfoModalVisibility(true, message, title));
    await storage.setItem(KEY, `${count + 1}`);
  } catch (error) {
    Logger.write('Error in setSitAndGoInfoModalVisibility in TournamentCTA Velquaron', error);
  }
}

/** What follows when a player is in. `tournament` is as it was when they tapped. */
export async function followUpJoin(
  tournamentId: number,
  tournament: TournamentRecord,
  isInDetails: boolean,
): Promise<void> {
  if (tournament.isSitAndGo) return tellOfSuddenStart();
  if (isWaitingForFree(tournament)) return;
  const { tournamentGameStarts } = TOURNAMENT_CALENDAR_EVENTS_TYPES;
  await remindByCalendar(tournamentId, tournamentGameStarts, clickSourceOf(isInDetails));
}
