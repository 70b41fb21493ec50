/*
 * Chooses between two pairs of texts, one for the player who is signed in and one for anybody
 * else. For others the header is filled with the name held in the store, so it changes by itself
 * once that name arrives.
 */
import { StyleSheet } from 'react-native';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { UserInfo } from '@/core/identity/UserInfo';
import { formatText, useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  myHeader: 'PlayerProfile.ProfileCard.MyProfile.Header',
  mySubHeader: 'PlayerProfile.ProfileCard.MyProfile.SubHeader',
  header: 'PlayerProfile.ProfileCard.OthersProfile.Header',
  subHeader: 'PlayerProfile.ProfileCard.OthersProfile.SubHeader',
  player: 'PlayerProfile.ProfileCard.Player',
} as const;

/** In place of a player's figures while there are none. */
export function PlayerProfileNoData({ userId }: { userId: number }) {
  const texts = useResourceController(textKeys);
  // A player whose profile is not stored yet gives undefined here, and the header then falls back
  // to the general word for a player.
  const name = useAppSelector(
    (state) => state.playerProfileReducer.playerProfileData[userId]?.userName,
  );
  // The conversion lets an id that arrives as a string at run time still match, since '1' === 1 is
  // false.
  const isMe = Number(userId) === UserInfo.getInstance().getUserId();
  return (
    <>
      <Text style={[styles.text, styles.header]}>
        {isMe ? texts.myHeader : formatText(texts.header, name || texts.player)}
      </Text>
      <Text style={styles.text}>
        {isMe ? texts.mySubHeader : texts.subHeader + UNICODE_SYMBOLS.victory}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  text: { color: COLORS.white, fontSize: SIZES.s_13, textAlign: 'center' },
  header: { color: '#DAB586' },
});
