import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { ErrorBoundary } from '../foundation/components/ErrorBoundary';
import { CONTROLS_HEIGHT, HAND_DECK_HEIGHT } from '../foundation/constants/layout';
import { Z_INDEX } from '../foundation/constants/style';
import { ParallelGameNudge } from './addGame/nudge/ParallelGameNudge';
import { TableDeckWrapper } from './centre/TableDeckWrapper';
import { InternetConnection } from './connection/InternetConnection';
import { Controls } from './controls/Controls';
import { CardFlights } from './decks/CardFlights';
import { FinishDeclareMessages } from './hand/FinishDeclareMessages';
import { HandDeck } from './hand/HandDeck';
import { Header } from './header/Header';
import { TableHistoryIcon } from './history/TableHistoryIcon';
import { GameTableBrandHandle } from './modals/brand/GameTableBrandHandle';
import { TableModals } from './modals/TableModals';
import { RoundStartInfo } from './modals/tournament/RoundStartInfo';
import { TournamentPrizeStructureCta } from './modals/tournament/TournamentPrizeStructureCta';
import { TurnCalls } from './operations/TurnCalls';
import { VibrateOnTurnManager } from './operations/VibrateOnTurnManager';
import { PlayerMe } from './players/PlayerMe';
import { ScoreWindow } from './results/ScoreWindow';

/** The table that the player looks at, with everything on it. */
export const TableScreen = () => (
  <GestureHandlerRootView style={styles.screen}>
    <Header />
    <View style={styles.table}>
      <TableDeckWrapper />
      <View style={styles.hand}>
        <HandDeck />
      </View>
    </View>
    <TournamentPrizeStructureCta />
    <ErrorBoundary fallback={() => null}>
      <GameTableBrandHandle />
    </ErrorBoundary>
    <TableHistoryIcon />
    <FinishDeclareMessages />
    <RoundStartInfo />
    <ScoreWindow />
    <View style={styles.controls}>
      <Controls />
    </View>
    <PlayerMe />
    <InternetConnection />
    <CardFlights />
    <TableModals />
    <ParallelGameNudge />
    <VibrateOnTurnManager />
    <TurnCalls />
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  table: { flex: 1 },
  hand: { flexBasis: HAND_DECK_HEIGHT },
  controls: { flexBasis: CONTROLS_HEIGHT, zIndex: Z_INDEX.sm },
});
