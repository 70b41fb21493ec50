/*
 * Draws a sheet that presents a won reward as a picture and a line of text, with a close button
 * and an OK button that both call the same `handleClose`. The sheet keeps no state of its own: the
 * parent holds the reward and the visibility and passes both in. Picture and line are derived from
 * the same reward on every render, and both take into account whether the user is a test user, so
 * the two stay in step.
 */
import { Image, StyleSheet, View } from 'react-native';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { ButtonPrimary } from '@/ui/Button';
import { appImages, LobbyImages } from '@/ui/images/appImages';
import { questImages } from '@/ui/images/questImages';
import { BareSheet } from '@/ui/modals/BareSheet';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { rewardKindOf, rewardLine } from './questReward';
import type { QuestReward } from './questsRecords';

const textKeys = {
  congrats: 'Quest.Text.Congrats',
  ok: 'Quest.Text.Ok',
} as const;

/**
 * Returns undefined for a kind without a picture, and the modal then leaves the image out, so a
 * reward outside the three cases still gets its line of text. A test user sees other pictures for
 * bonus and cash, while the ticket looks the same to everyone.
 */
function pictureOf(reward: QuestReward, isTestUser: boolean) {
  switch (rewardKindOf(reward)) {
    case 'bonus':
      return isTestUser ? LobbyImages.ruvaRozo : LobbyImages.bonus;
    case 'cash':
      return isTestUser ? LobbyImages.raraZara : LobbyImages.coins;
    case 'ticket':
      return appImages.tournamentTicketIconWithShine;
    default:
      return undefined;
  }
}

interface ClaimQuestModalProps {
  reward: QuestReward;
  /**
   * The parent has to turn this to false in `handleClose`, since the modal does not hide itself.
   */
  isVisible: boolean;
  handleClose: () => void;
}

/** Congratulates on the reward of a quest. */
export function ClaimQuestModal({ reward, isVisible, handleClose }: ClaimQuestModalProps) {
  const texts = useResourceController(textKeys);
  const isTestUser = useIsTestUser();
  const image = pictureOf(reward, isTestUser);
  return (
    <BareSheet isVisible={isVisible} handleClose={handleClose}>
      <PictureBackground source={appImages.modalBackground} style={styles.page}>
        <View style={styles.close}>
          <CloseButton onPress={handleClose} />
        </View>
        {image ? <Image source={image} style={styles.reward} /> : null}
        <Text weight="bold-italic" accessibilityRole="header" style={styles.congrats}>
          {texts.congrats}
        </Text>
        <Text weight="bold-italic" style={styles.line}>
          {rewardLine(reward, isTestUser)}
        </Text>
        <Image source={questImages.winningPrize} style={styles.prize} />
        <View style={styles.button}>
          <ButtonPrimary title={texts.ok} size="xxxlg" fullWidth onPress={handleClose} />
        </View>
      </PictureBackground>
    </BareSheet>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', padding: SIZES.s_16 },
  close: { alignSelf: 'flex-end' },
  reward: { width: SIZES.s_60, height: SIZES.s_60, resizeMode: 'contain' },
  congrats: { marginTop: SIZES.s_8, color: COLORS.secondary1, fontSize: SIZES.s_28 },
  line: { color: COLORS.white, fontSize: SIZES.s_20, textAlign: 'center' },
  prize: { width: SIZES.s_180, height: SIZES.s_180, resizeMode: 'contain' },
  button: { alignSelf: 'stretch', flexDirection: 'row', marginTop: SIZES.s_8 },
});
