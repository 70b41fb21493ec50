/*
 * Puts its children on a gradient card inside the shared modal container, with a cross in the
 * corner. The cross and the container receive the same close handler, so a caller has one place to
 * react to being closed. Visibility belongs to the caller too: the handler has to change
 * isVisible, or the card stays.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { Gradient } from '@/platform/gradient';
import { leaderboardImages } from '@/ui/images/leaderboardImages';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { TouchableView } from '@/ui/TouchableView';
import { PROMOTIONS_MODAL_STYLES, SIZES } from '@/ui/theme';

interface PromotionsModalProps {
  isVisible: boolean;
  handleClose: () => void;
  children: ReactNode;
  /**
   * Left out, the theme's gradient is used.
   */
  linearGradient?: readonly string[];
}

/** A card near the bottom of the screen that introduces something new. */
export const PromotionsModal = ({
  isVisible,
  handleClose,
  children,
  linearGradient = PROMOTIONS_MODAL_STYLES.linearGradient,
}: PromotionsModalProps) => (
  <ModalContainer
    isVisible={isVisible}
    handleClose={handleClose}
    modalImportance={MODAL_IMPORTANCE.low}
    backdropOpacity={0.6}
    style={styles.place}
    containerStyle={styles.frame}
  >
    <Gradient colors={linearGradient} style={styles.card}>
      {children}
      <TouchableView
        accessibilityLabel="Close"
        accessibilityRole="button"
        hitSlop={SIZES.s_12}
        onPress={handleClose}
        style={styles.close}
      >
        <Image source={leaderboardImages.closeIconBlackBg} style={styles.cross} />
      </TouchableView>
    </Gradient>
  </ModalContainer>
);

/**
 * The frame is transparent so that nothing shows behind the card's rounded corners. The close
 * button is positioned absolutely, so it takes no room from the children, and it comes after them
 * in the tree so that it lies on top.
 */
const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end', paddingBottom: SIZES.s_100 },
  frame: { width: SIZES.s_312, backgroundColor: 'transparent' },
  card: { padding: SIZES.s_16, borderRadius: SIZES.s_16 },
  close: { position: 'absolute', top: SIZES.s_12, right: SIZES.s_12 },
  cross: { width: SIZES.s_24, height: SIZES.s_24 },
});
