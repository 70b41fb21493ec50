import { StyleSheet, View } from 'react-native';
import { formatText, useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { ListItem } from '@/ui/ListItem';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { getFormattedTimesForBonusHour } from '../questHelpers';
import type { Quest } from '../questsRecords';

const common = {
  heading: 'VantorSDK.Modal.BonusHour.Text.HowItWorks',
  refresh: 'VantorSDK.Modal.BonusHour.Instructions.Point5',
} as const;
const bonusTexts = {
  ...common,
  earn: 'VantorSDK.Modal.BonusHour.Instructions.Point1',
  twoGames: 'VantorSDK.Modal.BonusHour.Instructions.Point2',
  times: 'VantorSDK.Modal.BonusHour.Instructions.Point3',
  validity: 'VantorSDK.Modal.BonusHour.Instructions.Point4',
} as const;
const ruvaRozoTexts = {
  ...common,
  earn: 'VantorSDK.Modal.BonusHour.Instructions.Point1RuvaRozo',
  twoGames: 'VantorSDK.Modal.BonusHour.Instructions.Point2RuvaRozo',
  times: 'VantorSDK.Modal.BonusHour.Instructions.Point3RuvaRozo',
  validity: 'VantorSDK.Modal.BonusHour.Instructions.Point4RuvaRozo',
} as const;

/** How the bonus hour works, in the words of the game table. */
export function TableRules({ quest }: { quest: Quest }) {
  const texts = useResourceController(useIsTestUser() ? ruvaRozoTexts : bonusTexts);
  const {
    activationTimeFormatted: start,
    expiryTimeFormatted: end,
    claimTimeFormatted: deadline,
  } = getFormattedTimesForBonusHour(quest);
  const points = [
    texts.earn,
    texts.twoGames,
    formatText(texts.times, start, end, end, deadline),
    texts.validity,
    texts.refresh,
  ];
  return (
    <View style={styles.rules}>
      <Text weight="bold" accessibilityRole="header" style={styles.heading}>
        {texts.heading}
      </Text>
      {points.map((point) => (
        <ListItem key={point} text={point} weight="regular" style={styles.text} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rules: { gap: SIZES.s_6 },
  heading: { color: COLORS.white, fontSize: SIZES.s_14 },
  text: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
});
