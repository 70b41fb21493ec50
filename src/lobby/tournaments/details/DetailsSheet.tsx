/*
 * Holds which tournament the details show and whether they are open, both driven by app events
 * rather than props. One event sets the id and opens the sheet, another closes it, and a third
 * resumes a join that was waiting. The sheet also closes when its tournament drops out of the list
 * or the screen loses focus. Heading, body and footer button all get the same id.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { useWindowSize } from '@/platform/screen';
import { useAppSelector } from '@/store';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { COLORS } from '@/ui/theme';
import { joinTournament } from '../cta/joinTournament';
import { TournamentCTA } from '../cta/TournamentCTA';
import { reportTournament } from '../reports';
import { DetailsHeading } from './DetailsHeading';
import { TournamentCardDetails } from './TournamentCardDetails';

/** All about one tournament, over the list. It opens and closes by the app's events. */
export function DetailsSheet() {
  // Starts at 0 until the first event names a tournament. Closing leaves the id alone, so the
  // content doesn't change under a sheet that is on its way out.
  const [id, setId] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  // Checked at each render and acted on during rendering, so React renders again with the sheet
  // closed before anything is painted. An event for a tournament that isn't listed therefore opens
  // nothing.
  const isListed = useAppSelector((state) => state.tournamentReducer.tournamentsOrder.includes(id));
  // It stays closed when a later list has it again.
  if (isOpen && !isListed) setIsOpen(false);
  const { height } = useWindowSize();
  const close = () => setIsOpen(false);

  // Whatever leads to another screen, the sheet must not lie over it.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) setIsOpen(false);
  }, [isFocused]);
  // The player has chosen the name that the join had to wait for.
  const goOn = useEffectEvent(({ tournamentId }: { tournamentId: number }) => {
    // The second argument is true only if the sheet is open at this very tournament: open at 7, a
    // wish for 9 passes false. Being an effect event, it sees the current `isOpen` and `id`
    // although the subscription below was made at mount.
    void joinTournament(tournamentId, isOpen && tournamentId === id);
  });
  useEffect(() => {
    const stops = [
      appEventEmitter.on('showTournamentCardDetails', (tournamentId) => {
        setId(tournamentId);
        setIsOpen(true);
        reportTournament(ANALYTIC_EVENTS.MixPanel.TournamentClicked, tournamentId);
      }),
      appEventEmitter.on('closeTournamentCardDetails', () => setIsOpen(false)),
      appEventEmitter.on('joinTournament', (wish) => goOn(wish)),
    ];
    // Each `on` hands back its own stop function. Without calling them, an unmounted sheet would
    // go on reacting to events.
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

  // The key on the body remounts it for another tournament, so state such as an opened prize
  // notice doesn't carry over.
  return (
    <BottomSheetScrollable
      isVisible={isOpen}
      handleClose={close}
      backdropOpacity={0.6}
      containerStyle={[styles.sheet, { maxHeight: 0.8 * height }]}
      scrollViewContainerStyle={styles.content}
      footerContainerStyle={styles.footer}
      headerContainer={() => <DetailsHeading id={id} onClose={close} />}
      actions={() => <TournamentCTA id={id} isCardDetailsVisible />}
    >
      <TournamentCardDetails key={id} id={id} />
    </BottomSheetScrollable>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 0, overflow: 'hidden', backgroundColor: COLORS.white },
  content: { marginBottom: 0 },
  footer: {
    position: 'relative',
    bottom: 0,
    paddingHorizontal: 0,
    backgroundColor: 'rgb(241, 244, 250)',
    boxShadow: '0 -2px 8px rgba(34, 43, 69, 0.16)',
  },
});
