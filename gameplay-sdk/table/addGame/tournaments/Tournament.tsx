import { FlatList, Image, ScrollView, StyleSheet } from 'react-native';
import { HastyTapShield } from '@/foundation/ui/HastyTapShield';
import { TouchableView } from '@/foundation/ui/TouchableView';
import { GamesController } from '../../../engine/GamesController';
import { GameRoomLobbyIcons } from '../../../foundation/assets';
import { ButtonSuccess } from '../../../foundation/components/Button';
import { Text } from '../../../foundation/components/Text';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { SIZES } from '../../../foundation/constants/style';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { isOnErrand } from '../../../lobby/tournamentErrands';
import {
  getEmptyTournamentFilterDescriptionAndAction,
  getTournamentsOrderedByFilter,
} from '../../../lobby/tournaments';
import { useSdkSelector } from '../../../store/hooks';
import { ListFailure } from '../../components/ListFailure';
import { Spinner } from '../../components/Spinner';
import { useReading } from '../../components/useReading';
import { uiBus } from '../../events';
import { setCurrentTournamentFilter } from '../gameRoomLobbyActions';
import { SHEET_MARGIN } from '../sheetSize';
import { TournamentCard } from './TournamentCard';
import { TournamentFilters } from './TournamentFilters';

const textOf = (name: string) => sdkLocale.get(`Tournament.Text.${name}`);

/** Free tournaments that are kept for others stay away, where the host wants that. */
function useOrder(): number[] {
  const { tournamentsOrder, tournamentsData } = useSdkSelector((state) => state.tournamentReducer);
  if (!ConfigController.getIsExclusiveFreeTrnHiddenInAddTableModal()) return tournamentsOrder;
  return tournamentsOrder.filter(
    (id) => !tournamentsData[id]?.isEntryRestrictedDueToExclusiveFreeTrn,
  );
}

/** The tournaments that the player can join, has joined or may look forward to. */
export function Tournament() {
  const order = useOrder();
  const tournaments = useSdkSelector((state) => state.tournamentReducer.tournamentsData);
  const filters = useSdkSelector((state) => state.tournamentReducer.tournamentsAvailableFilters);
  const current = useSdkSelector((state) => state.gameRoomLobbyReducer.currentTournamentFilter);
  const { state, load } = useReading(GamesController.getTournaments);

  if (order.length === 0) {
    if (state === 'loading') return <Spinner color="#CDA777" />;
    if (state === 'failed') return <ListFailure what="tournaments" onReload={load} />;
    return (
      <NothingHere title={textOf('OopsEmptyHeader')} lines={[textOf('EmptyTournamentsBody')]} />
    );
  }
  const shown = getTournamentsOrderedByFilter(order, tournaments, filters)[current] ?? [];
  return (
    <>
      <TournamentFilters />
      {shown.length > 0 ? (
        <FlatList
          data={shown}
          keyExtractor={String}
          initialNumToRender={2}
          renderItem={({ item: id }) => (
            <TouchableView
              activeOpacity={1}
              accessibilityRole="link"
              onPress={() => isOnErrand(id) || uiBus.emit('showTournamentCardDetails', id)}
              testID="tournament"
            >
              <TournamentCard id={id} />
            </TouchableView>
          )}
          ListFooterComponent={<HastyTapShield key={current} order={shown.join()} />}
          ListFooterComponentStyle={styles.overList}
          style={styles.page}
          contentContainerStyle={styles.list}
        />
      ) : (
        <EmptyFilter />
      )}
    </>
  );
}

/** Says that a filter has no tournaments, and leads to one that may have some. */
function EmptyFilter() {
  const filters = useSdkSelector((state) => state.tournamentReducer.tournamentsAvailableFilters);
  const current = useSdkSelector((state) => state.gameRoomLobbyReducer.currentTournamentFilter);
  const { description, actionText, ctaText, changedFilterIndex } =
    getEmptyTournamentFilterDescriptionAndAction(filters, current);
  return (
    <NothingHere
      title={textOf('OopsItsEmpty')}
      lines={[description, actionText]}
      way={
        ctaText && changedFilterIndex in filters
          ? { title: ctaText, onPress: () => setCurrentTournamentFilter(changedFilterIndex) }
          : undefined
      }
    />
  );
}

interface NothingHereProps {
  title: string;
  lines: readonly string[];
  /** What the player can do instead. */
  way?: { title: string; onPress: () => void };
}

/** Stands in the place of the list. */
const NothingHere = ({ title, lines, way }: NothingHereProps) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.nothing}>
    <Image
      source={GameRoomLobbyIcons.EmptyTournamentsImage}
      resizeMode="contain"
      style={styles.picture}
    />
    <Text weight="bold" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.line}>{lines.join('\n')}</Text>
    {way && <ButtonSuccess {...way} size="lg" textStyle={styles.way} />}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: {
    gap: SIZES.s_12,
    paddingTop: SIZES.s_8,
    paddingHorizontal: SHEET_MARGIN,
    paddingBottom: SIZES.s_12,
  },
  overList: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  nothing: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_8,
    padding: SIZES.s_12,
  },
  picture: { width: SIZES.s_80, height: SIZES.s_80, opacity: 0.6 },
  title: { color: '#ffffff', fontSize: SIZES.s_16, lineHeight: SIZES.s_20 },
  line: {
    color: 'rgba(255, 255, 255, 0.7)',
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_18,
    textAlign: 'center',
  },
  way: { textTransform: 'none' },
});
