import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Ellipses } from '@/foundation/ui/Ellipses';
import { AssetController } from '../foundation/assets';
import { withError } from '../foundation/components/ErrorBoundary';
import { Logger } from '../foundation/logger';
import { preloadPictures } from './preloadPictures';
import { refreshJoinedGames } from './refresh';

let Table: ComponentType | undefined;

const pauseMs = 1500;

/**
 * Fetches the table's code, then its pictures, which would hold it up on a slow line. A line that
 * breaks meanwhile comes back, so this tries again. Tells whether a table can be shown.
 */
export async function prepareGamePlay(triesLeft = 20): Promise<boolean> {
  try {
    Table ??= (await import('./LoadedGamePlay')).LoadedGamePlay;
    preloadPictures();
    return true;
  } catch (error) {
    if (triesLeft === 0) {
      Logger.write('The table could not be loaded', error);
      return false;
    }
    await new Promise((resolve) => setTimeout(resolve, pauseMs));
    return prepareGamePlay(triesLeft - 1);
  }
}

/** The table screen, as soon as its code has come. */
export const GamePlay = withError(function GamePlay() {
  // The host may have other pictures by now, as it fetches those of an event after the start.
  useState(AssetController.init);
  const [isReady, setIsReady] = useState<boolean>();
  useEffect(() => {
    if (!Table) void prepareGamePlay().then(setIsReady);
  }, []);
  // The lobby shows where the player still sits. After a failure its feed is asked instead.
  useEffect(() => () => void refreshJoinedGames(), []);
  if (isReady === false) throw new Error('The table could not be loaded');
  if (Table) return <Table />;
  return (
    <View style={styles.loading}>
      <Ellipses />
    </View>
  );
});

const styles = StyleSheet.create({ loading: { flex: 1, backgroundColor: '#000' } });
