import { Image, StyleSheet, View } from 'react-native';
import { parseTournamentDisplayName } from '@/foundation/gameNames';
import { GameRoomLobbyIcons } from '../../foundation/assets';
import { ButtonSuccess } from '../../foundation/components/Button';
import { Text } from '../../foundation/components/Text';
import { SIZES } from '../../foundation/constants/style';
import { UNICODE_SYMBOLS } from '../../foundation/locale/symbols';
import type { TournamentRecord } from '../../store/records/tournaments';
import { entryOf, type TournamentEntry } from '../tournamentRules';
import { plainText } from './plainText';
import { useTournamentTexts } from './useTournamentTexts';

function useTitle({ cash, ticket }: TournamentEntry): string {
  const textOf = useTournamentTexts();
  if (cash === undefined) return textOf('JoinFreeWith');
  const money =
    cash === 0 ? textOf('JoinForFree') : `${textOf('JoinWith')} ${UNICODE_SYMBOLS.rupee}${cash}`;
  return ticket === undefined ? money : `${money} /`;
}

interface JoinButtonProps {
  tournament: TournamentRecord;
  isBusy: boolean;
  onPress: () => void;
}

/** Takes one of the free seats, for money or for a ticket. */
export function JoinButton({ tournament, isBusy, onPress }: JoinButtonProps) {
  const entry = entryOf(tournament);
  const title = useTitle(entry);
  const price = [title, entry.ticket].filter(Boolean).join(' ');
  return (
    <ButtonSuccess
      {...(entry.ticket === undefined
        ? { title }
        : { renderTitle: () => <TicketTitle title={title} ticket={entry.ticket ?? ''} /> })}
      accessibilityLabel={`${price}, ${parseTournamentDisplayName(tournament.displayName)}`}
      size="xlg"
      fullWidth
      textStyle={plainText}
      isLoading={isBusy}
      disabled={isBusy}
      onPress={onPress}
      pays
    />
  );
}

const TicketTitle = ({ title, ticket }: { title: string; ticket: string }) => (
  <View style={styles.title}>
    <Text weight="bold" style={styles.text}>
      {title}
    </Text>
    <Image
      source={GameRoomLobbyIcons.TournamentTicketIcon}
      resizeMode="contain"
      style={styles.icon}
    />
    <Text weight="bold" numberOfLines={1} style={[styles.text, styles.ticket]}>
      {ticket}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  text: { color: '#ffffff', fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
  ticket: { flexShrink: 1 },
  icon: { width: SIZES.s_16, height: SIZES.s_16 },
});
