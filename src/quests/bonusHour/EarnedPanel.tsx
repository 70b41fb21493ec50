import { Image, StyleSheet, View } from 'react-native';
import { hitSlops } from '@/constants/layout';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { ButtonPrimary } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { BONUS_HOUR_CLAIM_CTA_DISABLED_GRADIENT, COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  bonus: 'LobbyScreen.BonusHourModal.Text.BonusEarned',
  ruvaRozo: 'LobbyScreen.BonusHourModal.Text.RuvaRozoEarned',
  claim: 'Global.Claim',
} as const;

interface EarnedPanelProps {
  amount: number;
  canClaim: boolean;
  isClaiming?: boolean;
  onClaim: () => void;
}

/** What the player has earned in the hour so far. */
export function EarnedPanel({ amount, canClaim, isClaiming, onClaim }: EarnedPanelProps) {
  const texts = useResourceController(textKeys);
  const isTestUser = useIsTestUser();
  const icon = isTestUser ? appImages.ruvaRozoIconNoShine : appImages.bonusIconNoShine;
  return (
    <View style={styles.panel}>
      <View style={styles.earned}>
        <Text style={styles.label}>{isTestUser ? texts.ruvaRozo : texts.bonus}</Text>
        <View style={styles.amount}>
          <Image source={icon} style={styles.icon} />
          <Text weight="bold" style={styles.rupees}>
            ₹{amount}
          </Text>
        </View>
      </View>
      <ButtonPrimary
        title={texts.claim}
        size="xlg"
        hitSlop={hitSlops.bonusHourClaimButton}
        disabled={!canClaim}
        disabledBgGradientColors={BONUS_HOUR_CLAIM_CTA_DISABLED_GRADIENT}
        isLoading={isClaiming}
        onPress={onClaim}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  earned: { gap: SIZES.s_4 },
  label: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  icon: { width: SIZES.s_24, height: SIZES.s_24 },
  rupees: { color: COLORS.white, fontSize: SIZES.s_24 },
});
