import { Image, StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { GameRoomLobbyIcons } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { TouchDown } from '../../foundation/components/TouchDown';
import {
  PRACTICE_GAME_TYPES,
  PRIVATE_PRACTICE_GAME_TYPES,
  TABLE_TYPE,
  TABLE_TYPE_DISPLAY_MAP,
} from '../../foundation/constants/gameTypes';
import { CONTROLS_HEIGHT } from '../../foundation/constants/layout';
import { readable, SELECTED_BUBBLE_GRADIENT } from '../../foundation/constants/style';
import { TOURNAMENT_ENTRY_FEE_TYPE } from '../../foundation/constants/tournaments';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../foundation/locale/symbols';
import type { JoinedGameEntry } from '../../lobby/gameLists';
import { CurrencyMark } from '../components/CurrencyMark';
import { hitSlops } from '../components/hitSlops';
import { JoinedTableSelector } from './JoinedTableSelector';

interface JoinedGamesBubbleProps {
  tableId: number;
  game: JoinedGameEntry;
  isCurrent: boolean;
  onBubblePress: () => void;
}

/** Three bubbles fit beside the own seat on the smallest phones. */
export const bubbleGap = 0.2 * CONTROLS_HEIGHT;
/** No bubble takes the touches of its neighbour. */
const hitSlop = { ...hitSlops.gameBubble, left: bubbleGap / 2, right: bubbleGap / 2 };

export const JoinedGamesBubble = ({
  tableId,
  game,
  isCurrent,
  onBubblePress,
}: JoinedGamesBubbleProps) => (
  <TouchDown
    accessibilityLabel={`Table ${game.shortName}`}
    accessibilityRole="tab"
    aria-selected={isCurrent}
    hitSlop={hitSlop}
    onPress={onBubblePress}
    style={({ pressed }) => [styles.bubble, isCurrent && styles.current, pressed && styles.pressed]}
  >
    {isCurrent && <Corners />}
    <JoinedTableSelector tableId={tableId} tableType={game.tableType} />
    <View style={styles.label}>
      {game.isRapidVariant && (
        <Image
          source={GameRoomLobbyIcons.VorozEzaraIcon}
          resizeMode="contain"
          style={styles.icon}
        />
      )}
      {game.isExpressDeal && (
        <Image source={GameRoomLobbyIcons.ExpressIcon} resizeMode="contain" style={styles.icon} />
      )}
      <Stake game={game} />
    </View>
  </TouchDown>
);

/** Lines that fade away from the frame's upper corners. */
const Corners = () => (
  <>
    <Gradient
      colors={SELECTED_BUBBLE_GRADIENT}
      start={{ x: 1, y: 0 }}
      end={{ x: 0, y: 0 }}
      style={[styles.corner, { right: '100%' }]}
    />
    <Gradient
      colors={SELECTED_BUBBLE_GRADIENT}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.corner, { left: '100%' }]}
    />
  </>
);

const practiceGames: readonly number[] = [...PRACTICE_GAME_TYPES, ...PRIVATE_PRACTICE_GAME_TYPES];
const { cashOnly, ticketOnly, cashAndTicket } = TOURNAMENT_ENTRY_FEE_TYPE;

/** The game's short name and what it costs. */
function Stake({ game }: { game: JoinedGameEntry }) {
  const { shortName, entryFee, entryFeeType } = game;
  const fee = entryFee > 0 ? UNICODE_SYMBOLS.rupee + entryFee : sdkLocale.get('Global.Text.Free');
  const isPrivate = game.tableType === TABLE_TYPE.PRIVATE;
  switch (entryFeeType) {
    case cashOnly:
      return <Line text={`${shortName} ${fee}`} />;
    case ticketOnly:
      return (
        <>
          <Line text={shortName} />
          <Ticket />
          <Line text={game.entryFeeString ?? ''} />
        </>
      );
    case cashAndTicket:
      return (
        <>
          <Line text={`${shortName} ${fee} + `} />
          <Ticket />
        </>
      );
    default:
      return (
        <>
          <Line text={`${shortName}${isPrivate ? TABLE_TYPE_DISPLAY_MAP.PRIVATE : ''}`} />
          <CurrencyMark
            isPracticeGame={practiceGames.includes(Number(game.gameId))}
            height={fontSize}
            textStyle={styles.text}
          />
          <Line text={`${entryFee > 0 ? entryFee : game.pointValue}`} />
        </>
      );
  }
}

const Line = ({ text }: { text: string }) => (
  <Text numberOfLines={1} style={styles.text}>
    {text}
  </Text>
);

const Ticket = () => (
  <Image
    source={GameRoomLobbyIcons.TournamentTicketIcon}
    resizeMode="contain"
    style={styles.icon}
  />
);

const fontSize = readable(0.15 * CONTROLS_HEIGHT);
const gold = SELECTED_BUBBLE_GRADIENT[0];

const styles = StyleSheet.create({
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 0.9 * CONTROLS_HEIGHT,
    paddingHorizontal: 0.06 * CONTROLS_HEIGHT,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomLeftRadius: 0.2 * CONTROLS_HEIGHT,
    borderBottomRightRadius: 0.2 * CONTROLS_HEIGHT,
  },
  current: { borderColor: gold, borderTopColor: 'transparent' },
  pressed: { opacity: 0.5 },
  corner: { position: 'absolute', top: 0, width: 0.2 * CONTROLS_HEIGHT, height: 1 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 0.04 * CONTROLS_HEIGHT },
  icon: { width: fontSize, height: fontSize },
  text: { color: '#ffffff', fontSize, lineHeight: 1.2 * fontSize },
});
