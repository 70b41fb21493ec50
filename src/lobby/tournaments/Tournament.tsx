/*
 * Shows the tournaments tab from what the store holds. As long as there are no tournaments, the
 * state of the poll decides between a spinner, a failure notice with a retry and a message that
 * there are none. With tournaments, the filters, the cards of the chosen filter and the details
 * sheet appear together. Polling and link handling are hooks at this level, so they go on
 * whichever view is shown.
 */
import { getTournamentsOrderedByFilter } from '@gameplay-sdk';
import { StyleSheet } from 'react-native';
import { useResourceController } from '@/locale';
import { AppTexts } from '@/sdk-host/AppTexts';
import { useAppSelector } from '@/store';
import { FailureNotice } from '@/ui/FailureNotice';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { DetailsSheet } from './details/DetailsSheet';
import { EmptyFilter } from './filters/EmptyFilter';
import { NothingHere } from './filters/NothingHere';
import { TournamentFilters } from './filters/TournamentFilters';
import { TournamentList } from './list/TournamentList';
import { useLinkedTournament } from './list/useLinkedTournament';
import { useTournamentPoll } from './list/useTournamentPoll';

/** The tournaments of the lobby: those that the player can join, has joined or may look forward to. */
export const Tournament = () => (
  <AppTexts>
    <Tournaments />
  </AppTexts>
);

/**
 * Kept apart from Tournament so that it renders inside AppTexts. Its hooks stand above the early
 * returns, because React needs the same hooks in the same order at every render.
 */
function Tournaments() {
  const { answer, reload } = useTournamentPoll();
  const linked = useLinkedTournament();
  const order = useAppSelector((state) => state.tournamentReducer.tournamentsOrder);
  const tournaments = useAppSelector((state) => state.tournamentReducer.tournamentsData);
  const filters = useAppSelector((state) => state.tournamentReducer.tournamentsAvailableFilters);
  const current = useAppSelector((state) => state.lobbyReducer.currentTournamentFilter);
  // The poll's state matters only here: a request that fails while tournaments are held leaves
  // them on screen.
  if (order.length === 0) {
    if (answer === 'awaited') return <Spinner color="#CDA777" />;
    return answer === 'missing' ? <Failure onReload={reload} /> : <NoTournaments />;
  }
  // The result has one list per filter, picked by index: 2 takes the third. An index beyond the
  // filters on offer gives undefined, which becomes an empty list and so the empty view.
  const shown = getTournamentsOrderedByFilter(order, tournaments, filters)[current] ?? [];
  return (
    <>
      <TournamentFilters />
      {shown.length ? <TournamentList shown={shown} linked={linked} /> : <EmptyFilter />}
      <DetailsSheet />
    </>
  );
}

const failureTextKeys = {
  failed: 'LobbyScreen.Text.LoadingTournamentsFailureMessage',
  reload: 'LobbyScreen.Text.ReloadTournaments',
} as const;

function Failure({ onReload }: { onReload: () => void }) {
  const texts = useResourceController(failureTextKeys);
  return <FailureNotice text={texts.failed} retry={texts.reload} onRetry={onReload} />;
}

const textKeys = {
  title: 'Tournament.Text.OopsEmptyHeader',
  body: 'Tournament.Text.EmptyTournamentsBody',
} as const;

/**
 * Reached when the list is empty but the poll is neither waiting nor without an answer.
 */
function NoTournaments() {
  const texts = useResourceController(textKeys);
  return (
    <NothingHere title={texts.title}>
      <Text weight="regular" style={styles.body}>
        {texts.body}
      </Text>
    </NothingHere>
  );
}

const styles = StyleSheet.create({
  body: { color: COLORS.white, fontSize: SIZES.s_12, lineHeight: SIZES.s_18 },
});
