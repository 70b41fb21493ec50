import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { UserInfo } from '@/core/identity/userInfo';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { convertAmountToINRCurrency } from '@/utils/money';
import type { HofRankRow } from '../wowRecords';

const textKeys = { you: 'HOF.Text.You' } as const;

interface HofRowProps {
  row: HofRankRow;
  /** In place of the player's name. */
  title?: ReactNode;
  /** Before the amount. */
  prefix?: string;
}

/** A place in the hall of fame; the player's own is marked. */
export function HofRow({ row: { rank, name, amount, userId }, title, prefix = '' }: HofRowProps) {
  const texts = useResourceController(textKeys);
  const isOwn = userId === Number(UserInfo.getInstance().getUserId());
  const color = isOwn && styles.own;
  return (
    <View style={styles.row}>
      <Text weight="bold" style={[styles.text, styles.rank, color]}>
        {rank}
      </Text>
      <View style={styles.name}>
        {title ?? (
          <Text numberOfLines={1} style={[styles.text, color]}>
            {isOwn ? texts.you : name}
          </Text>
        )}
      </View>
      <Text weight="bold" style={[styles.text, color]}>
        {`${prefix}₹${convertAmountToINRCurrency(amount)}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: SIZES.s_40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    borderTopWidth: SIZES.s_1,
    borderTopColor: COLORS.whiteAccentWithOpacity15,
  },
  rank: { width: SIZES.s_28, textAlign: 'center' },
  name: { flex: 1 },
  text: { color: COLORS.white, fontSize: SIZES.s_14 },
  own: { color: COLORS.secondary1 },
});
