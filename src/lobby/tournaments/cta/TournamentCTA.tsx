/*
 * Connects the SDK's StepRow to this app: it gathers the tournament, the reminder flag and the
 * translated words, and hands them over with a set of callbacks. Nothing here decides which deed
 * is on offer; the row gets them all. The callbacks lead to the same join, withdraw, enter and
 * reminder functions that the rest of the lobby uses, so errands, toasts and analytics stay on the
 * app's side.
 */
import { StepRow } from '@gameplay-sdk';
import { TOURNAMENTS_WINNING_SHARE_DEBOUNCE_INTERVAL } from '@/constants/timing';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { UserInfo } from '@/core/identity/UserInfo';
import { useFirstOfPresses } from '@/foundation/useFirstOfPresses';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { ButtonWarning } from '@/ui/Button';
import { useResumeTable } from '../../joining/useResumeTable';
import { engageTournament, reportTournament } from '../reports';
import { useTournament } from '../useTournament';
import { enterTournament } from './enterTournament';
import { pressJoin } from './joinTournament';
import { addReminder, cancelReminder } from './reminder';
import { withdrawFromTournament } from './withdrawFromTournament';

const { CleverTap, MixPanel } = ANALYTIC_EVENTS;
const entryTextKeys = {
  entry: 'Tournament.Text.BuyIn',
  free: 'Tournament.Text.BuyInFree',
} as const;

interface TournamentCTAProps {
  /**
   * Used as the key for the store, the errands and the events, so it must be the same id
   * throughout.
   */
  id: number;
  /** In the details all about the tournament is on screen already. */
  isCardDetailsVisible?: boolean;
}

/** What the player can do about a tournament now, and what it costs. */
export function TournamentCTA({ id, isCardDetailsVisible = false }: TournamentCTAProps) {
  const tournament = useTournament(id);
  const entryWords = useResourceController(entryTextKeys);
  const resume = useResumeTable('tournament');
  const isReminderSet = useAppSelector(
    (state) => !!state.tournamentDetailsReducer.tournamentsRemindMeDetails?.[id]?.isRemindMeClicked,
  );
  // Placed after the hooks, because leaving earlier would change how many of them run once the
  // tournament appears in the store.
  if (!tournament) return null;
  // Joining and reminding also get the place of the tap: both report it as the click source, and a
  // join covers the lobby only when the details are closed. The asynchronous deeds are marked
  // void, as the row doesn't wait for them; a running errand shows through its own state.
  const deeds = {
    join: () => pressJoin(id, isCardDetailsVisible),
    withdraw: () => void withdrawFromTournament(id),
    enter: () => void enterTournament(id, resume),
    viewWinners: () => viewWinners(id),
    remind: () => void addReminder(id, isCardDetailsVisible),
    cancelReminder: () => void cancelReminder(id),
  };
  return (
    <StepRow
      id={id}
      tournament={tournament}
      isInDetails={isCardDetailsVisible}
      isReminderSet={isReminderSet}
      deeds={deeds}
      entryWords={entryWords}
      winButton={<ShareButton id={id} isInDetails={isCardDetailsVisible} />}
    />
  );
}

/**
 * The details are asked for first, then the click is told to the two analytics services, each with
 * its own event name.
 */
function viewWinners(id: number): void {
  appEventEmitter.emit('showTournamentCardDetails', id);
  engageTournament(CleverTap.ViewWinnersClick, id);
  reportTournament(MixPanel.TournamentViewWinnersClicked, id);
}

const shareTextKeys = { share: 'Tournament.Text.ShareWithFriends' } as const;

/** Shows a win to friends. */
function ShareButton({ id, isInDetails }: { id: number; isInDetails: boolean }) {
  const texts = useResourceController(shareTextKeys);
  // The hook lives in this small component, so it runs only while the button is mounted. The user
  // id is read inside the callback, at the press.
  const share = useFirstOfPresses(() => {
    appEventEmitter.emit('shareTournamentWinnings', id, isInDetails);
    const userId = UserInfo.getInstance().getUserId();
    engageTournament(CleverTap.TournamentWinningsShareWithFriendsClick, id, { userId });
  }, TOURNAMENTS_WINNING_SHARE_DEBOUNCE_INTERVAL);
  return (
    <ButtonWarning
      title={texts.share}
      size="lg"
      textStyle={{ textTransform: 'none' }}
      onPress={share}
    />
  );
}
