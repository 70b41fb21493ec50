import { type ComponentType, useEffect, useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Ellipses } from '@/foundation/ui/Ellipses';
import { AssetController } from '../foundation/assets';
import { withError } from '../foundation/components/ErrorBoundary';
import { preloadPictures } from './preloadPictures';
import { refreshJoinedGames } from './refresh';

let Table: ComponentType | undefined;

const pauseMs = 1500;

/** A line that breaks meanwhile comes back: until then the player keeps the seat, and this tries again. */
async function loadTable(triesLeft = 20): Promise<void> {
  if (Table) return;
  try {
    Table = (await import('./LoadedGamePlay')).LoadedGamePlay;
    preloadPictures();
  } catch (error) {
    if (triesLeft === 0) throw error;
    await new Promise((resolve) => setTimeout(resolve, pauseMs));
    await loadTable(triesLeft - 1);
  }
}

/** The bundler's own: fetches a part of the app without running it yet. */
declare function __prefetchImport(module: string): void;

/**
 * Fetches the table's code and pictures before the first game. The code runs when a table opens: the
 * lobby must not stall for it.
 */
export function prepareGamePlay() {
  __prefetchImport('./LoadedGamePlay');
  preloadPictures();
}

/** The table screen, as soon as its code has come. */
export const GamePlay = withError(function GamePlay() {
  // The host may have other pictures by now, as it fetches those of an event after the start.
  useState(AssetController.init);
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  const [failure, setFailure] = useState<Error>();
  useEffect(() => {
    if (!Table) loadTable().then(drawAgain, setFailure);
  }, []);
  // The lobby shows where the player still sits. After a failure its feed is asked instead.
  useEffect(() => () => void refreshJoinedGames(), []);
  if (failure) throw failure;
  if (Table) return <Table />;
  return (
    <View style={styles.loading}>
      <Ellipses />
    </View>
  );
});

const styles = StyleSheet.create({ loading: { flex: 1, backgroundColor: '#000' } });
