/*
 * Shows a band of text from the finish of a deal to its results, chosen by the table's
 * `currentState`, the player's own status and whether the player is the finisher. Two effects work
 * beside the text: one opens the score window when scores arrive, the other plays a sound. They
 * run even while the band is hidden by the score window or by trouble with the line.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Text, type TextProps } from '../../foundation/components/Text';
import {
  CONTROLS_HEIGHT,
  HAND_DECK_CARD_OFFSET,
  HAND_DECK_CARD_SIZE,
  TABLE_IMAGE_SCALED_UP,
} from '../../foundation/constants/layout';
import { GOLD_GRADIENT } from '../../foundation/constants/style';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { THEME } from '../../foundation/theme';
import { UserInfo } from '../../foundation/UserInfo';
import { getPlayerName } from '../../foundation/utils/displayNames';
import { getFormattedMessage } from '../../foundation/utils/formats';
import {
  useCurrentSeats,
  useCurrentTable,
  useCurrentTableId,
  useCurrentUiTable,
} from '../../store/hooks';
import { setScoreWindowVisibility } from '../../store/uiGamePlayActions';
import { ControlButton } from '../components/ControlButton';
import { useLine } from '../connection/useLine';
import { holdsCards, isOutOfDeal } from '../players/playerStatus';
import { hasEveryoneDeclared } from '../results/outcome';
import { playTableSound } from '../sounds/AudioHelper';

const showScores = (tableId: number) => setScoreWindowVisibility(tableId, true);

/** Lies over the table between a finish and the results, and says what there is to do. */
export function FinishDeclareMessages() {
  const tableId = useCurrentTableId();
  const state = useCurrentTable((table) => table.currentState);
  const scores = useCurrentTable((table) => table.settlement.orderedScoreList);
  const hasScores = scores.length > 0;
  // Waiting ends only when everyone has declared and the scores are there. If scores arrive while
  // somebody still has to declare, the settlement band shows both the waiting line and the button.
  const isWaiting = useCurrentTable((table) => !hasEveryoneDeclared(table)) || !hasScores;
  const [me] = useCurrentSeats();
  const isFinisher = useCurrentTable(
    ({ finish }) => finish.userId === UserInfo.getInstance().userId,
  );

  // Every new list opens the score window, though the player may have closed it before.
  useEffect(() => {
    // The effect depends on the list itself and not on its length, so a new list with as many
    // entries opens the window too.
    if (state === 'settlement' && scores.length > 0) showScores(tableId);
  }, [tableId, state, scores]);

  useEffect(() => {
    // For the finisher every state counts, for the others only 'finish' and 'declare'. The effect
    // runs again at each change of state, so going from 'finish' to 'declare' asks for the sound
    // twice.
    const isShowdown = state === 'finish' || state === 'declare' || isFinisher;
    if (isShowdown) playTableSound(tableId, 'otherPlayerDeclare');
  }, [tableId, state, isFinisher]);

  // The banner about the line lies in the same place, and says what matters then.
  const hasBanner = useLine() !== 'good';
  const isCovered = useCurrentUiTable((table) => table.scoreWindowVisibility);
  // Has to stay below all the hooks: React needs the same hooks in the same order at each render.
  if (hasBanner || isCovered) return null;
  switch (state) {
    case 'finish':
      // For everybody but the finisher this is `false`, which React draws as nothing.
      return isFinisher && <Band>{line(GamePlayMessages.selfDeclarationHeading, 'regular')}</Band>;
    // Only a player who holds cards and is still in the deal is told to declare. One who has
    // dropped gets the waiting line.
    case 'declare':
      return (
        <Band style={styles.declare}>
          <DeclareHeading isFinisher={isFinisher} />
          {line(
            holdsCards(me.state) && !isOutOfDeal(me.state)
              ? GamePlayMessages.declarationSubHeading
              : GamePlayMessages.waitingForDeclaration,
            'regular',
          )}
        </Band>
      );
    case 'settlement':
      return (
        <Band style={styles.settlement}>
          {isWaiting && line(GamePlayMessages.waitingForDeclaration, 'bold')}
          <View style={styles.spacer} />
          {hasScores && (
            <ControlButton
              gradientColors={GOLD_GRADIENT}
              buttonText="View Results"
              textColor="#220027"
              onPress={() => showScores(tableId)}
            />
          )}
        </Band>
      );
    default:
      return null;
  }
}

function DeclareHeading({ isFinisher }: { isFinisher: boolean }) {
  // The finisher gets an empty name and so no heading, only the line below it.
  const name = useCurrentTable(({ declare, common }) =>
    isFinisher ? '' : getPlayerName(declare.userId, common.playerList),
  );
  // Nobody has made one when the moves of a deal are used up.
  if (!name) return null;
  return line(getFormattedMessage(GamePlayMessages.declarationHeading, [name]), 'semi-bold');
}

/**
 * A plain function that returns an element, not a component, so it must not use hooks. The theme's
 * colour is read at each call, whereas the style sheet is made once, when the module loads.
 */
const line = (text: string, weight: TextProps['weight']) => (
  <Text weight={weight} style={[styles.text, { color: THEME.gamePlay.overlayMessage.textColor }]}>
    {text}
  </Text>
);

/**
 * Later styles win: `style` comes last so that the declare and settlement bands can replace the
 * height and the bottom edge of `band`.
 */
const Band = ({ children, style }: { children: ReactNode; style?: ViewStyle }) => {
  const { backgroundColor } = THEME.gamePlay.overlayMessage;
  return (
    <View
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      style={[styles.band, { backgroundColor }, style]}
    >
      {children}
    </View>
  );
};

/**
 * Heights and text are shares of the table image. With a height of 200 the plain band would be 54
 * high, the declare band 68, the settlement band 100 and the text 16.
 */
const { height } = TABLE_IMAGE_SCALED_UP;
const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: CONTROLS_HEIGHT + HAND_DECK_CARD_SIZE.height + 0.1 * HAND_DECK_CARD_OFFSET,
    height: 0.27 * height,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: -1,
  },
  // Selected cards stand out of the hand and over the lower edge, which two lines would reach.
  declare: { height: 0.34 * height, paddingBottom: 0.3 * HAND_DECK_CARD_OFFSET },
  settlement: {
    bottom: CONTROLS_HEIGHT + 0.8 * HAND_DECK_CARD_SIZE.height,
    height: 0.5 * height,
    zIndex: 0,
  },
  text: { fontSize: 0.08 * height, textAlign: 'center' },
  spacer: { height: 0.09 * height },
});
