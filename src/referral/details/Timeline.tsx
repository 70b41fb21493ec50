/*
 * Draws the steps of a referral one below the other, starting with the registration, and reveals
 * their pictures from top to bottom. A milestone's status chooses its look, which gives both its
 * picture and the colour of the line leading to it. Once layout has reported the height, a cover
 * in the modal's background colour slides down the track and out of the clipped area. Titles and
 * details lie beside the cover, so they can be read from the start.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { MILESTONE_STATUS } from '@/constants/serverCodes';
import { REFERRAL_MILESTONE_ANIMATION_DURATION } from '@/constants/timing';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';
import { useResourceController } from '@/locale';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { appImages } from '@/ui/images/appImages';
import { Picture } from '@/ui/images/Picture';
import { referralImages } from '@/ui/images/referralImages';
import { Text } from '@/ui/Text';
import { COLORS, MODAL_STYLES, SIZES } from '@/ui/theme';
import { fullDate } from '../card/texts';
import type { ReferralMilestone } from '../referralRecords';

const textKeys = { registered: 'Referral.MyInvites.Registered' } as const;

const alert = { color: COLORS.accent2, picture: appImages.referralAlert };
/**
 * The fallback for a status that has no entry in looks.
 */
const locked = { color: COLORS.accent4, picture: referralImages.referralLocked };

/** A look without a picture has the green tick. */
const looks: Partial<Record<number, { color: string; picture?: ImageSourcePropType }>> = {
  [MILESTONE_STATUS.pending]: {
    color: COLORS.success3,
    picture: referralImages.referralPending,
  },
  [MILESTONE_STATUS.completed]: { color: COLORS.success3 },
  [MILESTONE_STATUS.invalid]: alert,
  [MILESTONE_STATUS.missed]: alert,
};

/**
 * A missing status and a status of 0 both give undefined, which means no look at all. An unknown
 * status other than 0 still gets the locked look.
 */
const lookOf = (step?: ReferralMilestone) => {
  const status = step?.milestone?.status;
  return status ? (looks[status] ?? locked) : undefined;
};

interface TimelineProps {
  registeredAt?: string;
  action: readonly ReferralMilestone[];
}

/** The milestones, from signing up on. */
export function Timeline({ registeredAt, action }: TimelineProps) {
  const texts = useResourceController(textKeys);
  // Stays 0 until the first layout. The cover is positioned absolutely and moved by a transform,
  // so its slide doesn't change the height measured here.
  const [height, setHeight] = useState(0);
  // Each step draws the line below it in the colour of the step that follows. With two milestones,
  // the registration takes the colour of action[0], the first milestone that of action[1], and the
  // second finds nothing at action[2], so its line has no colour.
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.timeline}
    >
      <Step
        picture={<SvgIcons.BigGreenTick style={styles.icon} />}
        title={texts.registered}
        details={fullDate(registeredAt)}
        wayOn={lookOf(action[0])?.color}
      />
      {action.map((step, index) => (
        <Step
          // biome-ignore lint/suspicious/noArrayIndexKey: two milestones may have the same text
          key={`${index} ${step.text ?? step.milestone?.text}`}
          picture={pictureOf(step)}
          title={step.milestone?.text}
          details={step.milestone?.subText}
          wayOn={lookOf(action[index + 1])?.color}
        />
      ))}
      <Cover height={height} steps={action.length} />
    </View>
  );
}

function pictureOf(step: ReferralMilestone): ReactNode {
  const look = lookOf(step);
  // Without a picture Step leaves out the whole track, line included.
  if (!look) return null;
  const { picture } = look;
  if (!picture) return <SvgIcons.BigGreenTick style={styles.icon} />;
  return <Picture source={picture} width={SIZES.s_20} height={SIZES.s_20} />;
}

interface StepProps {
  picture: ReactNode;
  title?: string;
  details?: string;
  /** The colour of the line to the next step. */
  wayOn?: string;
}

const Step = ({ picture, title = '', details = '', wayOn }: StepProps) => (
  <View style={styles.row}>
    {picture ? (
      <View style={styles.track}>
        {picture}
        <View style={[styles.line, { backgroundColor: wayOn }]} />
      </View>
    ) : null}
    <View style={styles.texts}>
      <Text weight="bold" style={styles.title}>
        {title}
      </Text>
      <Text weight="regular" style={styles.details}>
        {details}
      </Text>
    </View>
  </View>
);

/** Slides down from the track, so that one milestone after the other comes to light. */
function Cover({ height, steps }: { height: number; steps: number }) {
  // Made once and kept across renders, so a new render doesn't send the cover back to the top.
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (height === 0) return;
    // The time grows with the number of steps: two take the constant once, four take it twice, and
    // none make it 0.
    const slide = Animated.timing(offset, {
      toValue: height,
      duration: (REFERRAL_MILESTONE_ANIMATION_DURATION * steps) / 2,
      easing: Easing.linear,
      useNativeDriver: NATIVE_DRIVER,
    });
    slide.start();
    // When the height or the number of steps changes, the running slide stops and the next one
    // sets out from where the cover stands. Unmounting stops it too.
    return () => slide.stop();
  }, [height, steps, offset]);
  return (
    <Animated.View
      pointerEvents="none"
      style={[styles.cover, { transform: [{ translateY: offset }] }]}
    />
  );
}

/**
 * The hidden overflow of timeline clips the cover once it has slid below the steps. Cover and
 * track need the same width, or part of the pictures would show before their turn.
 */
const styles = StyleSheet.create({
  timeline: { overflow: 'hidden' },
  row: { flexDirection: 'row', gap: SIZES.s_12 },
  icon: { width: SIZES.s_20, height: SIZES.s_20 },
  track: { width: SIZES.s_20, alignItems: 'center' },
  line: { flex: 1, width: SIZES.s_1 },
  texts: { flex: 1, paddingBottom: SIZES.s_12 },
  title: { color: COLORS.white, fontSize: SIZES.s_14 },
  details: { color: COLORS.white, fontSize: SIZES.s_12, opacity: 0.6 },
  cover: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: SIZES.s_20,
    backgroundColor: MODAL_STYLES.bg,
  },
});
