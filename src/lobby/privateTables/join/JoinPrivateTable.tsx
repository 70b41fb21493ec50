import type { PrivateTableInfo } from '@gameplay-sdk';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { screenSize } from '@/platform/screen';
import { COLORS, LOBBY_TAB_END, SIZES } from '@/ui/theme';
import { ListUnderBanners } from '../../scrolling/ListUnderBanners';
import { GetPrivateTableDetails } from './GetPrivateTableDetails';
import { PrivateTableDetails } from './PrivateTableDetails';

/** A friend's table: first its code, then what is played there. */
export function JoinPrivateTable() {
  const [table, setTable] = useState<PrivateTableInfo>();
  const [isTyping, setIsTyping] = useState(false);
  const { width, height } = screenSize();
  return (
    <ListUnderBanners contentContainerStyle={styles.page}>
      <View style={styles.card}>
        {table ? (
          <PrivateTableDetails table={table} onJoinAnotherTable={() => setTable(undefined)} />
        ) : (
          <GetPrivateTableDetails onFound={setTable} onTyping={setIsTyping} />
        )}
      </View>
      {/* Room to scroll the field clear of the keyboard. */}
      {isTyping ? <View style={{ minHeight: Math.max(width, height) * 0.8 }} /> : null}
    </ListUnderBanners>
  );
}

const styles = StyleSheet.create({
  page: { padding: SIZES.s_16, paddingBottom: LOBBY_TAB_END },
  card: {
    gap: SIZES.s_12,
    padding: SIZES.s_16,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
});
