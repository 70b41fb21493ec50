import { StyleSheet } from 'react-native';
import { readRemoteJson } from '@/core/remoteConfig';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const places = {
  inprogress: { text: 'DLC.Text.UsersClaimedIt' },
  pre_addcash: { text: 'DLC.Text.PlayersUnlocked' },
} as const;

/**
 * How many others did the same since yesterday. The server names a lower and an upper limit, which is
 * not reached; unless they leave just one number, nobody has counted and nothing is said. One alone
 * is most likely the player.
 */
export function SocialProof({ place }: { place: keyof typeof places }) {
  const { text } = useResourceController(places[place]);
  const limits = readRemoteJson('dlc_social_proofing_limits');
  const count = limits[`${place}_lower_limit`];
  if (!(count > 1) || limits[`${place}_upper_limit`] !== count + 1) return null;
  return <Text style={styles.text}>{`${count} ${text}`}</Text>;
}

const styles = StyleSheet.create({
  text: { color: COLORS.support14, fontSize: SIZES.s_11, textAlign: 'center' },
});
