/*
 * Shows what the programme has earned in total, split into bonus and cash, with a button to share
 * it. sumUp provides the three figures from the list of days, and the title and the shared message
 * use the same total. Sharing builds the message, hands it to shareOffer and reports the event
 * afterwards.
 */
import { Image, StyleSheet, View } from 'react-native';
import { hitSlops } from '@/constants/layout';
import { DLC_CTA_LINK } from '@/constants/quests';
import { SHARE_DLC_IMAGE } from '@/constants/webAddresses';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { fillTokens, useResourceController } from '@/locale';
import { shareOffer } from '@/referral/shareOffer';
import { Divider } from '@/ui/Divider';
import { appImages } from '@/ui/images/appImages';
import { questImages } from '@/ui/images/questImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { useOneAtATime } from '@/utils/useOneAtATime';
import type { DlcDay } from '../dailyLoginCashRecords';
import { sumUp } from './programme';
import { RewardSum } from './RewardSum';

const textKeys = {
  youEarned: 'Global.Text.YouEarned',
  message: 'DLC.text.ShareCompletedDLCDetails',
} as const;

const { DlcShareWithFriends } = ANALYTIC_EVENTS.CleverTap;

interface DlcClaimedProps {
  days: readonly DlcDay[];
  /**
   * True at the game table, where the share button is left out.
   */
  isGametableQuest: boolean;
}

/** What the whole programme has brought, to be told to friends. */
export function DlcClaimed({ days, isGametableQuest }: DlcClaimedProps) {
  const texts = useResourceController(textKeys);
  const { bonus, cash, earned } = sumUp(days);
  // Wrapped in useOneAtATime because sharing takes a while and the button stays on screen
  // meanwhile.
  const share = useOneAtATime(async () => {
    const message = fillTokens(texts.message, { value: earned });
    // The event waits for this call, so a share that rejects is not reported.
    await shareOffer(message, SHARE_DLC_IMAGE, DLC_CTA_LINK.WHATSAPP);
    tellCleverTap(DlcShareWithFriends, {
      action: DlcShareWithFriends,
    });
  });
  // Each sum appears only if it is not 0, and the divider only between two sums: a bonus of 50
  // with no cash shows the bonus alone. The explicit null matters, because a bare 0 would be
  // rendered as text outside a Text element, which React Native does not allow.
  return (
    <PictureBackground source={appImages.confettiTournamentCard} style={styles.banner}>
      <View style={styles.header}>
        <Text weight="bold" style={styles.title}>{`${texts.youEarned} ₹${earned}`}</Text>
        {isGametableQuest ? null : (
          <TouchableView
            accessibilityLabel="Share"
            accessibilityRole="button"
            hitSlop={hitSlops.shareIcon}
            onPress={share}
          >
            <Image source={questImages.shareArrow} style={styles.share} />
          </TouchableView>
        )}
      </View>
      <View style={styles.rewards}>
        {bonus ? <RewardSum kind="bonus" rupees={bonus} color={COLORS.white} /> : null}
        {bonus && cash ? <Divider isVertical color={COLORS.whiteAccentWithOpacity32} /> : null}
        {cash ? <RewardSum kind="cash" rupees={cash} color={COLORS.white} /> : null}
      </View>
    </PictureBackground>
  );
}

/**
 * Hiding the overflow makes the rounded corners cut off whatever the banner holds.
 */
const styles = StyleSheet.create({
  banner: {
    gap: SIZES.s_8,
    overflow: 'hidden',
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SIZES.s_12 },
  title: { color: COLORS.white, fontSize: SIZES.s_18 },
  share: { width: SIZES.s_24, height: SIZES.s_24 },
  rewards: { flexDirection: 'row', justifyContent: 'center', gap: SIZES.s_12 },
});
