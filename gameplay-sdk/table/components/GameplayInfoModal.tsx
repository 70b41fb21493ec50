import { type ReactNode, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { GamePlayImages } from '../../foundation/assets';
import { TouchDown } from '../../foundation/components/TouchDown';
import {
  CONTROLS_HEIGHT,
  GAME_PLAY_DIMENSIONS,
  GAME_SCREEN_DIMENSIONS,
  HEADER_HEIGHT,
} from '../../foundation/constants/layout';
import { SIZES } from '../../foundation/constants/style';
import { THEME } from '../../foundation/theme';
import { useCurrentUiTable } from '../../store/hooks';
import { hitSlops } from './hitSlops';
import { SheetBoundary } from './SheetContent';
import { SlidingWindow } from './SlidingWindow';
import { useGiveWay } from './useGiveWay';

interface GameplayInfoModalProps {
  children: ReactNode;
  /** For a screen reader, where no heading stands in the sheet. */
  name?: string;
  isVisible: boolean;
  /** The owner hides the sheet. */
  handleClose: () => void;
  /** Of the screen. */
  contentwidth: `${number}%`;
  isDimming?: boolean;
  /** Leaves the header and the bar of moves free. */
  isBetweenBars?: boolean;
  /** Leaves the bar of moves free. */
  isAboveBar?: boolean;
  /** Stays bright beside the sheet. */
  beside?: ReactNode;
  /** Only what is in the sheet can be seen of it. */
  isTransparent?: boolean;
}

/**
 * A sheet over the right side of the table. It makes way for the player's moves and for the results of a
 * game. What fails in it leaves the table alone.
 */
export function GameplayInfoModal({
  children,
  name,
  isVisible,
  handleClose,
  contentwidth,
  isDimming = true,
  isBetweenBars = false,
  isAboveBar = false,
  beside,
  isTransparent = false,
}: GameplayInfoModalProps) {
  useGiveWay(handleClose);
  const isScoreWindowOpen = useCurrentUiTable((table) => table.scoreWindowVisibility);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sheet may be opened over the results.
  useEffect(() => {
    if (isScoreWindowOpen) handleClose();
  }, [isScoreWindowOpen]);

  const { background, transparentBackground } = THEME.modal;
  const colors = isTransparent ? transparentBackground : background;
  const width = (GAME_PLAY_DIMENSIONS.width * Number.parseFloat(contentwidth)) / 100;
  return (
    <SlidingWindow
      name={name}
      isVisible={isVisible}
      from="right"
      isDimming={isDimming}
      beside={beside}
      onClose={handleClose}
    >
      <View
        style={[styles.sheet, isBetweenBars && styles.betweenBars, isAboveBar && styles.aboveBar]}
      >
        <TouchDown
          accessibilityLabel="Close"
          hitSlop={hitSlops.closeModalWindow}
          onPress={handleClose}
          style={[styles.tab, { backgroundColor: colors[0] }]}
        >
          <Image source={GamePlayImages.ModalClose} style={styles.cross} />
        </TouchDown>
        <Gradient colors={colors} style={[styles.content, { width }]}>
          <SheetBoundary>{children}</SheetBoundary>
        </Gradient>
      </View>
    </SlidingWindow>
  );
}

const H = GAME_PLAY_DIMENSIONS.height;

const styles = StyleSheet.create({
  sheet: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    height: '100%',
    maxWidth: '82%',
  },
  betweenBars: {
    height: GAME_SCREEN_DIMENSIONS.height - 1.25 * HEADER_HEIGHT - 1.1 * CONTROLS_HEIGHT,
    marginTop: 1.25 * HEADER_HEIGHT,
    marginRight: SIZES.s_6,
  },
  aboveBar: { height: GAME_SCREEN_DIMENSIONS.height - CONTROLS_HEIGHT },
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
