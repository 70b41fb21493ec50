import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { CONTROLS_HEIGHT, HAND_DECK_HEIGHT } from '../foundation/constants/layout';
import { Z_INDEX } from '../foundation/constants/style';
import { Controls } from './actions/Controls';
import { InternetConnection } from './centre/InternetConnection';
import { TableDeckWrapper } from './centre/TableDeckWrapper';
import { CardFlights } from './decks/CardFlights';
import { FinishDeclareMessages } from './hand/FinishDeclareMessages';
import { HandDeck } from './hand/HandDeck';
import { Header } from './header/Header';
import { PlayerMe } from './players/PlayerMe';
import { ScoreWindow } from './results/ScoreWindow';

/** One table with everything on it. */
export const TableScreen = (_props: { tableId: number }) => (
  <GestureHandlerRootView style={styles.screen}>
    <Header />
    <View style={styles.table}>
      <TableDeckWrapper />
      <View style={styles.hand}>
        <HandDeck />
      </View>
    </View>
    <FinishDeclareMessages />
    <ScoreWindow />
    <View style={styles.controls}>
      <Controls />
    </View>
    <PlayerMe />
    <InternetConnection />
    <CardFlights />
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  table: { flex: 1 },
  hand: { flexBasis: HAND_DECK_HEIGHT },
  controls: { flexBasis: CONTROLS_HEIGHT, zIndex: Z_INDEX.sm },
});
