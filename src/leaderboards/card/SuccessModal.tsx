/*
 * Shows a claimed prize in a sheet, with the player's total earnings from the same parent
 * leaderboard and a way to play on. The caller owns the visibility and passes the prize, while the
 * total is read from the store, where the refetched boards arrive. Closing the sheet just calls
 * back; "Play More" also closes the details and, away from a table, opens the games tab.
 */
import { Image, StyleSheet, View } from 'react-native';
import { dateFormats } from '@/constants/dates';
import { KYC_MIN_AMOUNT_GAMEPLAY_LEADERBOARD } from '@/constants/limits';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { serverNow } from '@/foundation/serverClock';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { openGamesTab } from '@/lobby/lobbyWays';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { getIsInGameplay } from '@/store/selectors';
import { ButtonPrimary } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { questImages } from '@/ui/images/questImages';
import { BareSheet } from '@/ui/modals/BareSheet';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { modifyToFormat } from '@/utils/time';
import type { Leaderboard } from '../leaderboardsRecords';
import { getTotalLbEarnings } from '../rules/prizes';

const textKeys = {
  earned: 'GameplayLB.Text.CongratsYouEarned',
  tax: 'GameplayLB.Text.TaxDeduction',
  total: 'GameplayLB.Text.TotalLeaderboardEarnings',
  playMore: 'GameplayLB.Button.Text.PlayMore',
} as const;

interface SuccessModalProps {
  /**
   * Set by useBoardSteps once a claim counts as paid, and reset through closeModal.
   */
  isVisible: boolean;
  /**
   * Runs for each way out: the sheet's own closing, the close button and "Play More".
   */
  closeModal: () => void;
  /**
   * Called by "Play More" alone, so whoever merely closes the sheet returns to the details if they
   * were open.
   */
  closeCardDetails: () => void;
  /** In rupees. */
  rewardAmount: number;
  /**
   * Just the id of its parent is used, to select the boards whose earnings are added up.
   */
  leaderboard: Leaderboard;
}

/** Congratulates on a prize that has been claimed. */
export function SuccessModal({
  isVisible,
  closeModal,
  closeCardDetails,
  rewardAmount,
  leaderboard,
}: SuccessModalProps) {
  const texts = useResourceController(textKeys);
  // Selecting the sum and not the list means that a refreshed list renders the sheet again only if
  // the total has changed.
  const total = useAppSelector(({ gamePlayLeaderboardReducer }) =>
    getTotalLbEarnings(
      gamePlayLeaderboardReducer.gamePlayLeaderboards,
      leaderboard.parentLeaderboard.id,
    ),
  );
  // Both sheets are closed before the tab opens, so neither is left lying over the lobby.
  // getIsInGameplay is asked at the press, which gives the state of that moment without
  // subscribing the sheet to it.
  const playMore = () => {
    closeModal();
    closeCardDetails();
    // Who sits at a table plays on there.
    if (!getIsInGameplay()) openGamesTab(GAMES_TAB_INDEXES.games);
  };
  // The date is the server's current day, not a stored time of the claim. The tax line needs a
  // prize strictly above the limit: 500 rupees go without it, while 10,000.5 rupees, which the
  // tests treat as above the limit, bring it. A total of 0 drops its line but leaves the button in
  // the dashed box.
  return (
    <BareSheet isVisible={isVisible} handleClose={closeModal}>
      <PictureBackground source={appImages.modalBackground} style={styles.page}>
        <View style={styles.header}>
          <Text style={styles.date}>{modifyToFormat(serverNow(), dateFormats.MMMDDYYYY)}</Text>
          <View style={styles.close}>
            <CloseButton onPress={closeModal} />
          </View>
        </View>
        <Image source={questImages.winningPrizeWithoutBg} style={styles.prize} />
        <Text accessibilityRole="header" style={styles.text}>
          {texts.earned}
        </Text>
        <Text weight="bold" style={styles.amount}>{`₹${rewardAmount}`}</Text>
        {rewardAmount > KYC_MIN_AMOUNT_GAMEPLAY_LEADERBOARD ? (
          <Text style={styles.tax}>{texts.tax}</Text>
        ) : null}
        <View style={styles.box}>
          {total > 0 ? (
            <Text style={styles.text}>
              {`${texts.total} `}
              <Text weight="bold" style={styles.total}>{`₹${total}`}</Text>
            </Text>
          ) : null}
          <ButtonPrimary
            title={texts.playMore}
            size="xxxlg"
            textStyle={styles.button}
            onPress={playMore}
          />
        </View>
      </PictureBackground>
    </BareSheet>
  );
}

/**
 * The close button is positioned absolutely, so it takes no width and the date stays in the middle
 * of the whole header.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: SIZES.s_8, padding: SIZES.s_16 },
  header: { alignSelf: 'stretch', justifyContent: 'center' },
  date: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12, textAlign: 'center' },
  close: { position: 'absolute', right: 0 },
  prize: { width: SIZES.s_150, height: SIZES.s_150, resizeMode: 'contain' },
  text: { color: COLORS.white, fontSize: SIZES.s_14, textAlign: 'center' },
  amount: { color: COLORS.secondary1, fontSize: SIZES.s_32 },
  tax: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12, textAlign: 'center' },
  box: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: SIZES.s_12,
    marginTop: SIZES.s_8,
    padding: SIZES.s_16,
    borderWidth: SIZES.s_1,
    borderStyle: 'dashed',
    borderColor: COLORS.whiteAccentWithOpacity32,
    borderRadius: SIZES.s_12,
  },
  total: { color: COLORS.secondary1 },
  button: { textTransform: 'none' },
});
