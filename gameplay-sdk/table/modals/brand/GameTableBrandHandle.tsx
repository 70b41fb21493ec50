/*
 * Places the host's handle at the right edge of the table and keeps, in local state, whether its
 * panel is open. The handle gets a callback that opens the panel, and the window around the panel
 * closes it. Both are told the variant of the current table.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GAME_SCREEN_DIMENSIONS } from '../../../foundation/constants/layout';
import { SIZES, Z_INDEX } from '../../../foundation/constants/style';
import { getSDKCallbacks } from '../../../foundation/hostCallbacks';
import { useCurrentTable } from '../../../store/hooks';
import { GameplayInfoModal } from '../../components/GameplayInfoModal';

/** The host's own handle at the edge of the table, and the panel that it opens. */
export function GameTableBrandHandle() {
  // Asked once, so that the host's components are not mounted anew with each render. A host
  // without them leaves both names undefined, and nothing is drawn.
  const [views] = useState(() => getSDKCallbacks()?.getBrandHandleComponents?.());
  const [isOpen, setIsOpen] = useState(false);
  const variantId = useCurrentTable((table) => table.common.variantId);
  const { handleView: Handle, modalView: Panel } = views ?? {};
  return (
    <>
      {Handle && (
        <View style={styles.handle}>
          <Handle
            openGameTableBrandModal={() => setIsOpen(true)}
            currentTableVariantId={variantId}
          />
        </View>
      )}
      {Panel && (
        <GameplayInfoModal
          isVisible={isOpen}
          handleClose={() => setIsOpen(false)}
          contentwidth="50%"
          isDimming={false}
          isBetweenBars
        >
          <Panel currentTableVariantId={variantId} />
        </GameplayInfoModal>
      )}
    </>
  );
}

/**
 * The handle starts a quarter of the way down the screen, and whatever exceeds its greatest size
 * is cut off.
 */
const styles = StyleSheet.create({
  handle: {
    position: 'absolute',
    top: 0.25 * GAME_SCREEN_DIMENSIONS.height,
    right: 0,
    maxWidth: SIZES.s_74,
    maxHeight: SIZES.s_40,
    overflow: 'hidden',
    zIndex: Z_INDEX.sm,
  },
});
