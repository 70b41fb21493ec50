/*
 * Draws one bottom sheet in two states, the offer and the news of what was won, and isClaimed
 * alone decides between them. Heading, text, picture and button change together, and the way to
 * put the gift off disappears after the claim. The parent owns the claim itself: the sheet reports
 * presses and shows isClaiming as a loading button.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import type { UserGift } from '@/rewards/rewardsRecords';
import { useIsTestUser } from '@/store/useIsTestUser';
import { ButtonPrimary } from '@/ui/Button';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

/**
 * Two of the texts have a second wording for test users; the rest are the same for everybody.
 */
const textKeys = {
  later: 'LobbyScreen.GiftModal.Text.Later',
  welcome: 'LobbyScreen.GiftModal.Text.WelcomeHeader',
  smallGift: 'LobbyScreen.GiftModal.Text.WelcomeSubHeader',
  offer: 'LobbyScreen.GiftModal.Text.ClaimWinningText',
  offerToTester: 'LobbyScreen.GiftModal.Text.ClaimWinningTextRuvaRozo',
  claim: 'LobbyScreen.GiftModal.Text.Claim',
  hurray: 'LobbyScreen.GiftModal.Text.WohooTxt',
  won: 'LobbyScreen.GiftModal.Text.WinningText',
  wonByTester: 'LobbyScreen.GiftModal.Text.WinningTextRuvaRozo',
  letsPlay: 'LobbyScreen.GiftModal.Text.LetsPlay',
  okay: 'LobbyScreen.GiftModal.Text.Okay',
} as const;

/**
 * Puts the amounts into a translated text: with 25 and 50, "##EC_AMOUNT## Cash & ##BONUS_AMOUNT##
 * Bonus" becomes "₹25 Cash & ₹50 Bonus". A missing amount reads ₹0. Since replace gets a string,
 * only the first occurrence of each mark is filled in.
 */
const fillIn = (text: string, { ecAmount, bonusAmount }: UserGift): string =>
  text
    .replace('##EC_AMOUNT##', `₹${ecAmount ?? 0}`)
    .replace('##BONUS_AMOUNT##', `₹${bonusAmount ?? 0}`);

interface GiftSheetProps {
  gift: UserGift;
  isVisible: boolean;
  isClaiming: boolean;
  /**
   * Also changes what the main button does: onClaim before, onClose after.
   */
  isClaimed: boolean;
  onClaim: () => void;
  onLater: () => void;
  onClose: () => void;
}

/** Offers a new player the gift and, once it is claimed, says what it was. */
export function GiftSheet({
  gift,
  isVisible,
  isClaiming,
  isClaimed,
  onClaim,
  onLater,
  onClose,
}: GiftSheetProps) {
  const texts = useResourceController(textKeys);
  const isTestUser = useIsTestUser();
  // Both texts carry the marks for the amounts, so each goes through fillIn before it is shown:
  // the offer before the claim, the other after it.
  const offer = isTestUser ? texts.offerToTester : texts.offer;
  const won = isTestUser ? texts.wonByTester : texts.won;
  // The main button gets a new key when the gift is claimed, so React mounts a fresh one instead
  // of turning the pressed Claim into Okay. Whatever the old button remembered about its presses
  // does not carry over.
  return (
    <BottomSheet
      isVisible={isVisible}
      handleClose={onClose}
      actions={() => (
        <View style={styles.button}>
          <ButtonPrimary
            key={isClaimed ? 'close' : 'claim'}
            title={isClaimed ? texts.okay : texts.claim}
            size="xxxlg"
            fullWidth
            isLoading={isClaiming}
            onPress={isClaimed ? onClose : onClaim}
          />
        </View>
      )}
    >
      {isClaimed ? null : (
        <TouchableView
          accessibilityRole="button"
          hitSlop={SIZES.s_12}
          onPress={onLater}
          style={styles.later}
        >
          <Text weight="semi-bold" style={styles.laterText}>
            {texts.later}
          </Text>
        </TouchableView>
      )}
      <View style={styles.content}>
        <Text weight="bold" accessibilityRole="header" style={styles.heading}>
          {isClaimed ? texts.hurray : texts.welcome}
        </Text>
        <Text style={styles.line}>{isClaimed ? fillIn(won, gift) : texts.smallGift}</Text>
        <Image
          source={{ uri: isClaimed ? gift.claimedCdnPath : gift.imageCdnPath }}
          resizeMode="contain"
          style={styles.picture}
        />
        <Text weight="bold" style={styles.offer}>
          {isClaimed ? texts.letsPlay : fillIn(offer, gift)}
        </Text>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  later: { alignSelf: 'flex-end' },
  laterText: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_13,
    textTransform: 'uppercase',
  },
  content: { alignItems: 'center', gap: SIZES.s_12, paddingBottom: SIZES.s_36 },
  heading: { color: COLORS.white, fontSize: SIZES.s_24, textAlign: 'center' },
  line: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14, textAlign: 'center' },
  picture: { width: SIZES.s_200, height: SIZES.s_200 },
  offer: { color: COLORS.secondary1, fontSize: SIZES.s_18, textAlign: 'center' },
  button: { width: '100%', flexDirection: 'row' },
});
