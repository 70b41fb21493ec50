/*
 * Puts together what lies on the table and settles what happens when a part fails. A part inside
 * Dispensable vanishes alone if it throws while rendering; an error in one of the others passes on
 * to whatever boundary stands further out. The order counts too: later siblings are drawn over
 * earlier ones where they overlap, so the action modal comes last. Tips are left out altogether
 * unless their feature is switched on.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorBoundary } from '../../foundation/components/ErrorBoundary';
import { ConfigController } from '../../foundation/config/ConfigController';
import { SDK_FEATURE } from '../../foundation/config/initParams';
import { GameplayActionModal } from '../decks/GameplayActionModal';
import { TableDeckCards } from '../decks/TableDeckCards';
import { PlayerProfileWrapper } from '../players/PlayerProfileWrapper';
import { AlertMessage } from './AlertMessage';
import { GameStartsBrandCreatives } from './GameStartsBrandCreatives';
import { GameStartsTimer } from './GameStartsTimer';
import { GameStartsTimerProgressBar } from './GameStartsTimerProgressBar';
import { TableDisplayMessage } from './TableDisplayMessage';
import { TableTopDisplayMessage } from './TableTopDisplayMessage';
import { Tips } from './Tips';

/** The game can be played without what stands in here. */
const Dispensable = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary fallback={() => null}>{children}</ErrorBoundary>
);

/** Everything that lies on the felt: seats, decks, timers and messages. */
export const TableDeckWrapper = () => (
  <View style={styles.felt}>
    <Dispensable>
      <TableTopDisplayMessage />
    </Dispensable>
    <Dispensable>
      <GameStartsTimerProgressBar />
    </Dispensable>
    <TableDisplayMessage />
    <GameStartsTimer />
    <Dispensable>
      <GameStartsBrandCreatives />
    </Dispensable>
    {ConfigController.isFeatureEnabled(SDK_FEATURE.Tips) && <Tips />}
    <AlertMessage />
    <TableDeckCards />
    <PlayerProfileWrapper />
    <GameplayActionModal />
  </View>
);

/**
 * Takes all the room it is given. Children that are placed absolutely, as the messages are, count
 * from its edges.
 */
const styles = StyleSheet.create({ felt: { flex: 1, alignItems: 'center' } });
