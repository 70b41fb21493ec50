/*
 * Renders one long localized text on a scrolling gradient page, with optional children under it.
 * The text is looked up by the keys that the caller passes, and an event can be reported when the
 * page mounts.
 */
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { tellMixPanel } from '@/core/analytics';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { VQLinearGradient } from '@/ui/VQLinearGradient';

interface LegalTextProps {
  /** Made once, not with each render. */
  textKeys: { text: string };
  /**
   * Left out, nothing is reported.
   */
  loadEvent?: string;
  children?: ReactNode;
}

/** A page to read: one long text, and what may stand beneath it. */
export function LegalText({ textKeys, loadEvent, children }: LegalTextProps) {
  const { text } = useResourceController(textKeys);
  // Runs after the first render and again only if the event's name changes, so further renders of
  // an open page do not report it anew.
  useEffect(() => {
    if (loadEvent) tellMixPanel(loadEvent);
  }, [loadEvent]);
  return (
    <VQLinearGradient>
      <ScrollView contentContainerStyle={styles.page}>
        <Text weight="regular" style={styles.text}>
          {text}
        </Text>
        {children}
      </ScrollView>
    </VQLinearGradient>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_16, padding: SIZES.s_16 },
  text: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_12 * 1.4,
  },
});
