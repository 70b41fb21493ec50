import { Image, StyleSheet, View } from 'react-native';
import { LOBBY_TEXT_CONSTANTS } from '@/constants/lobby';
import { ButtonPrimary, ButtonSuccess } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { LobbyIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { roundFee } from '@/utils/money';
import type { Stake } from './stakes';

interface StakeRowProps {
  stake: Stake;
  /** What the amount is: the value of a point, or the entry fee. */
  caption: string;
  /** Marks of the stake, such as a short deal. */
  mark?: string;
  isPractice: boolean;
  /** Whether the player can pay for a seat. */
  isAffordable: boolean;
  /** Who cannot pay for it sees "Play" as well, and hears what is missing when they press it. */
  isPlayAlwaysOffered: boolean;
  onPlay: () => void;
  /** Pressed by somebody who cannot pay. */
  onShortfall: () => void;
}

export function StakeRow({
  stake,
  caption,
  mark,
  isPractice,
  isAffordable,
  isPlayAlwaysOffered,
  onPlay,
  onShortfall,
}: StakeRowProps) {
  const { PlayButtonText, AddCashButtonText } = LOBBY_TEXT_CONSTANTS;
  return (
    <View style={styles.row}>
      <View style={styles.stake}>
        <View style={styles.amount}>
          {isPractice ? <Image source={appImages.chips} style={styles.chips} /> : null}
          <Text weight="bold" numberOfLines={1} style={styles.value}>
            {isPractice ? '' : '₹'}
            {roundFee(stake.value)}
          </Text>
        </View>
        <Text style={styles.caption}>{caption}</Text>
      </View>
      <View style={styles.middle}>
        <View style={styles.online}>
          <Image source={LobbyIcons.OnlineUser} style={styles.person} />
          <Text style={styles.count}>{stake.online}</Text>
        </View>
        {mark ? <Text style={styles.mark}>{mark}</Text> : null}
      </View>
      <View style={styles.action}>
        {isAffordable ? (
          <ButtonSuccess title={PlayButtonText} size="xxlg" fullWidth onPress={onPlay} />
        ) : (
          <ButtonPrimary
            title={isPlayAlwaysOffered ? PlayButtonText : AddCashButtonText}
            size="xxlg"
            fullWidth
            removeHorizontalPadding
            onPress={onShortfall}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: SIZES.s_64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  stake: { flex: 4 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  chips: { width: SIZES.s_18, height: SIZES.s_18 },
  value: { color: COLORS.white, fontSize: SIZES.s_20 },
  caption: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
  middle: { flex: 3, alignItems: 'flex-start', gap: SIZES.s_4 },
  online: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  person: { width: SIZES.s_14, height: SIZES.s_14 },
  count: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14 },
  mark: { color: COLORS.warning4, fontSize: SIZES.s_11 },
  action: { width: SIZES.s_92, flexDirection: 'row' },
});
