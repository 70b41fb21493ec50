/*
 * Lays out a page with an optional header above the gradient, content that scrolls, and an
 * optional foot that stays below it.
 */
import type { ReactElement, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ScreenFoot } from '@/components/ScreenFoot';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SIZES } from '@/ui/theme';

interface AddressPageProps {
  header?: ReactElement;
  children: ReactNode;
  /** Stays in sight. */
  footer?: ReactNode;
}

/** What the steps of an address verification look like. */
export const AddressPage = ({ header, children, footer }: AddressPageProps) => (
  <>
    {header}
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>
      {footer ? <ScreenFoot>{footer}</ScreenFoot> : null}
    </FullScreenGradient>
  </>
);

/**
 * The gap separates the direct children of the scrolled content, so they need no margins between
 * them.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.s_16, padding: SIZES.s_16 },
});
