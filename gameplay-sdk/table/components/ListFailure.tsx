/*
 * Shows a message and a reload button where a list should have been, with wording chosen by the
 * kind of list. It does no loading itself: the press goes to the owner, who also has to take this
 * view away again.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '../../foundation/components/Button';
import { Text } from '../../foundation/components/Text';
import { SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';

/**
 * The keys of this object are the values allowed for `what`, so a new kind of list starts with an
 * entry here, holding both texts.
 */
const textKeys = {
  games: {
    failed: 'GameRoomLobbyScreen.Text.LoadingGamesFailureMessage',
    reload: 'GameRoomLobbyScreen.Text.ReloadGames',
  },
  tournaments: {
    failed: 'GameRoomLobbyScreen.Text.LoadingTournamentsFailureMessage',
    reload: 'GameRoomLobbyScreen.Text.ReloadTournaments',
  },
  others: { failed: 'Global.Text.GenericError', reload: 'Gameplay.ScoreWindow.TryAgain' },
} as const;

interface ListFailureProps {
  /** What could not be read. */
  what?: keyof typeof textKeys;
  onReload: () => void;
}

/** Stands in place of a list that could not be read. */
export const ListFailure = ({ what = 'games', onReload }: ListFailureProps) => (
  <View style={styles.failure}>
    <Text style={styles.text}>{sdkLocale.get(textKeys[what].failed)}</Text>
    <ButtonPrimary size="xlg" title={sdkLocale.get(textKeys[what].reload)} onPress={onReload} />
  </View>
);

/**
 * Fills the space of the list, which needs a parent with a height of its own to centre in.
 */
const styles = StyleSheet.create({
  failure: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_16,
    padding: SIZES.s_16,
  },
  text: { color: '#ffffff', fontSize: SIZES.s_14, textAlign: 'center' },
});
