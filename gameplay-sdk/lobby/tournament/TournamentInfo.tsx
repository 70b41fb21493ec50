/*
 * Lays out three facts about a tournament side by side: players, winners and time. Each is an icon
 * with a main text and a smaller-weight detail below. Only the time depends on the kind of
 * tournament: timeTexts gives a date and an hour, or for a sit-and-go two texts chosen by its
 * status.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { GameRoomLobbyIcons } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { COLORS, readable, SIZES } from '../../foundation/constants/style';
import { type ReadText, useTexts } from '../../foundation/locale/hostTexts';
import { modifyToFormat } from '../../foundation/utils/formats';
import type { TournamentRecord } from '../../store/records/tournaments';
import { getSitAndGoTimeContainerStrings } from '../tournaments';

/**
 * Gives the main text first and the detail second, in the order in which the component takes them
 * apart.
 */
function timeTexts(
  { isSitAndGo, status, startsAt }: TournamentRecord,
  read: ReadText,
): [string, string] {
  // The start is split over two lines, such as "Jan 05" above and "Mon 2:00 pm" below.
  if (!isSitAndGo)
    return [modifyToFormat(startsAt, 'MMM DD'), modifyToFormat(startsAt, 'ddd h:mm a')];
  // For a sit-and-go startsAt is not used at all; both texts follow from the status, so they
  // change when the record's status does.
  const { infoText, infoSubText } = getSitAndGoTimeContainerStrings(status, read);
  return [infoText, infoSubText];
}

/** How many play, how many win, and when it begins. */
export function TournamentInfo({ tournament }: { tournament: TournamentRecord }) {
  const read = useTexts();
  // The metadata can be missing. The winner count is then an empty text, while its icon and its
  // word stay, so the columns keep their places.
  const { registeredPlayers, totalPlayers, metadata } = tournament;
  const [time, timeDetail] = timeTexts(tournament, read);
  return (
    <View style={styles.row}>
      <Fact
        icon={GameRoomLobbyIcons.OnlineUser}
        text={`${registeredPlayers}/${totalPlayers}`}
        detail={read('Tournament.Text.players')}
        share={0.4}
      />
      <Fact
        icon={GameRoomLobbyIcons.TournamentWinnerCup}
        text={`${metadata?.winnerCount ?? ''}`}
        detail={read('Tournament.Text.winners')}
        share={0.24}
      />
      <Fact
        icon={GameRoomLobbyIcons.TournamentTimer}
        text={time}
        detail={timeDetail}
        share={0.36}
      />
    </View>
  );
}

/**
 * An empty detail is allowed and leaves out the second line. The main text then stands alone,
 * centred against the icon.
 */
interface FactProps {
  icon: ImageSourcePropType;
  text: string;
  detail: string;
  /** Of the width. */
  share: number;
}

/**
 * The share becomes the flex value. The three shares add up to 1 and so fill the row: 300 wide
 * gives 120, 72 and 108. Changing one means adjusting the others, as a sum below 1 leaves part of
 * the row empty.
 */
const Fact = ({ icon, text, detail, share }: FactProps) => (
  <View style={[styles.fact, { flex: share }]}>
    <Image source={icon} resizeMode="contain" style={styles.icon} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      {detail ? (
        <Text weight="regular" numberOfLines={1} style={styles.text}>
          {detail}
        </Text>
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  fact: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  icon: { width: SIZES.s_16, height: SIZES.s_16 },
  texts: { flexShrink: 1 },
  text: { color: COLORS.support3, fontSize: readable(SIZES.s_10), lineHeight: SIZES.s_12 },
});
