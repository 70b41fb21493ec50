import { StyleSheet, View } from 'react-native';
import { ButtonSuccess } from '../../foundation/components/Button';
import { Text } from '../../foundation/components/Text';
import { SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../foundation/locale/symbols';
import { THEME } from '../../foundation/theme';
import { roundFee } from '../../foundation/utils/formats';
import { CurrencyMark } from '../components/CurrencyMark';
import { expressTitle } from '../header/gameTitle';
import { joinBesideTable } from './joinBesideTable';
import type { Stake } from './stakesOf';

export const StakeRow = ({ stake }: { stake: Stake }) => (
  <View style={[styles.row, { backgroundColor: THEME.modal.itemBackground }]}>
    <View style={styles.value}>
      <CurrencyMark isPracticeGame={stake.isPractice} height={SIZES.s_14} textStyle={styles.text} />
      <Text weight="bold" style={styles.text}>
        {roundFee(stake.value)}
      </Text>
    </View>
    <Text style={styles.details}>{detailsOf(stake)}</Text>
    <ButtonSuccess size="lg" title="Play" onPress={() => joinBesideTable(stake)} />
  </View>
);

/** Apart from their stake, games differ in players, length and pace. */
const detailsOf = ({ playerCount, deals, isRapid }: Stake): string =>
  [
    `${playerCount} ${sdkLocale.get('Global.Text.Players')}`,
    deals === 1 && expressTitle(),
    deals > 1 && `${deals} ${sdkLocale.get('Global.Text.Deals')}`,
    isRapid && sdkLocale.get('GameRoomLobbyScreen.Text.Rapid'),
  ]
    .filter(Boolean)
    .join(` ${UNICODE_SYMBOLS.bullet} `);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SIZES.s_16,
    paddingVertical: SIZES.s_6,
    borderRadius: SIZES.s_4,
  },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  text: { color: '#ffffff', fontSize: SIZES.s_14 },
  details: { flex: 1, color: '#ffffff', opacity: 0.7, fontSize: SIZES.s_12 },
});
