import { Children, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ErrorBoundary } from '../../foundation/components/ErrorBoundary';
import { Text } from '../../foundation/components/Text';
import { readable, SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { THEME } from '../../foundation/theme';

/** A side sheet's title over whatever it tells. */
export const SheetContent = ({ title, children }: { title: string; children: ReactNode }) => (
  <ScrollView contentContainerStyle={styles.content}>
    <Text weight="bold" accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </ScrollView>
);

/** Rows under a heading, with thin lines between them. */
export const Block = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <Text style={styles.heading}>{title}</Text>
    <View style={[styles.block, { backgroundColor: THEME.modal.itemBackground }]}>
      {Children.toArray(children).map((row, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows don't change places.
        <View key={i} style={i > 0 && styles.below}>
          {row}
        </View>
      ))}
    </View>
  </>
);

/** Stands alone in a sheet that has nothing else to show. */
export const SheetMessage = ({ textKey }: { textKey: string }) => (
  <View style={styles.message}>
    <Text style={sheetStyles.label}>{sdkLocale.get(textKey)}</Text>
  </View>
);

/** What fails in a sheet, or on one of its tabs, leaves the rest usable. */
export const SheetBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary fallback={() => <SheetMessage textKey="Global.Text.FailedToLoadData" />}>
    {children}
  </ErrorBoundary>
);

/** For the rows of a block. */
export const sheetStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SIZES.s_16,
    paddingVertical: SIZES.s_10,
  },
  label: { color: '#ffffff', fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: SIZES.s_16 },
  title: { color: '#ffffff', fontSize: SIZES.s_16, textTransform: 'uppercase' },
  heading: {
    color: '#ffffff',
    opacity: 0.7,
    fontSize: readable(SIZES.s_10),
    textTransform: 'uppercase',
    marginTop: SIZES.s_12,
    marginBottom: SIZES.s_6,
  },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: SIZES.s_16 },
  block: { borderRadius: SIZES.s_4 },
  below: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: 'rgba(255, 255, 255, 0.3)' },
});
