import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GAME_PLAY_DIMENSIONS } from '../../../foundation/constants/layout';
import { SIZES } from '../../../foundation/constants/style';
import type { PrivateTableInfo } from '../../../lobby/gameLists';
import { SHEET_MARGIN } from '../sheetSize';
import { GetPrivateTableDetails } from './GetPrivateTableDetails';
import { PrivateTableDetails } from './PrivateTableDetails';

/** A friend's table: first its code, then what is played there. */
export function JoinPrivateTable() {
  const [table, setTable] = useState<PrivateTableInfo>();
  const [isTyping, setIsTyping] = useState(false);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <View style={styles.card}>
        {table ? (
          <PrivateTableDetails
            tableDetails={table}
            onJoinAnotherTable={() => setTable(undefined)}
          />
        ) : (
          <GetPrivateTableDetails onFound={setTable} onTyping={setIsTyping} />
        )}
      </View>
      {/* Room to scroll the field clear of the keyboard. */}
      {isTyping && <View style={styles.keyboard} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: SHEET_MARGIN, paddingBottom: SIZES.s_12 },
  card: {
    gap: SIZES.s_10,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: 'rgba(255, 255, 255, 0.08)',
  },
  keyboard: { minHeight: 0.8 * GAME_PLAY_DIMENSIONS.width },
});
