import { Image, StyleSheet, View } from 'react-native';
import { GamePlayImages, GameRoomLobbyIcons } from '../../../foundation/assets';
import { Text } from '../../../foundation/components/Text';
import { readable, SIZES } from '../../../foundation/constants/style';
import { getSDKCallbacks } from '../../../foundation/hostCallbacks';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../../foundation/locale/symbols';
import { roundFee } from '../../../foundation/utils/formats';
import { useCurrentTable, useCurrentTableId, useCurrentUiTable } from '../../../store/hooks';
import { setScoreWindowInfoContent } from '../../../store/uiGamePlayActions';
import { hitSlops } from '../../components/hitSlops';
import { IconButton } from '../../components/IconButton';
import { ResultBox } from './ResultBox';

const rupees = (amount: number) => UNICODE_SYMBOLS.rupee + roundFee(amount);

/** The bonus that the game has released, and the tax on what it brought. */
export function BonusTDSInfo() {
  const bonus = useCurrentTable((table) => table.settlement.bonusAmount);
  const tax = useCurrentTable((table) => table.settlement.tds);
  if (bonus <= 0 && tax <= 0) return null;
  return (
    <ResultBox>
      {bonus > 0 && <Bonus amount={bonus} isBrief={tax > 0} />}
      {bonus > 0 && tax > 0 && <View style={styles.separator} />}
      {tax > 0 && <Tax amount={tax} />}
    </ResultBox>
  );
}

/** Some players know the bonus by another name. */
const wordings = {
  bonus: {
    icon: 'Bonus',
    heading: 'Gameplay.Text.bonusReleasedHeader',
    before: 'Gameplay.Text.enjoySomeBonus',
    after: 'Gameplay.Text.addedToCashBalance',
  },
  ruvaRozo: {
    icon: 'RuvaRozo',
    heading: 'Gameplay.Text.ruvaRozoUsedHeader',
    before: 'Gameplay.Text.enjoySomeRuvaRozo',
    after: '',
  },
} as const;

function Bonus({ amount, isBrief }: { amount: number; isBrief: boolean }) {
  const isTestUser = getSDKCallbacks()?.getIsTestUserFlag?.();
  const { icon, heading, before, after } = wordings[isTestUser ? 'ruvaRozo' : 'bonus'];
  return (
    <>
      <Image source={GameRoomLobbyIcons[icon]} resizeMode="contain" style={styles.icon} />
      {isBrief ? (
        <Figure heading={sdkLocale.get(heading)} amount={amount} />
      ) : (
        <Text numberOfLines={2} style={[styles.text, styles.sentence]}>
          {sdkLocale.get(before)}
          <Text style={styles.amount}>{rupees(amount)}</Text>
          {sdkLocale.get(after)}
        </Text>
      )}
    </>
  );
}

function Tax({ amount }: { amount: number }) {
  const tableId = useCurrentTableId();
  const isExplained = useCurrentUiTable((ui) => ui.scoreWindowInfoContent.showInfo);
  const toggleTdsInfo = () =>
    setScoreWindowInfoContent(
      tableId,
      !isExplained,
      sdkLocale.get('Gameplay.Text.tdsInfoExplanation'),
    );
  return (
    <>
      <Figure heading="TDS" amount={amount} />
      <IconButton
        label="TDS"
        icon={GamePlayImages.InformationTransparent}
        iconStyle={styles.info}
        hitSlop={hitSlops.closeScoreWindowInfo}
        onPress={toggleTdsInfo}
      />
    </>
  );
}

const Figure = ({ heading, amount }: { heading: string; amount: number }) => (
  <View>
    <Text style={styles.text}>{heading}</Text>
    <Text weight="bold" style={styles.amount}>
      {rupees(amount)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  icon: { width: SIZES.s_20, height: SIZES.s_20 },
  text: { color: '#ffffffB3', fontSize: readable(SIZES.s_10), lineHeight: SIZES.s_13 },
  sentence: { flexShrink: 1 },
  amount: { color: '#ffffff', fontSize: SIZES.s_12 },
  separator: { width: 1, alignSelf: 'stretch', backgroundColor: '#ffffff4D' },
  info: { width: SIZES.s_14, height: SIZES.s_14 },
});
