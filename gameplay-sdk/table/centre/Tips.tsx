import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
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

/** Shortens the wait for a game with a word of advice now and then. */
export function Tips() {
  const topics = useSdkSelector((state) => state.tipsReducer.tips[sdkLocale.currentLang]);
  const isWaiting = useCurrentTable((table) => !hasReached(table, 'toss'));
  const hasAlert = useCurrentUiTable((table) => table.alertMessage.message !== '');
  const [tip, setTip] = useState('');

  useEffect(() => {
    const { dispatch } = GamePlayReduxStore.getInstance();
    if (!topics) void getGameTips(sdkLocale.currentLang)(dispatch);
  }, [topics]);

  useEffect(() => {
    if (!isWaiting || !topics) return;
    const showNext = () =>
      setTip(getRandomArrayItem(getRandomArrayItem(Object.values(topics))) ?? '');
    const rotation = setInterval(showNext, TIPS_ROTATION_INTERVAL);
    return () => clearInterval(rotation);
  }, [isWaiting, topics]);

  if (!isWaiting || !tip || hasAlert) return null;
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
