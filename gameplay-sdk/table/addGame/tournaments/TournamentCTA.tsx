import { sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { StepRow } from '../../../lobby/tournament/StepRow';
import { useSdkSelector } from '../../../store/hooks';
import { uiBus } from '../../events';
import { engage } from './engage';
import { enter, join, withdraw } from './errands';
import { setReminder } from './reminders';
import { useTournament } from './useTournament';

interface TournamentCTAProps {
  id: number;
  /** In the details all about the tournament is on screen already. */
  isCardDetailsVisible?: boolean;
}

/** What the player can do about a tournament now, and what it costs. */
export function TournamentCTA({ id, isCardDetailsVisible = false }: TournamentCTAProps) {
  const tournament = useTournament(id);
  const isReminderSet = useSdkSelector(
    (state) => !!state.tournamentDetailsReducer.tournamentsRemindMeDetails?.[id]?.isRemindMeClicked,
  );
  if (!tournament) return null;
  return (
    <StepRow
      id={id}
      tournament={tournament}
      isInDetails={isCardDetailsVisible}
      isReminderSet={isReminderSet}
      entryWords={{
        entry: sdkLocale.get('Tournament.Text.Entry'),
        free: sdkLocale.get('Tournament.Text.EntryFree'),
      }}
      deeds={{
        join: () => void join(id),
        withdraw: () => void withdraw(id),
        enter: () => void enter(id),
        viewWinners: () => {
          uiBus.emit('showTournamentCardDetails', id);
          engage(sdkAnalyticsEvents.ViewWinnersClick, { tournamentId: id });
        },
        remind: () => void setReminder(id, true),
        cancelReminder: () => void setReminder(id, false),
      }}
    />
  );
}
