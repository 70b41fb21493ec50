/*
 * Draws one amount of rupees beside an icon and over a name, both chosen by the kind of reward and
 * by whether the player is a test user. The choice of icons is a hook of its own, so the panel of
 * a coming day can draw the same pictures without the sums.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { appImages, LobbyImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { SIZES } from '@/ui/theme';

const bonusTexts = { bonus: 'Global.Bonus', cash: 'Global.ExtraCash' } as const;
/**
 * Needs the same keys as bonusTexts, because the component reads either table through `kind`.
 */
const testTexts = { bonus: 'Global.RuvaRozo', cash: 'Global.RaraZara' } as const;

interface RewardSumProps {
  kind: 'bonus' | 'cash';
  rupees: number;
  color: string;
}

/**
 * Calls a hook itself, so it has to run unconditionally at the top of a component.
 */
export function useRewardIcons() {
  return useIsTestUser()
    ? { bonus: appImages.ruvaRozoIconNoShine, cash: LobbyImages.raraZara }
    : { bonus: appImages.bonusIconNoShine, cash: LobbyImages.coins };
}

/** A sum of one kind of reward, over its name. */
export function RewardSum({ kind, rupees, color }: RewardSumProps) {
  const texts = useResourceController(useIsTestUser() ? testTexts : bonusTexts);
  const icons = useRewardIcons();
  return (
    <View style={styles.reward}>
      <Image source={icons[kind]} style={styles.icon} />
      <View>
        <Text weight="bold" style={[styles.rupees, { color }]}>
          ₹{rupees}
        </Text>
        <Text style={[styles.name, { color }]}>{texts[kind]}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  reward: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  icon: { width: SIZES.s_24, height: SIZES.s_24 },
  rupees: { fontSize: SIZES.s_16 },
  name: { fontSize: SIZES.s_11 },
});
