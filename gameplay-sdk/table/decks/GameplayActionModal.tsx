import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useBackButton } from '@/platform/backButton';
import { GamePlayImages } from '../../foundation/assets';
import { ErrorBoundary } from '../../foundation/components/ErrorBoundary';
import { Text } from '../../foundation/components/Text';
import { TouchDown } from '../../foundation/components/TouchDown';
import {
  GAME_SCREEN_DIMENSIONS,
  TABLE_DECK_CARD_SIZE,
  TABLE_DECK_CONTAINER,
  TABLE_IMAGE_SCALED_UP,
} from '../../foundation/constants/layout';
import { SIZES, Z_INDEX } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { EM_UI_EVENTS, uiBus } from '../events';
import { DiscardedCardsHistory } from './DiscardedCardsHistory';

/** A sheet beside the open deck with everything that was discarded. */
export function GameplayActionModal() {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => uiBus.on(EM_UI_EVENTS.showDiscardPile, setIsVisible), []);
  return isVisible && <Sheet close={() => setIsVisible(false)} />;
}

function Sheet({ close }: { close: () => void }) {
  useBackButton(() => {
    close();
    return true;
  });
  return (
    <View style={styles.sheet}>
      <TouchDown
        accessibilityLabel="Close"
        onPress={close}
        style={({ pressed }) => [styles.closeTab, pressed && styles.pressed]}
      >
        <Image source={GamePlayImages.ModalClose} style={styles.closeIcon} />
      </TouchDown>
      <View style={styles.content}>
        <ErrorBoundary fallback={Failed}>
          <DiscardedCardsHistory />
        </ErrorBoundary>
      </View>
    </View>
  );
}

const Failed = () => (
  <Text style={styles.failed}>{sdkLocale.get('Global.Text.FailedToLoadData')}</Text>
);

const { width, height } = TABLE_DECK_CARD_SIZE;
const background = 'rgba(15, 2, 49, 0.96)';

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    // The left edge is that of the tab which opens the sheet.
    left: GAME_SCREEN_DIMENSIONS.width / 2 + 1.02 * (width / 2),
    top: TABLE_IMAGE_SCALED_UP.marginTop,
    flexDirection: 'row',
    alignItems: 'flex-start',
    width: 0.7 * TABLE_DECK_CONTAINER.width,
    height: 1.43 * TABLE_DECK_CONTAINER.height,
    zIndex: Z_INDEX.md,
  },
  closeTab: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 0.6 * height,
    height: 0.6 * height,
    borderTopLeftRadius: SIZES.s_8,
    borderBottomLeftRadius: SIZES.s_8,
    backgroundColor: background,
  },
  pressed: { opacity: 0.5 },
  closeIcon: { width: 0.48 * height, height: 0.48 * height },
  content: {
    flex: 1,
    alignSelf: 'stretch',
    borderRadius: SIZES.s_8,
    borderTopLeftRadius: 0,
    backgroundColor: background,
  },
  failed: { margin: 'auto', color: '#ffffff', opacity: 0.8 },
});
