import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { CONTROLS_HEIGHT, HAND_DECK_HEIGHT, HEADER_HEIGHT } from '../foundation/constants/layout';
import { Z_INDEX } from '../foundation/constants/style';
import { Controls } from './actions/Controls';
import { InternetConnection } from './centre/InternetConnection';
import { TableDeckWrapper } from './centre/TableDeckWrapper';
import { CardFlights } from './decks/CardFlights';
import { FinishDeclareMessages } from './hand/FinishDeclareMessages';
import { HandDeck } from './hand/HandDeck';
import { PlayerMe } from './players/PlayerMe';

/** One table with everything on it. */
export const TableScreen = (_props: { tableId: number }) => (
  <GestureHandlerRootView style={styles.screen}>
    <View style={styles.header} />
    <View style={styles.table}>
      <TableDeckWrapper />
      <View style={styles.hand}>
        <HandDeck />
      </View>
    </View>
    <FinishDeclareMessages />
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
  header: { flexBasis: HEADER_HEIGHT },
  table: { flex: 1 },
  hand: { flexBasis: HAND_DECK_HEIGHT },
  controls: { flexBasis: CONTROLS_HEIGHT, zIndex: Z_INDEX.sm },
});
