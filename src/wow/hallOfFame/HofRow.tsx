/*
 * Draws one line of a list: the rank, an underlined name that can be pressed, and the amount in
 * rupees. It compares the row with the signed-in user, and colours all three texts when they
 * match. A caller can put a title, an icon or a prefix in, so the same line can also stand for
 * something other than a player.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { UserInfo } from '@/core/identity/UserInfo';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { convertAmountToINRCurrency } from '@/utils/money';
import type { HofRankRow } from '../wowRecords';

const textKeys = { you: 'HOF.Text.You' } as const;

interface HofRowProps {
  row: HofRankRow;
  /** In place of the player's name. */
  title?: string;
  icon?: ImageSourcePropType;
  /** Before the amount. */
  prefix?: string;
  onPress: () => void;
}

/** A place in the hall of fame; the player's own is marked. */
export function HofRow({ row, title, icon, prefix = '', onPress }: HofRowProps) {
  // A given title wins even in the player's own row; without one that row says 'you' and the
  // others show the name. The colour does not depend on the title.
  const texts = useResourceController(textKeys);
  const { rank, name, amount, userId } = row;
  // Number turns an id of '5' into 5, so the strict comparison also holds should the id arrive as
  // text.
  const isOwn = Number(userId) === UserInfo.getInstance().getUserId();
  // False for other players, which React Native skips in a list of styles. It stands last in each
  // list, because the later colour replaces the white of text.
  const color = isOwn && styles.own;
  return (
    <View style={styles.row}>
      <Text weight="bold" style={[styles.text, styles.rank, color]}>
        {rank}
      </Text>
      <View style={styles.place}>
        <TouchableView
          accessibilityRole="button"
          hitSlop={SIZES.s_10}
          onPress={onPress}
          style={styles.name}
        >
          {icon ? <Image source={icon} style={styles.icon} /> : null}
          <Text numberOfLines={1} style={[styles.text, styles.link, color]}>
            {title ?? (isOwn ? texts.you : name)}
          </Text>
        </TouchableView>
      </View>
      <Text weight="bold" style={[styles.text, color]}>
        {`${prefix}₹${convertAmountToINRCurrency(amount)}`}
      </Text>
    </View>
  );
}

/**
 * The middle part takes the free width but lines its child up at the start, so the area to press
 * ends with the name and does not reach the amount. The limit of 100% and the shrinking link let a
 * long name be cut to one line instead of pushing the amount away.
 */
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
  place: { flex: 1, alignItems: 'flex-start' },
  name: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  icon: { width: SIZES.s_24, height: SIZES.s_24, resizeMode: 'contain' },
  text: { color: COLORS.white, fontSize: SIZES.s_14 },
  link: { flexShrink: 1, textDecorationLine: 'underline' },
  own: { color: COLORS.secondary1 },
});
