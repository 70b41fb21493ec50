/*
 * Explains a bonus hour in a heading and four numbered points. The wording depends on whether the
 * player is a test user, and the times of the quest are then filled into the two middle points.
 * The first and last points are shown as they stand.
 */
import { StyleSheet, View } from 'react-native';
import { formatText, useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { ListItem } from '@/ui/ListItem';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { getFormattedTimesForBonusHour } from '../questHelpers';
import type { Quest } from '../questsRecords';

const bonusTexts = {
  heading: 'LobbyScreen.BonusHourModal.Instructions.Heading',
  earn: 'LobbyScreen.BonusHourModal.Instructions.Point1',
  play: 'LobbyScreen.BonusHourModal.Instructions.Point2',
  claim: 'LobbyScreen.BonusHourModal.Instructions.Point3',
  refresh: 'LobbyScreen.BonusHourModal.Instructions.Point4',
} as const;
/**
 * Must have the same names as the set above, since the component reads either one through them.
 * The refresh point is the same text in both.
 */
const ruvaRozoTexts = {
  heading: 'LobbyScreen.BonusHourModal.Instructions.HeadingRuvaRozo',
  earn: 'LobbyScreen.BonusHourModal.Instructions.Point1RuvaRozo',
  play: 'LobbyScreen.BonusHourModal.Instructions.Point2RuvaRozo',
  claim: 'LobbyScreen.BonusHourModal.Instructions.Point3RuvaRozo',
  refresh: 'LobbyScreen.BonusHourModal.Instructions.Point4',
} as const;

export function BonusHourInstructions({ quest }: { quest: Quest }) {
  const texts = useResourceController(useIsTestUser() ? ruvaRozoTexts : bonusTexts);
  const { activationTimeFormatted, expiryTimeFormatted, claimTimeFormatted } =
    getFormattedTimesForBonusHour(quest);
  // The order of the times matters. For an hour from 6 to 7 that can be claimed until 8, the
  // second point gets 6 and 7 and the third gets 7 and 8.
  const points = [
    texts.earn,
    formatText(texts.play, activationTimeFormatted, expiryTimeFormatted),
    formatText(texts.claim, expiryTimeFormatted, claimTimeFormatted),
    texts.refresh,
  ];
  // The text of a point is also its key, so no two points may read alike. The numbering starts
  // from 1.
  return (
    <View style={styles.instructions}>
      <Text weight="bold" style={styles.heading}>
        {texts.heading}
      </Text>
      {points.map((point, index) => (
        <ListItem
          key={point}
          mark={`${index + 1}.`}
          text={point}
          weight="regular"
          style={styles.point}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  instructions: { gap: SIZES.s_8 },
  heading: { color: COLORS.white, fontSize: SIZES.s_16 },
  point: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_13,
    lineHeight: SIZES.s_20,
  },
});
