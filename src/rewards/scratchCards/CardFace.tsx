/*
 * Draws what a player uncovers on a scratch card: a prize, a message of failure or of no luck, or
 * a spinner while the result is still on its way. The parent passes in the whole state of the card
 * and nothing is kept here. The checks run in a fixed order, loading first, then failure, then the
 * reward type, and the first that fits decides what is shown.
 */
import { Image, StyleSheet, View } from 'react-native';
import { SURPRISE_REWARD_TYPE } from '@/constants/rewards';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { appImages, LobbyImages } from '@/ui/images/appImages';
import { rewardImages } from '@/ui/images/rewardImages';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  failure: 'ScratchCards.Text.ErrorMessage',
  betterLuck: 'ScratchCards.Text.BetterLuckMessage',
} as const;

const { BONUS, EXTRA_CASH, NO_REWARD, TICKET } = SURPRISE_REWARD_TYPE;

/**
 * Returns undefined for a type that has no pictures, which the caller takes as nothing to draw.
 * Test users get other icons for bonus and extra cash, but the same drawings and sign.
 */
function prizePictures(rewardType: number, isTestUser: boolean) {
  switch (rewardType) {
    case BONUS:
      return {
        picture: rewardImages.illustrationBonusBig,
        icon: isTestUser ? LobbyImages.ruvaRozo : LobbyImages.bonus,
        sign: '₹',
      };
    case EXTRA_CASH:
      return {
        picture: rewardImages.illustrationECBig,
        icon: isTestUser ? LobbyImages.raraZara : LobbyImages.coins,
        sign: '₹',
      };
    // A ticket has no currency sign, so its reward appears just as it was passed in.
    case TICKET:
      return {
        picture: rewardImages.illustrationTicketBig,
        icon: appImages.tournamentTicketIconWithShine,
        sign: '',
      };
    default:
      return undefined;
  }
}

interface CardFaceProps {
  rewardType: number;
  reward?: number | string;
  loading: boolean;
  isScratchComplete: boolean;
  hasFailed: boolean;
  isRewardReleased: boolean;
}

/** What lies under the cover of a scratch card. */
export function CardFace({
  rewardType,
  reward,
  loading,
  isScratchComplete,
  hasFailed,
  isRewardReleased,
}: CardFaceProps) {
  const texts = useResourceController(textKeys);
  // Both hooks run before the first early return, because React needs the same hooks in the same
  // order on every render.
  const prize = prizePictures(rewardType, useIsTestUser());
  // While the card is still being scratched, loading shows no spinner and the checks below go on
  // to the prize.
  if (loading && isScratchComplete) return <Spinner color="#CDA777" />;
  // A failure counts only once loading has ended, so an earlier one is not shown while a new
  // attempt runs. Until the scratching is complete nothing is drawn in its place, and the message
  // comes after that.
  if (hasFailed && !loading) {
    return isScratchComplete ? (
      <Message picture={rewardImages.illustrationErrorBig} text={texts.failure} />
    ) : null;
  }
  if (rewardType === NO_REWARD) {
    return <Message picture={rewardImages.illustrationNoRewardBig} text={texts.betterLuck} />;
  }
  // Reached with an unknown reward type; the type for no reward has been dealt with above.
  if (!prize) return null;
  // A bonus of 50 reads "₹50", and 0 still reads "₹0", since only a missing reward is left blank.
  // The veil comes last so that it dims both drawing and amount, from the end of scratching until
  // the reward is released.
  return (
    <>
      <Image source={prize.picture} style={styles.picture} />
      <View style={styles.prize}>
        <Image source={prize.icon} resizeMode="contain" style={styles.icon} />
        <Text weight="bold" style={styles.amount}>
          {`${prize.sign}${reward ?? ''}`}
        </Text>
      </View>
      {isScratchComplete && !isRewardReleased ? <View style={styles.veil} /> : null}
    </>
  );
}

/**
 * Used by CardFace above its definition, which works because components render only after the
 * module has been evaluated.
 */
const Message = ({ picture, text }: { picture: number | object; text: string }) => (
  <>
    <Image source={picture} style={styles.picture} />
    <Text weight="bold" style={styles.message}>
      {text}
    </Text>
  </>
);

const whole = { position: 'absolute', width: '100%', height: '100%' } as const;
/** Above the drawing, which is moved down for it; the lock covers the foot. */
const atHead = { position: 'absolute', top: SIZES.s_4, alignSelf: 'center' } as const;

const styles = StyleSheet.create({
  picture: { ...whole, top: SIZES.s_24 },
  prize: { ...atHead, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  icon: { width: SIZES.s_40, height: SIZES.s_40 },
  amount: { color: COLORS.support3, fontSize: SIZES.s_48, lineHeight: SIZES.s_56 },
  message: { ...atHead, color: COLORS.support3, fontSize: SIZES.s_18, textAlign: 'center' },
  veil: { ...whole, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
