/*
 * Draws the round face of a bonus hour according to the status of its quest. Before the hour it
 * counts down to the start, during it to the end, and afterwards it shows what was earned with a
 * tag for the claim. The ring and the countdown both follow the times of the quest but are redrawn
 * separately. The ring works its share out from the server clock on each draw, so no progress has
 * to be stored.
 */
import { type ReactNode, useReducer } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { bonusHourBubbleConstants } from '@/constants/layout';
import { QUEST_STATUS } from '@/constants/quests';
import { BONUS_HOUR_CIRCULAR_PROGRESS_UPDATION_INTERVAL } from '@/constants/timing';
import { serverNow } from '@/foundation/serverClock';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { useIsTestUser } from '@/store/useIsTestUser';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { BONUS_HOUR_BUBBLE_CLAIM_TAG_GRADIENT, COLORS, readable, SIZES } from '@/ui/theme';
import { useInterval } from '@/utils/useInterval';
import type { Quest } from '../questsRecords';
import { ProgressRing } from './ProgressRing';
import { TurningFaces } from './TurningFaces';

const textKeys = {
  startsIn: 'Global.StartsIn',
  endsIn: 'Global.EndsIn',
  earned: 'LobbyScreen.Text.BonusHourBubble.Earned',
} as const;

/**
 * The shift is taken out of the tag properties because the rest is spread into a style, where it
 * does not belong.
 */
const {
  BUBBLE_IMAGE_INNER_CIRCLE_DIMENSIONS: DISC,
  BUBBLE_VISIBILITY_BEFORE_QUEST_DURATION: LEAD_TIME,
  CLAIM_TAG_PROPERTIES: { bottomShiftedFactor, ...CLAIM_TAG },
} = bonusHourBubbleConstants;

/** Where the player stands in the bonus hour, on a disc as large as a thumb. */
export const BonusHourFace = ({ quest }: { quest: Quest }) => (
  <PictureBackground source={appImages.bonusHourBubbleBg} style={styles.disc}>
    <Content quest={quest} />
  </PictureBackground>
);

function Content({ quest }: { quest: Quest }) {
  const texts = useResourceController(textKeys);
  const { status, claimText, progress } = quest;
  // Milliseconds since the epoch, the unit that the ring compares with the server clock.
  const start = Date.parse(quest.activationTime);
  const end = Date.parse(quest.expiryTime);
  switch (status) {
    // The ring covers the lead time alone. If that were 10 minutes, it would stand at three
    // quarters with 2.5 minutes to go.
    case QUEST_STATUS.UPCOMING:
      return (
        <>
          <Ring start={start - LEAD_TIME} end={start} />
          <TimeLeft caption={texts.startsIn} end={start} />
        </>
      );
    case QUEST_STATUS.INPROGRESS: {
      // Made once for two uses: the back of the turning faces when something has been earned, or
      // the whole content when the amount is zero or missing.
      const timeLeft = <TimeLeft caption={texts.endsIn} end={end} />;
      return (
        <>
          <Ring start={start} end={end} />
          {progress?.value ? (
            <TurningFaces front={<Earned amount={progress.value} />} back={timeLeft} />
          ) : (
            timeLeft
          )}
        </>
      );
    }
    // Takes the remaining statuses. Without an earned amount there is nothing to show, and the
    // disc is left with its picture.
    default:
      return progress?.value ? (
        <>
          <Earned amount={progress.value} />
          <Gradient colors={BONUS_HOUR_BUBBLE_CLAIM_TAG_GRADIENT} style={styles.claimTag}>
            <Text weight="bold" numberOfLines={1} style={styles.claim}>
              {claimText}
            </Text>
          </Gradient>
        </>
      ) : null;
  }
}

/** How much of a stretch of time has gone by. */
function Ring({ start, end }: { start: number; end: number }) {
  // The count itself is not used; raising it makes React draw again. A reducer serves here because
  // its dispatch stays the same between draws.
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  useInterval(drawAgain, BONUS_HOUR_CIRCULAR_PROGRESS_UPDATION_INTERVAL);
  // A quarter past the start of a one-hour stretch gives 15 / 60 = 0.25. Outside the stretch the
  // share falls below 0 or rises above 1.
  return (
    <View style={styles.ring}>
      <ProgressRing
        size={DISC.width}
        thickness={SIZES.s_2}
        share={(serverNow() - start) / (end - start)}
        color="#0F0231"
        trackColor="#6D0A29"
      />
    </View>
  );
}

/**
 * Shared by the countdown and the earned amount, so both faces keep the same layout when they
 * turn.
 */
const Figure = ({ caption, children }: { caption: string; children: ReactNode }) => (
  <View style={styles.figure}>
    <Text weight="semi-bold" numberOfLines={1} style={styles.caption}>
      {caption}
    </Text>
    {children}
  </View>
);

/**
 * Kept outside the component so that the countdown gets the same array on each draw.
 */
const minutesAndSeconds = ['minute', 'second'] as const;

const TimeLeft = ({ caption, end }: { caption: string; end: number }) => (
  <Figure caption={caption}>
    <CountdownDisplay end={end} units={minutesAndSeconds} weight="bold" style={styles.time} />
  </Figure>
);

function Earned({ amount }: { amount: number }) {
  const texts = useResourceController(textKeys);
  // Test users see a different icon; the amount is written the same way for both.
  const icon = useIsTestUser() ? appImages.ruvaRozoIconNoShine : appImages.bonusIconNoShine;
  return (
    <Figure caption={texts.earned}>
      <View style={styles.amount}>
        <Image source={icon} style={styles.icon} />
        <Text weight="bold-italic" style={styles.rupees}>
          ₹{amount}
        </Text>
      </View>
    </Figure>
  );
}

/**
 * The ring fills the disc without taking part in the layout, so the figure stays centred over it.
 * The claim tag hangs from the middle of the bubble picture, moved by the shift, and its text has
 * the line height of the tag, which centres it vertically.
 */
const styles = StyleSheet.create({
  disc: { ...DISC, alignItems: 'center', justifyContent: 'center' },
  ring: StyleSheet.absoluteFill,
  figure: { alignItems: 'center' },
  caption: { color: COLORS.white, fontSize: readable(SIZES.s_10), lineHeight: SIZES.s_12 },
  time: { color: COLORS.white, fontSize: SIZES.s_13, lineHeight: SIZES.s_15 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_2 },
  icon: { width: SIZES.s_12, height: SIZES.s_12 },
  rupees: { color: '#FFE84C', fontSize: SIZES.s_13, lineHeight: SIZES.s_15 },
  claimTag: {
    ...CLAIM_TAG,
    position: 'absolute',
    top: bonusHourBubbleConstants.BUBBLE_IMAGE_DIMENSIONS.height / 2 + bottomShiftedFactor,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_6,
  },
  claim: {
    color: '#0F0231',
    fontSize: readable(SIZES.s_10),
    lineHeight: CLAIM_TAG.height,
    textTransform: 'uppercase',
  },
});
