import { StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { Text } from '../../foundation/components/Text';
import { TABLE_TYPE } from '../../foundation/constants/gameTypes';
import { CONTROLS_HEIGHT } from '../../foundation/constants/layout';
import { readable, SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { THEME } from '../../foundation/theme';
import { UserInfo } from '../../foundation/userInfo';
import { useSdkSelector, useTable } from '../../store/hooks';
import { LinearProgress } from '../components/LinearProgress';
import { useSecondsLeft } from '../time/useSecondsLeft';
import { getDisplayState } from './displayState';
import {
  GAME_BUBBLE_GREEN_BG_COLOR,
  GAME_BUBBLE_PURPLE_BG_COLOR,
  type GameBubbleStyle,
  getDisplayStateData,
} from './gameBubbleStyles';
import { SelectorPlayers } from './SelectorPlayers';

interface JoinedTableSelectorProps {
  tableId: number;
  tableType: string;
}

/** How one of the player's tables stands: whose turn it is, or what happens there and how soon. */
export function JoinedTableSelector({ tableId, tableType }: JoinedTableSelectorProps) {
  const displayState = useSdkSelector(({ gamePlayReducer: { tables } }) =>
    tables[tableId] ? getDisplayState(tables[tableId], UserInfo.getInstance().userId) : undefined,
  );
  if (displayState === undefined) {
    const isPrivate = tableType === TABLE_TYPE.PRIVATE;
    const colors = isPrivate ? GAME_BUBBLE_PURPLE_BG_COLOR : GAME_BUBBLE_GREEN_BG_COLOR;
    return <Gradient colors={colors} style={styles.face} />;
  }
  const look = getDisplayStateData(displayState, tableType);
  return (
    <Gradient colors={look.bgColor} style={styles.face}>
      {look.showPlayersView && <SelectorPlayers tableId={tableId} />}
      <Status tableId={tableId} look={look} />
    </Gradient>
  );
}

function Status({ tableId, look }: { tableId: number; look: GameBubbleStyle }) {
  const hiding = useSdkSelector(
    (state) => state.hidingInfoBeforeTossReducer.tablesUiState[tableId],
  );
  if (hiding?.isEnabledForThisTable === undefined) return null;
  if (
    look.showProgressBarIfApplicableForHidingInfoBeforeToss &&
    hiding.state === 'progressBarVisible'
  ) {
    return (
      <>
        <Label textKey={look.progressBarTextToShow} />
        <LinearProgress
          progress={hiding.gameBubbleProgressValue ?? 0}
          progressGradient={THEME.progressBarGradients.default}
          progressBarStyle={styles.bar}
        />
      </>
    );
  }
  return (
    <>
      <Label textKey={look.textToShow} />
      {look.showTimer && <SecondsLeft tableId={tableId} textKey={look.textToShow} />}
    </>
  );
}

const LOCALE_NAMES: Readonly<Record<string, string>> = {
  YourTurn: 'YourTurnPlayerMoveTimer',
  ExtraTime: 'YourTurnGraceTimer',
};

const Label = ({ textKey = '' }: { textKey?: string }) =>
  textKey === '' ? null : (
    <Text weight="bold" numberOfLines={1} style={styles.text}>
      {sdkLocale.get(`GameBubble.Text.DisplayState.${LOCALE_NAMES[textKey] ?? textKey}`)}
    </Text>
  );

/** These run on the clock of the player's own turn. */
const turnTexts = ['YourTurn', 'ExtraTime', 'DeclareIn'];

function SecondsLeft({ tableId, textKey }: { tableId: number; textKey: string }) {
  const expiry = useTable(tableId, ({ running, timerRunning }) => {
    const clock = turnTexts.includes(textKey) ? running : timerRunning;
    return clock.currentTimerExpiry;
  });
  return <Text style={styles.text}>{useSecondsLeft(expiry)} Sec</Text>;
}

const styles = StyleSheet.create({
  face: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 1.25 * CONTROLS_HEIGHT,
    height: 0.6 * CONTROLS_HEIGHT,
    borderRadius: 0.3 * CONTROLS_HEIGHT,
    overflow: 'hidden',
  },
  text: { color: '#ffffff', fontSize: readable(0.2 * CONTROLS_HEIGHT) },
  bar: { width: '80%', height: SIZES.s_4 },
});
