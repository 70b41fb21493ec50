/*
 * Draws the pill-shaped bubble of one joined table. The stored table becomes a display state
 * through getDisplayState, and that state together with the table type becomes a look through
 * getDisplayStateData. The look then decides whether player dots, a label, a countdown or a
 * progress bar is drawn. The state itself travels on to SecondsLeft, because it also selects which
 * of the table's clocks is counted down.
 */
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { DISPLAY_STATES, type DisplayState } from '../../engine/protocol/enums';
import { Text } from '../../foundation/components/Text';
import { TABLE_TYPE } from '../../foundation/constants/gameTypes';
import { readable } from '../../foundation/constants/style';
import { useTexts } from '../../foundation/locale/hostTexts';
import { THEME } from '../../foundation/theme';
import { UserInfo } from '../../foundation/UserInfo';
import { useIsElsewhere, useSdkSelector, useTable } from '../../store/hooks';
import { useSecondsLeft } from '../time/useSecondsLeft';
import { expiryIn, getDisplayState } from './displayState';
import {
  bubbleText,
  GAME_BUBBLE_GREEN_BG_COLOR,
  GAME_BUBBLE_PURPLE_BG_COLOR,
  type GameBubbleStyle,
  getDisplayStateData,
} from './gameBubbleStyles';
import { SelectorPlayers } from './SelectorPlayers';

interface JoinedTableSelectorProps {
  tableId: number;
  tableType: string;
  /** Everything in it keeps its share of this. */
  height: number;
  /** There a table that the player leaves after this game counts down like any other. */
  isInLobby?: boolean;
}

export const faceWidth = (height: number): number => 2.1 * height;

/**
 * A height of 40 gives a width of 84 and a radius of 20, so both ends are full half circles.
 */
const faceOf = (height: number) => ({
  width: faceWidth(height),
  height,
  borderRadius: height / 2,
});

/** How one of the player's tables stands: whose turn it is, or what happens there and how soon. */
export function JoinedTableSelector({
  tableId,
  tableType,
  height,
  isInLobby,
}: JoinedTableSelectorProps) {
  // A table missing from the store yields undefined here instead of the loading state, which leads
  // to the bare face below.
  const displayState = useSdkSelector(({ gamePlayReducer: { tables } }) =>
    tables[tableId] ? getDisplayState(tables[tableId], UserInfo.getInstance().userId) : undefined,
  );
  const isElsewhere = useIsElsewhere();
  // The bare face still takes its colour from tableType, which comes in as a prop and so is known
  // without the stored table.
  if (displayState === undefined || isElsewhere) {
    const isPrivate = tableType === TABLE_TYPE.PRIVATE;
    const colors = isPrivate ? GAME_BUBBLE_PURPLE_BG_COLOR : GAME_BUBBLE_GREEN_BG_COLOR;
    return <Gradient colors={colors} style={[styles.face, faceOf(height)]} />;
  }
  // The look of markedAsLastGame is player dots without a timer. Swapping in startsIn brings back
  // the label and the seconds.
  const isPlainCountdown = isInLobby && displayState === DISPLAY_STATES.markedAsLastGame;
  const state = isPlainCountdown ? DISPLAY_STATES.startsIn : displayState;
  // Look and Status must both get the replaced state. With displayState in either place, the label
  // and the clock could belong to different states.
  const look = getDisplayStateData(state, tableType);
  return (
    <Gradient colors={look.bgColor} style={[styles.face, faceOf(height)]}>
      {look.showPlayersView && <SelectorPlayers tableId={tableId} dotSize={0.2 * height} />}
      <Status tableId={tableId} state={state} look={look} fontSize={readable(0.33 * height)} />
    </Gradient>
  );
}

interface StatusProps {
  tableId: number;
  state: DisplayState;
  look: GameBubbleStyle;
  fontSize: number;
}

function Status({ tableId, state, look, fontSize }: StatusProps) {
  // The selector's own state parameter is the whole store and hides the display state of the same
  // name only inside this callback.
  const hiding = useSdkSelector(
    (state) => state.hidingInfoBeforeTossReducer.tablesUiState[tableId],
  );
  // Only undefined stops the drawing: the entry is missing or its flag has not been set yet. A
  // flag of false passes and shows the normal label. The player dots are drawn outside Status and
  // don't wait for this.
  if (hiding?.isEnabledForThisTable === undefined) return null;
  // Both must hold: the look allows a bar, as waiting and startsIn do, and this table's bar is
  // visible now. Otherwise the usual label and timer stand here.
  if (
    look.showProgressBarIfApplicableForHidingInfoBeforeToss &&
    hiding.state === 'progressBarVisible'
  ) {
    return (
      <>
        <Label textKey={look.progressBarTextToShow} fontSize={fontSize} />
        <Bar progress={hiding.gameBubbleProgressValue ?? 0} />
      </>
    );
  }
  return (
    <>
      <Label textKey={look.textToShow} fontSize={fontSize} />
      {look.showTimer && <SecondsLeft tableId={tableId} state={state} fontSize={fontSize} />}
    </>
  );
}

interface LabelProps {
  textKey?: string;
  fontSize: number;
}

/**
 * A missing key and an empty one both draw nothing, so looks made of player dots alone need no
 * case of their own. The hook runs before that check, since hooks must run in the same order on
 * each render.
 */
function Label({ textKey = '', fontSize }: LabelProps) {
  const read = useTexts();
  return textKey === '' ? null : (
    <Text weight="bold" numberOfLines={1} style={[styles.text, { fontSize }]}>
      {bubbleText(textKey, read)}
    </Text>
  );
}

function SecondsLeft({ tableId, state, fontSize }: Omit<StatusProps, 'look'>) {
  // The state picks the clock: a turn state reads the expiry under running, startsIn the one under
  // timerRunning.
  const expiry = useTable(tableId, (table) => expiryIn(state, table));
  return <Text style={[styles.text, { fontSize }]}>{useSecondsLeft(expiry)} Sec</Text>;
}

/** From 0 to 100. */
const Bar = ({ progress }: { progress: number }) => (
  <View style={styles.track}>
    <Gradient
      colors={THEME.progressBarGradients.default}
      style={{ width: `${progress}%`, height: '100%' }}
    />
  </View>
);

const styles = StyleSheet.create({
  face: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  text: { color: '#ffffff' },
  track: {
    width: '80%',
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.27)',
  },
});
