import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { Ellipses } from '../foundation/components/Ellipses';
import { withError } from '../foundation/ErrorBoundary';

const Table = lazy(async () => ({ default: (await import('./GamePlay')).GamePlay }));

const Loading = () => (
  <View style={styles.loading}>
    <Ellipses />
  </View>
);

/** The table screen. Its code loads when the first table opens. */
export const GamePlay = withError(function GamePlay() {
  return (
    <Suspense fallback={<Loading />}>
      <Table />
    </Suspense>
  );
});

const styles = StyleSheet.create({ loading: { flex: 1, backgroundColor: '#000' } });
