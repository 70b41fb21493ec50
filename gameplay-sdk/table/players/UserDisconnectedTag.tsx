/*
 * Draws a one-line reconnecting message on a coloured strip below the seat, with its words from
 * the locale and its colours from the theme; whether it shows is up to whoever renders it.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../foundation/components/Text';
import { PLAYER_COMPONENT_SIZE as S } from '../../foundation/constants/layout';
import { readable, SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { THEME } from '../../foundation/theme';

/** Stands under the seat of a player whose line is down. */
export function UserDisconnectedTag() {
  const { backgroud: backgroundColor, text: color } = THEME.reconnectionMessage;
  return (
    <View style={[styles.tag, { backgroundColor }]}>
      <Text numberOfLines={1} style={[styles.text, { color }]}>
        {sdkLocale.get('Global.Text.Reconnecting')}
      </Text>
    </View>
  );
}

/**
 * The strip reaches 0.8 * S beyond the seat on both sides, since -0.8 + 2.6 = 1.8, so it is
 * centred under a seat S wide.
 */
const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 1.2 * S,
    left: -0.8 * S,
    width: 2.6 * S,
    alignItems: 'center',
    borderRadius: SIZES.s_8,
    paddingHorizontal: 0.15 * S,
    paddingVertical: 0.05 * S,
  },
  text: { fontSize: readable(0.25 * S), lineHeight: readable(0.32 * S) },
});
