/*
 * Renders the button that signs a player up for a tournament, labelled with what a seat costs
 * them. The SDK's entryOf turns the record into a cash price, a ticket or both, and titleOf makes
 * the words from that. A tap goes to pressJoin, and the errand kept under the tournament's id
 * tells the button when it is busy.
 */
import {
  entryOf,
  type TournamentEntry,
  type TournamentRecord,
  useTournamentErrand,
} from '@gameplay-sdk';
import { Image, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonSuccess } from '@/ui/Button';
import { TournamentIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { buttonText } from './buttonText';
import { pressJoin } from './joinTournament';

const textKeys = {
  forFree: 'Tournament.Text.JoinForFree',
  withCash: 'Tournament.Text.JoinWith',
  withTicket: 'Tournament.Text.JoinFreeWith',
} as const;

/**
 * Undefined cash means that only a ticket pays, while 0 is a free seat, so the check is for
 * undefined and not for a falsy value. Cash 50 alone ends the title in "₹50"; with a ticket as
 * well it ends in "₹50 /", and the slash leads on to the ticket drawn after it.
 */
function titleOf({ cash, ticket }: TournamentEntry, texts: Record<keyof typeof textKeys, string>) {
  if (cash === undefined) return texts.withTicket;
  const money = cash === 0 ? texts.forFree : `${texts.withCash} ₹${cash}`;
  return ticket === undefined ? money : `${money} /`;
}

interface JoinButtonProps {
  id: number;
  tournament: TournamentRecord;
  isInDetails: boolean;
}

/** Takes one of the free seats, for money or for a ticket. */
export function JoinButton({ id, tournament, isInDetails }: JoinButtonProps) {
  const texts = useResourceController(textKeys);
  // An errand of another kind for this id, such as a withdrawal, locks the button too.
  const isBusy = useTournamentErrand(id) !== undefined;
  const entry = entryOf(tournament);
  const title = titleOf(entry, texts);
  return (
    <ButtonSuccess
      {...(entry.ticket === undefined
        ? { title }
        : { renderTitle: () => <TicketTitle title={title} ticket={entry.ticket ?? ''} /> })}
      size="xlg"
      fullWidth
      textStyle={buttonText.plain}
      isLoading={isBusy}
      disabled={isBusy}
      onPress={() => pressJoin(id, isInDetails)}
    />
  );
}

const TicketTitle = ({ title, ticket }: { title: string; ticket: string }) => (
  <View style={styles.title}>
    <Text weight="bold" style={styles.text}>
      {title}
    </Text>
    <Image source={TournamentIcons.tournamentTicketIcon} resizeMode="contain" style={styles.icon} />
    <Text weight="bold" numberOfLines={1} style={[styles.text, styles.ticket]}>
      {ticket}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  text: { color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
  ticket: { flexShrink: 1 },
  icon: { width: SIZES.s_16, height: SIZES.s_16 },
});
