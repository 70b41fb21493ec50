import { serverNow } from '@/foundation/serverClock';
import { storage } from '@/platform/storage';
import { SET_TOURNAMENTS_REMIND_ME_DETAILS } from '../foundation/constants/actionTypes';
import { Logger } from '../foundation/logger';
import type { TournamentReminders } from '../store/records/tournaments';
import { getTournamentsRemindMeDetailsFromState } from '../store/selectors/lobby';
import { dispatchToStore } from '../store/storeHolder';

const key = 'TOURNAMENTS_REMIND_ME_DETAILS';

export const tournamentRemindMeStorage = {
  getTournamentsRemindMeDetails: (): Promise<string | null> => storage.getItem(key),
  setTournamentsRemindMeDetails: (text: string): Promise<void> => storage.setItem(key, text),
};

let lastTurn: Promise<unknown> = Promise.resolve();

/** Each change writes the whole map, so the next one waits until it is there. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(work);
  lastTurn = turn.catch(() => {});
  return turn;
}

/** An unreadable text counts as none: reminders must go on being saved. */
async function readReminders(): Promise<TournamentReminders> {
  const text = await tournamentRemindMeStorage.getTournamentsRemindMeDetails();
  try {
    return { ...JSON.parse(text ?? '{}') };
  } catch (error) {
    Logger.write('The stored reminders are unreadable', error);
    return {};
  }
}

const writeReminders = (reminders: TournamentReminders) =>
  tournamentRemindMeStorage.setTournamentsRemindMeDetails(JSON.stringify(reminders));

/** Drops the reminders whose time has passed and gives the others. Never fails. */
export const getAndRefreshTournamentsRemindMeDetailsFromStorage =
  (): Promise<TournamentReminders> =>
    inTurn(async () => {
      let kept: TournamentReminders = {};
      try {
        const now = serverNow();
        const stored = Object.entries(await readReminders());
        kept = Object.fromEntries(
          stored.filter(
            ([, reminder]) => Number.isFinite(reminder?.expiry) && reminder.expiry >= now,
          ),
        );
        await writeReminders(kept);
      } catch (error) {
        Logger.write('Inside catch block syncTrnToRemindMeMapWithStateAndStorage, Vantor', error);
      }
      return kept;
    });

/** Brings the stored reminders into the store. */
export async function getTournamentsRemindMeDetailsFromAsyncStorage(): Promise<void> {
  const reminders = await getAndRefreshTournamentsRemindMeDetailsFromStorage();
  dispatchToStore(SET_TOURNAMENTS_REMIND_ME_DETAILS, reminders);
}

/** Keeps the player's choice on a tournament until its registration starts. Never fails. */
export async function setTournamentRemindMeClickedInStorage(
  tournamentId: number,
  isRemindMeClicked: boolean,
  expiry: number,
): Promise<void> {
  const choice = { [tournamentId]: { isRemindMeClicked, expiry } };
  try {
    const known = getTournamentsRemindMeDetailsFromState();
    dispatchToStore(SET_TOURNAMENTS_REMIND_ME_DETAILS, { ...known, ...choice });
    await inTurn(async () => writeReminders({ ...(await readReminders()), ...choice }));
  } catch (error) {
    Logger.write('Inside catch block setTournamentRemindMeClickedInStorage, Vantor', error);
  }
}

/** For a player who signs out: the next one on this phone has asked for nothing. */
export const forgetTournamentReminders = (): Promise<void> => inTurn(() => storage.removeItem(key));
