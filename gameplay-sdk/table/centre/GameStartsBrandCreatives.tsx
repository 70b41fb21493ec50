/*
 * Fills the table's place with the host's animation, or with a default picture if there is none.
 * It appears only while players are hidden, the progress bar is up and the fetch of the animation
 * has been tried.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Animation } from '@/platform/animation';
import { TABLE_IMAGE_SCALED_DOWN } from '../../foundation/constants/layout';
import { usePreTossTable, useSdkSelector } from '../../store/hooks';

/** What the host shows while the players of a table are hidden. */
export function GameStartsBrandCreatives() {
  const { isEnabledForThisTable, state } = usePreTossTable();
  const isTried = useSdkSelector(
    (all) => all.hidingInfoBeforeTossReducer.gameStartsLottieFetchTried,
  );
  // Waiting for the attempt keeps the default picture from flashing up just before the animation
  // arrives.
  return isEnabledForThisTable && state === 'progressBarVisible' && isTried && <Creative />;
}

function Creative() {
  const { gameStartsLottie, defaultGameStartsImageUri } = useSdkSelector(
    (state) => state.hidingInfoBeforeTossReducer,
  );
  return (
    <View style={styles.place}>
      {gameStartsLottie ? (
        <Animation source={gameStartsLottie} loop autoPlay style={styles.animation} />
      ) : (
        defaultGameStartsImageUri && (
          <Image source={{ uri: defaultGameStartsImageUri }} style={styles.image} />
        )
      )}
    </View>
  );
}

const { marginTop, height } = TABLE_IMAGE_SCALED_DOWN;

/**
 * With a height of 200 the animation starts 8 above the table's top and is 192 tall.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: marginTop - 0.04 * height,
    width: '100%',
    alignItems: 'center',
  },
  animation: { width: '100%', height: 0.96 * height },
  image: { height: 0.6 * height, aspectRatio: 142 / 77, marginTop: 0.2 * height },
});
