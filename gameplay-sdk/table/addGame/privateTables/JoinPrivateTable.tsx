import { useRef, useState } from 'react';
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
  const page = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={page}
      contentContainerStyle={styles.page}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={() => {
        if (isTyping) page.current?.scrollTo({ y: ABOVE_FIELD });
      }}
    >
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
      {/* Room to move the field clear of the keyboard, which covers more than half of a phone on its side. */}
      {isTyping && <View style={styles.keyboard} />}
    </ScrollView>
  );
}

const ABOVE_FIELD = SIZES.s_36;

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
