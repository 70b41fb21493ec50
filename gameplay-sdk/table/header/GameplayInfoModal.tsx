/*
 * Slides a sheet in from the right, with a tab on its left edge that closes it. Visibility belongs
 * to the owner: the tab, the window and the opening of the score window all just call handleClose,
 * and the sheet goes when isVisible changes.
 */
import { type ReactNode, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { GamePlayImages } from '../../foundation/assets';
import { TouchDown } from '../../foundation/components/TouchDown';
import { GAME_PLAY_DIMENSIONS } from '../../foundation/constants/layout';
import { SIZES } from '../../foundation/constants/style';
import { THEME } from '../../foundation/theme';
import { useCurrentUiTable } from '../../store/hooks';
import { hitSlops, SlidingWindow } from '../modals/kit';

interface GameplayInfoModalProps {
  children: ReactNode;
  isVisible: boolean;
  /** The owner hides the sheet. */
  handleClose: () => void;
  /** Of the screen. */
  contentwidth: `${number}%`;
}

/** A sheet over the right side of the table. The results of a game take its place. */
export function GameplayInfoModal({
  children,
  isVisible,
  handleClose,
  contentwidth,
}: GameplayInfoModalProps) {
  const isScoreWindowOpen = useCurrentUiTable((table) => table.scoreWindowVisibility);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sheet may be opened over the results.
  useEffect(() => {
    // Runs on mount and when the score window opens or closes, not when isVisible changes, so a
    // sheet opened later over the results stays.
    if (isScoreWindowOpen) handleClose();
  }, [isScoreWindowOpen]);

  // The tab takes the first colour of the sheet's gradient, so that the two look like one piece.
  const [color = ''] = THEME.modal.background;
  // The percentage becomes a number of layout units: '60%' of a width of 1000 gives 600.
  const width = (GAME_PLAY_DIMENSIONS.width * Number.parseFloat(contentwidth)) / 100;
  return (
    <SlidingWindow isVisible={isVisible} from="right" isDimming onClose={handleClose}>
      <View style={styles.sheet}>
        <TouchDown
          accessibilityLabel="Close"
          hitSlop={hitSlops.closeModalWindow}
          onPress={handleClose}
          style={[styles.tab, { backgroundColor: color }]}
        >
          <Image source={GamePlayImages.ModalClose} style={styles.cross} />
        </TouchDown>
        <Gradient colors={THEME.modal.background} style={[styles.content, { width }]}>
          {children}
        </Gradient>
      </View>
    </SlidingWindow>
  );
}

const H = GAME_PLAY_DIMENSIONS.height;

/**
 * Tab and content together are held to 82% of the width. When they would exceed it, the content
 * shrinks and the tab keeps its size.
 */
const styles = StyleSheet.create({
  sheet: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    height: '100%',
    maxWidth: '82%',
  },
  tab: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    width: 0.11 * H,
    height: 0.12 * H,
    marginTop: SIZES.s_12,
    borderTopLeftRadius: 0.08 * H,
    borderBottomLeftRadius: 0.08 * H,
  },
  cross: { width: 0.1 * H, height: 0.1 * H },
  content: { flexShrink: 1 },
});
