import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SIZES } from '../theme';
import { BottomDrawer, type BottomDrawerProps } from './BottomDrawer';

interface BottomSheetScrollableProps extends BottomDrawerProps {
  /** Draws what stays above the scrolling content. */
  headerContainer?: () => ReactNode;
  scrollViewContainerStyle?: StyleProp<ViewStyle>;
}

/** A sheet for long content. It cannot be swiped away. */
export function BottomSheetScrollable({
  headerContainer,
  scrollViewContainerStyle,
  ...rest
}: BottomSheetScrollableProps) {
  return (
    <BottomDrawer
      {...rest}
      header={headerContainer?.()}
      scrollStyle={scrollViewContainerStyle}
      closeBoxStyle={styles.closeBox}
      footerLift={0}
    />
  );
}

const styles = StyleSheet.create({ closeBox: { marginBottom: SIZES.s_16 } });
