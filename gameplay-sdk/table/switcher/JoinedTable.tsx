/*
 * Draws a joined game in small: the face of the table above, and below it a line with icons, the
 * short name and the stake. The size of the text follows from the height of the face and is handed
 * down to every part of the line, so that icons and words stay equally high. The kind of entry fee
 * decides how the stake is put together.
 */
import { Image, StyleSheet, View } from 'react-native';
import { GameRoomLobbyIcons } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { TABLE_TYPE, TABLE_TYPE_DISPLAY_MAP } from '../../foundation/constants/gameTypes';
import { readable } from '../../foundation/constants/style';
import { TOURNAMENT_ENTRY_FEE_TYPE } from '../../foundation/constants/tournaments';
import { useTexts } from '../../foundation/locale/hostTexts';
import { UNICODE_SYMBOLS } from '../../foundation/locale/symbols';
import type { JoinedGameEntry } from '../../lobby/gameLists';
import { CurrencyMark } from '../components/CurrencyMark';
import { JoinedTableSelector } from './JoinedTableSelector';
import { isPracticeTable, priceOf } from './nameOfTable';

/**
 * The caller sets only the height of the face and must leave room below it for one line of text.
 */
interface JoinedTableProps {
  tableId: number;
  game: JoinedGameEntry;
  /** Of the upper part; the line below adds its own. */
  height: number;
  isInLobby?: boolean;
}

/** One of the player's tables in small: how it stands there, and below it the game with its stake. */
export function JoinedTable({ tableId, game, height, isInLobby }: JoinedTableProps) {
  // A quarter of the face, passed through readable: a face of 40 asks for 10.
  const fontSize = readable(0.25 * height);
  return (
    <>
      <JoinedTableSelector
        tableId={tableId}
        tableType={game.tableType}
        height={height}
        isInLobby={isInLobby}
      />
      <View style={styles.label}>
        {!!game.isRapidVariant && <Icon name="VorozEzaraIcon" size={fontSize} />}
        {!!game.isExpressDeal && <Icon name="ExpressIcon" size={fontSize} />}
        <Stake game={game} fontSize={fontSize} />
      </View>
    </>
  );
}

/**
 * Taken out of the map so that the switch below can use them as cases.
 */
const { cashOnly, ticketOnly, cashAndTicket } = TOURNAMENT_ENTRY_FEE_TYPE;

/** The game's short name and what it costs. */
function Stake({ game, fontSize }: { game: JoinedGameEntry; fontSize: number }) {
  const read = useTexts();
  const { shortName, entryFee, entryFeeType } = game;
  // A fee of 25 becomes the rupee sign and 25, and a fee of 0 the word for free. Only the two
  // cases with cash use it.
  const fee = entryFee > 0 ? UNICODE_SYMBOLS.rupee + entryFee : read('Global.Text.Free');
  const isPrivate = game.tableType === TABLE_TYPE.PRIVATE;
  switch (entryFeeType) {
    case cashOnly:
      return <Line isName text={`${shortName} ${fee}`} fontSize={fontSize} />;
    // The price is a ticket, so the text after the icon comes from the server's own string, and is
    // empty where there is none.
    case ticketOnly:
      return (
        <>
          <Line isName text={shortName} fontSize={fontSize} />
          <Icon name="TournamentTicketIcon" size={fontSize} />
          <Line text={game.entryFeeString ?? ''} fontSize={fontSize} />
        </>
      );
    // The plus sign ends the text because the ticket follows as an image.
    case cashAndTicket:
      return (
        <>
          <Line isName text={`${shortName} ${fee} + `} fontSize={fontSize} />
          <Icon name="TournamentTicketIcon" size={fontSize} />
        </>
      );
    // Games without one of these fee types land here. Their price comes from priceOf, not from the
    // fee above, and the mark before it depends on whether the table is for practice.
    default:
      return (
        <>
          <Line
            isName
            text={`${shortName}${isPrivate ? TABLE_TYPE_DISPLAY_MAP.PRIVATE : ''}`}
            fontSize={fontSize}
          />
          <CurrencyMark
            isPracticeGame={isPracticeTable(game)}
            height={fontSize}
            textStyle={lineStyle(fontSize)}
          />
          <Line text={priceOf(game)} fontSize={fontSize} />
        </>
      );
  }
}

interface LineProps {
  text: string;
  fontSize: number;
  /** Gives way where the line is too long. */
  isName?: boolean;
}

/**
 * Only the name may shrink, and it is then cut to one line; the price and the icons keep their
 * full width, as React Native shrinks nothing unless told to.
 */
const Line = ({ text, fontSize, isName }: LineProps) => (
  <Text numberOfLines={1} style={[lineStyle(fontSize), isName && styles.name]}>
    {text}
  </Text>
);

interface IconProps {
  name: 'VorozEzaraIcon' | 'ExpressIcon' | 'TournamentTicketIcon';
  size: number;
}

/**
 * A square box as high as the text; an image of another shape is fitted inside it whole.
 */
const Icon = ({ name, size }: IconProps) => (
  <Image
    source={GameRoomLobbyIcons[name]}
    resizeMode="contain"
    style={{ width: size, height: size }}
  />
);

/**
 * A function and not a fixed style, since the size differs from face to face; the currency mark
 * uses it too. Size 10 gives lines of 12.
 */
const lineStyle = (fontSize: number) => ({
  color: '#ffffff',
  fontSize,
  lineHeight: 1.2 * fontSize,
});

/**
 * The label may not grow wider than its bubble. Without that limit the name would have no reason
 * to shrink.
 */
const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: 2, maxWidth: '100%' },
  name: { flexShrink: 1 },
});
