/*
 * Composes the middle of the header from the stage of the current table, read from the store.
 * Before the toss it may say that the names of other players are locked; once the game runs it
 * gives the game's id, title and value. A private table shows its title and value earlier than
 * that. The wording and the choice of value come from the helpers in gameTitle, while the parts
 * here decide what is visible and how it is drawn.
 */
import { Image, StyleSheet, View } from 'react-native';
import { USER_STATUS } from '../../engine/protocol/enums';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { HEADER_HEIGHT } from '../../foundation/constants/layout';
import { SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { THEME } from '../../foundation/theme';
import { useCurrentSeats, useCurrentTable, useIsPrivate } from '../../store/hooks';
import { CurrencyMark } from '../components/CurrencyMark';
import { hasReached } from '../stages';
import { gameTitle, gameValueKind, gameValueText, shownGameId } from './gameTitle';
import { Separator } from './Separator';
import { speedIcon } from './speedIcon';

/** The middle of the header: which game this is, and what it is about. */
export function GameDescription() {
  const [, others] = useCurrentSeats();
  const isBeforeToss = useCurrentTable((table) => !hasReached(table, 'toss'));
  // An occupied seat without a display name is what counts as locked; empty seats have no name
  // either and must be left out. One such seat is enough.
  const areNamesLocked =
    isBeforeToss &&
    others.some(({ state, displayName }) => state !== USER_STATUS.Empty && !displayName);
  const isRunning = useCurrentTable((table) => hasReached(table, 'running'));
  const isPrivate = useIsPrivate();
  // A public game that is not running shows the note or nothing. A private one adds title and
  // value, with a separator only if the note stands before them. A running game has its id there,
  // so the separator is always drawn.
  return (
    <View style={styles.row}>
      {areNamesLocked && <LockedNamesNote />}
      {isRunning && <GameId />}
      {(isRunning || isPrivate) && (
        <>
          {(isRunning || areNamesLocked) && <Separator />}
          <Title />
          <Value />
        </>
      )}
    </View>
  );
}

const LockedNamesNote = () => (
  <>
    <Image source={GamePlayImages.LockYellow} resizeMode="contain" style={styles.lock} />
    <Text numberOfLines={1} style={[styles.title, styles.note, textColour()]}>
      {sdkLocale.get('Gameplay.Header.PlayerNameLockedMessage')}
    </Text>
  </>
);

function GameId() {
  const id = useCurrentTable(shownGameId);
  return <Text style={[styles.title, textColour()]}>#{id}</Text>;
}

function Title() {
  const title = useCurrentTable(gameTitle);
  // Without an icon for the speed, the title stands alone.
  const icon = speedIcon(useCurrentTable((table) => table.common.speedVariant));
  return (
    <>
      {icon && <Image source={icon} resizeMode="contain" style={styles.speed} />}
      <Text numberOfLines={1} style={[styles.title, styles.name, textColour()]}>
        {title}
      </Text>
    </>
  );
}

function Value() {
  const kind = useCurrentTable(gameValueKind);
  // The check on kind keeps gameValueText from being called without one; the component then
  // renders nothing.
  const text = useCurrentTable((table) => kind && gameValueText(table, kind));
  const isPracticeGame = useCurrentTable((table) => table.common.isPracticeGame);
  // This return has to stay below the hooks, which React needs to run in the same order on every
  // render.
  if (!kind) return null;
  return (
    <>
      <Separator />
      {kind === 'point' && (
        <CurrencyMark
          isPracticeGame={isPracticeGame}
          height={0.504 * HEADER_HEIGHT}
          textStyle={[styles.value, textColour()]}
        />
      )}
      {kind === 'prize' && (
        <Image source={GamePlayImages.PrizeIcon} resizeMode="contain" style={styles.prize} />
      )}
      <Text style={[styles.value, textColour()]}> {text}</Text>
    </>
  );
}

/**
 * A function, so the colour is read from THEME at each render and not fixed when the module loads.
 */
const textColour = () => ({ color: THEME.gamePlay.topBar.textColor });

/**
 * In a narrow header the note gives way, cut to one line, while the lock keeps its size. The title
 * is capped by a maximum width instead.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', height: '100%' },
  lock: { height: SIZES.s_10, width: SIZES.s_10, marginRight: SIZES.s_4 },
  title: { fontSize: 0.4386 * HEADER_HEIGHT },
  note: { flexShrink: 1 },
  name: { maxWidth: SIZES.s_170 },
  value: { fontSize: 0.467 * HEADER_HEIGHT },
  speed: { width: 0.36 * HEADER_HEIGHT, height: 0.5 * HEADER_HEIGHT, marginRight: SIZES.s_3 },
  prize: { width: 0.467 * HEADER_HEIGHT, height: 0.486 * HEADER_HEIGHT },
});
