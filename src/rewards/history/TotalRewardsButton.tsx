import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { rewardImages } from '@/ui/images/rewardImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  title: 'YourRewards.Text.TotalRewardsExplainationHeader',
  body: 'YourRewards.Text.TotalRewardsExplaination',
  ruvaRozoBody: 'YourRewards.Text.TotalRewardsExplainationRuvaRozo',
} as const;

/** Explains what counts as a player's rewards. */
export function TotalRewardsButton() {
  const texts = useResourceController(textKeys);
  const isTestUser = useIsTestUser();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <TouchableView
        accessibilityLabel="How it works"
        accessibilityRole="button"
        hitSlop={SIZES.s_10}
        onPress={() => setIsOpen(true)}
      >
        <Image source={rewardImages.info} style={styles.icon} />
      </TouchableView>
      <BottomSheet isVisible={isOpen} handleClose={() => setIsOpen(false)}>
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {texts.title}
        </Text>
        <Text style={styles.body}>{isTestUser ? texts.ruvaRozoBody : texts.body}</Text>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  icon: { width: SIZES.s_28, height: SIZES.s_28 },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
  body: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
});
