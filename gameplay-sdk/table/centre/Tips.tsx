/*
 * Shows a random tip below the table until the toss. Tips are fetched once on mounting and kept in
 * the store by language; the component reads them from there and changes the tip at a fixed
 * interval. An alert or the bubble of the add-table button hides the tip without stopping that
 * rotation.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { APP_LANGUAGE } from '../../foundation/constants/host';
import { GAME_PLAY_DIMENSIONS, TABLE_IMAGE_SCALED_DOWN } from '../../foundation/constants/layout';
import { readable } from '../../foundation/constants/style';
import { TIPS_ROTATION_INTERVAL } from '../../foundation/constants/tableTimes';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { getRandomArrayItem } from '../../foundation/utils/lists';
import { useCurrentTable, useCurrentUiTable, useSdkSelector } from '../../store/hooks';
import { GamePlayReduxStore } from '../../store/storeHolder';
import { getGameTips } from '../../store/updateGamePlay';
import { hasReached } from '../stages';
import { Label } from './Label';

/** Not every language has tips of its own. */
const languages = () => [...new Set([sdkLocale.currentLang, APP_LANGUAGE.en])];

/**
 * Goes through the languages one after the other and stops at the first that has tips. With Hindi
 * set, English is asked for only if Hindi yields nothing; with English set, the list has one
 * entry.
 */
async function fetchTips() {
  const { dispatch, getState } = GamePlayReduxStore.getInstance();
  for (const language of languages()) {
    // The state is read anew on each line, since the fetch in between may have filled it. Tips
    // that are already there are not fetched again.
    if (!getState().tipsReducer.tips[language]) await getGameTips(language)(dispatch);
    if (getState().tipsReducer.tips[language]) return;
  }
}

/** Shortens the wait for a game with a word of advice now and then. */
export function Tips() {
  // Looks in the same order as the fetch, so the player's own language wins as soon as it has
  // tips.
  const topics = useSdkSelector(({ tipsReducer: { tips } }) =>
    languages()
      .map((language) => tips[language])
      .find(Boolean),
  );
  const isWaiting = useCurrentTable((table) => !hasReached(table, 'toss'));
  const hasAlert = useCurrentUiTable((table) => table.alertMessage.message !== '');
  // The bubble beside that button reaches as far as the tip.
  const isCalledAway = useSdkSelector(
    (state) => state.addTableButtonAnimReducer.showAddTableBtnAnim,
  );
  // Empty until the first interval has passed, so no tip shows at once.
  const [tip, setTip] = useState('');

  useEffect(() => void fetchTips(), []);

  useEffect(() => {
    if (!isWaiting || !topics) return;
    // Draws a topic first, then a tip from it. If that yields nothing, the empty string hides the
    // pill until the next turn.
    const showNext = () =>
      setTip(getRandomArrayItem(getRandomArrayItem(Object.values(topics))) ?? '');
    const rotation = setInterval(showNext, TIPS_ROTATION_INTERVAL);
    return () => clearInterval(rotation);
  }, [isWaiting, topics]);

  // The interval runs on behind an alert, so another tip may stand here afterwards.
  if (!isWaiting || !tip || hasAlert || isCalledAway) return null;
  return (
    <View style={styles.place}>
      <Label skin="info">
        <Image source={GamePlayImages.Tips} style={styles.icon} />
        <Text style={styles.text}>{tip}</Text>
      </Label>
    </View>
  );
}

const { height } = GAME_PLAY_DIMENSIONS;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    alignSelf: 'center',
    top: TABLE_IMAGE_SCALED_DOWN.marginTop + 1.05 * TABLE_IMAGE_SCALED_DOWN.height,
  },
  icon: { width: 0.04 * height, height: 0.04 * height, marginRight: 0.02 * height },
  text: { fontSize: readable(0.028 * height) },
});
