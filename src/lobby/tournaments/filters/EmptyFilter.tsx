import { getEmptyTournamentFilterDescriptionAndAction } from '@gameplay-sdk';
import { StyleSheet } from 'react-native';
import ResourceController, { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonSuccess } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { setCurrentTournamentFilter } from '../../lobbyActions';
import { NothingHere } from './NothingHere';

const textKeys = { title: 'Tournament.Text.OopsItsEmpty' } as const;

/** Says that a filter has no tournaments, and leads to one that may have some. */
export function EmptyFilter() {
  const { title } = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const filters = useAppSelector((state) => state.tournamentReducer.tournamentsAvailableFilters);
  const current = useAppSelector((state) => state.lobbyReducer.currentTournamentFilter);
  const { description, actionText, ctaText, changedFilterIndex } =
    getEmptyTournamentFilterDescriptionAndAction(filters, current, (key) =>
      ResourceController.get(key),
    );
  const isOffered = changedFilterIndex in filters;
  return (
    <NothingHere title={title} isFaint>
      <Text style={styles.text}>{description}</Text>
      <Text style={styles.text}>{actionText}</Text>
      {ctaText && isOffered ? (
        <ButtonSuccess
          title={ctaText}
          size="xlg"
          textStyle={styles.button}
          onPress={() => void dispatch(setCurrentTournamentFilter(changedFilterIndex))}
        />
      ) : null}
    </NothingHere>
  );
}

const styles = StyleSheet.create({
  text: {
    color: COLORS.whiteAccentWithOpacity70,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_18,
    textAlign: 'center',
  },
  button: { textTransform: 'none' },
});
