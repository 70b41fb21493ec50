/*
 * Draws a sheet at the bottom edge by handing ModalSheet a body made of an optional header, a
 * scrolling area and a footer laid over its lower end. Presses on the backdrop and the back button
 * pass through the handlers for the given importance, while the close button calls handleClose
 * directly. Scrolling and swiping share one finger, so the scroll offset is kept here and decides
 * whether a swipe may start. Wrappers supply the layout part of the props and may add swiping.
 */
import { type ReactNode, useContext, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { ButtonTransparent } from '../Button';
import { COLORS, MODAL_STYLES, SIZES } from '../theme';
import { ModalSheet, type ModalSheetOptions } from './ModalSheet';
import {
  handleModalBackButtonPress,
  handleModalBackDropPress,
  type ModalImportance,
} from './modalBackHandlers';
import { useFlickDown } from './useFlickDown';

export interface BottomDrawerProps extends ModalSheetOptions {
  isVisible: boolean;
  children?: ReactNode;
  /** Called on every way of closing; the sheet goes when `isVisible` turns false. */
  handleClose?: () => void;
  /**
   * Undefined and empty text both fall back to 'CLOSE'. It has no effect once actions is given.
   */
  closeBtnText?: string;
  /** Draws the footer in place of the close button. */
  actions?: () => ReactNode;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  containerStyle?: StyleProp<ViewStyle>;
  footerContainerStyle?: StyleProp<ViewStyle>;
  modalImportance?: ModalImportance;
}

interface DrawerLayout {
  header?: ReactNode;
  scrollStyle: StyleProp<ViewStyle>;
  closeBoxStyle?: StyleProp<ViewStyle>;
  /** How far the footer stands above the edge. */
  footerLift: number;
}

/** What all sheets at the bottom edge share: a dark body that scrolls over a footer that stays. */
export function BottomDrawer({
  isVisible,
  children,
  handleClose,
  closeBtnText,
  actions,
  onScroll,
  containerStyle,
  footerContainerStyle,
  modalImportance = MODAL_IMPORTANCE.low,
  header,
  scrollStyle,
  closeBoxStyle,
  footerLift,
  ...sheetOptions
}: BottomDrawerProps & DrawerLayout) {
  // A sheet may open where nothing has measured the system bars, as in a test.
  const insets = useContext(SafeAreaInsetsContext);
  const barBelow = insets?.bottom ?? 0;
  // A ref, since a new offset has to be readable when a touch starts but need not draw the sheet
  // again. At 0 or below the content is at its top and a swipe may start; at 40 the same finger
  // scrolls back up instead.
  const scrolledBy = useRef(0);
  const { swipeDirection, onSwipeComplete } = sheetOptions;
  // The length test covers both forms: 'down' and ['down'] pass, an empty list or no direction
  // gives the hook undefined.
  const flick = useFlickDown(isVisible && swipeDirection?.length ? onSwipeComplete : undefined);
  const footer = actions?.();
  // The close button always counts as a footer. An actions function that returns null leaves none,
  // so the scrolling area gets the smaller bottom margin.
  const hasFooter = !actions || !!footer;
  // The sheet options are spread after the drawer's own handlers and style, so a caller that
  // passes one of those replaces it entirely.
  return (
    <ModalSheet
      isVisible={isVisible}
      onBackdropPress={() => handleModalBackDropPress(modalImportance, handleClose)}
      onBackButtonPress={() => handleModalBackButtonPress(modalImportance, handleClose)}
      canStartSwipe={() => scrolledBy.current <= 0}
      style={[styles.atBottom, { paddingTop: SIZES.s_24 + (insets?.top ?? 0) }]}
      {...sheetOptions}
    >
      <View style={[styles.body, { paddingBottom: barBelow }, containerStyle]}>
        {header}
        <ScrollView
          contentContainerStyle={!actions && styles.clearOfClose}
          {...flick}
          keyboardShouldPersistTaps="handled"
          onScroll={(event) => {
            scrolledBy.current = event.nativeEvent.contentOffset.y;
            onScroll?.(event);
          }}
          scrollEventThrottle={16}
          style={[styles.scroll, hasFooter ? styles.overFooter : styles.alone, scrollStyle]}
        >
          {children}
        </ScrollView>
        <View
          pointerEvents="box-none"
          style={[styles.footer, { bottom: footerLift + barBelow }, footerContainerStyle]}
        >
          {actions ? (
            footer
          ) : (
            <View style={[styles.closeBox, closeBoxStyle]}>
              <ButtonTransparent
                color="#ffffff"
                hitSlop={CLOSE_REACH}
                onPress={() => handleClose?.()}
                size="lg"
                title={closeBtnText || 'CLOSE'}
              />
            </View>
          )}
        </View>
      </View>
    </ModalSheet>
  );
}

const CLOSE_REACH = { top: SIZES.s_8, right: SIZES.s_16, bottom: SIZES.s_8, left: SIZES.s_16 };

/**
 * The footer is positioned absolutely and takes no room itself, so the margin of overFooter keeps
 * the scrolling area clear of it. The body may shrink, which lets long content scroll rather than
 * push the sheet off the screen.
 */
const styles = StyleSheet.create({
  atBottom: { justifyContent: 'flex-end' },
  body: {
    flexShrink: 1,
    backgroundColor: MODAL_STYLES.bg,
    borderTopLeftRadius: SIZES.s_20,
    borderTopRightRadius: SIZES.s_20,
    paddingTop: SIZES.s_16,
  },
  scroll: { paddingHorizontal: SIZES.s_16 },
  overFooter: { marginBottom: SIZES.s_48 },
  alone: { marginBottom: SIZES.s_20 },
  clearOfClose: { paddingBottom: SIZES.s_12 },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    paddingHorizontal: SIZES.s_16,
  },
  closeBox: {
    // Browsers count a whole unit as their hairline.
    borderWidth: Math.min(2 * StyleSheet.hairlineWidth, 1),
    borderColor: COLORS.white,
    borderRadius: SIZES.s_16,
  },
});
