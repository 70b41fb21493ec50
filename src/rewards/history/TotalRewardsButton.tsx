/*
 * Puts a title and one paragraph about total rewards inside InfoSheetButton. Test users read a
 * different paragraph under the same title; nothing else depends on who is looking.
 */
import { StyleSheet } from 'react-native';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { InfoSheetButton, InfoTitle } from './InfoSheetButton';

const textKeys = {
  title: 'YourRewards.Text.TotalRewardsExplainationHeader',
  body: 'YourRewards.Text.TotalRewardsExplaination',
  ruvaRozoBody: 'YourRewards.Text.TotalRewardsExplainationRuvaRozo',
} as const;

/** Explains what counts as a player's rewards. */
export function TotalRewardsButton() {
  const texts = useResourceController(textKeys);
  // Affects the body text alone, so a change to the title reaches both groups of players.
  const isTestUser = useIsTestUser();
  return (
    <InfoSheetButton>
      <InfoTitle text={texts.title} />
      <Text style={styles.body}>{isTestUser ? texts.ruvaRozoBody : texts.body}</Text>
    </InfoSheetButton>
  );
}

const styles = StyleSheet.create({
  body: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
});
