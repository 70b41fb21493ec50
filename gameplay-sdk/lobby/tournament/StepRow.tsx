/*
 * Draws the line under a tournament with what its player can do next. The step comes from stepOf,
 * worked out afresh at each render, and the errand running for this id marks the button as busy.
 * No step means no row, yet in the details the ticket strip can still stand alone above. A join
 * takes the whole choice to JoinButton; any other step puts the entry text beside NextStep or the
 * button for a winner.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../foundation/components/Text';
import { COLORS, SIZES } from '../../foundation/constants/style';
import type { TournamentRecord } from '../../store/records/tournaments';
import { useTournamentErrand } from '../tournamentErrands';
import { entryLeftOrPaid, entryText, stepOf } from '../tournamentRules';
import type { TournamentDeeds } from './deeds';
import { JoinButton } from './JoinButton';
import { NextStep } from './NextStep';
import { TicketStrip } from './TicketStrip';

interface StepRowProps {
  id: number;
  tournament: TournamentRecord;
  /** In the details all about the tournament is on screen already. */
  isInDetails: boolean;
  isReminderSet: boolean;
  deeds: TournamentDeeds;
  entryWords: { entry: string; free: string };
  /** For a player who has won something, in place of looking at who won. */
  winButton?: ReactNode;
}

/** What the player can do about a tournament now, and what it costs. */
export function StepRow({ id, entryWords, winButton, ...offer }: StepRowProps) {
  // The rest object carries tournament, isInDetails, isReminderSet and deeds on to NextStep in one
  // spread, so a prop added to StepRowProps reaches NextStep too unless it is taken out above.
  const { tournament, isInDetails, deeds } = offer;
  // Errands are kept by tournament id outside React, so one begun at another place that shows this
  // tournament makes this row busy as well.
  const isBusy = useTournamentErrand(id) !== undefined;
  // A closed tournament gives "viewWinners" on a card but "over" in the details, where the row is
  // centred.
  const step = stepOf(tournament, isInDetails);
  // A win alone does not bring in winButton: the step must be "eliminated" or "viewWinners", and
  // the button must be given. Otherwise NextStep is drawn, keyed by step, so that a change of step
  // mounts it anew with no state left from the step before.
  const hasWon = !!tournament.userWinnerDetails;
  return (
    <>
      {isInDetails && <TicketStrip tournament={tournament} />}
      {step && (
        <View
          style={[styles.row, isInDetails && styles.inSheet, step === 'over' && styles.centred]}
        >
          {step === 'join' ? (
            <JoinButton tournament={tournament} isBusy={isBusy} onPress={deeds.join} />
          ) : (
            <>
              <Text numberOfLines={1} style={styles.entry}>
                {entryText(entryLeftOrPaid(tournament), entryWords)}
              </Text>
              {(hasWon && (step === 'eliminated' || step === 'viewWinners') && winButton) || (
                <NextStep key={step} {...offer} step={step} isBusy={isBusy} />
              )}
            </>
          )}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: SIZES.s_40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SIZES.s_8,
    paddingVertical: SIZES.s_4,
    paddingHorizontal: SIZES.s_12,
  },
  inSheet: { paddingHorizontal: SIZES.s_16 },
  centred: { justifyContent: 'center' },
  entry: { flexShrink: 1, color: COLORS.support3, fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
});
