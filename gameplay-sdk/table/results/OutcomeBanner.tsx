/*
 * Shows how it ended: a plain line for whoever has not won, or congratulations with the prize, a
 * sound and a celebration behind the words. The celebration is the host's confetti where
 * available, otherwise a still picture of laurels. Whether the confetti moves depends on the flag
 * that LottieAnimationController raises at settlement and that is lowered here on first use. Both
 * backgrounds are larger than the banner and lie behind it without taking room in the layout.
 */
import { useEffect, useMemo, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Animation } from '@/platform/animation';
import { GamePlayImages, GameRoomLobbyIcons } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { ConfigController } from '../../foundation/config/ConfigController';
import { GAME_SCREEN_DIMENSIONS } from '../../foundation/constants/layout';
import { SIZES } from '../../foundation/constants/style';
import { GUIElementsController } from '../../foundation/GUIElementsController';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { THEME } from '../../foundation/theme';
import { useCurrentTable } from '../../store/hooks';
import { playTableSound } from '../sounds/AudioHelper';
import { LOTTIE_ANIMATION_TYPES, LottieAnimationController } from './LottieAnimationController';
import type { Outcome } from './outcome';
import { wonText } from './outcomeTexts';

/** Kept free from the beginning, so that nothing jumps when the outcome comes in. */
export const OUTCOME_HEIGHT = SIZES.s_58;

interface OutcomeBannerProps {
  tableId: number;
  outcome: Outcome | undefined;
  /** What a player reads who has not won. */
  lostText: string;
}

export function OutcomeBanner({ tableId, outcome, lostText }: OutcomeBannerProps) {
  const { detailsTextColor: color } = THEME.scoreWindow;
  // An undefined outcome falls through to lostText as well: an eliminated player gets the banner
  // even when no outcome is known.
  if (outcome?.hasWon) return <WonBanner tableId={tableId} outcome={outcome} />;
  return (
    <Text weight="bold" style={[styles.heading, { color }]}>
      {lostText}
    </Text>
  );
}

function WonBanner({ tableId, outcome }: { tableId: number; outcome: Outcome }) {
  const { detailsTextColor: color } = THEME.scoreWindow;
  const common = useCurrentTable((table) => table.common);
  // Depends on the table alone, so a changed outcome does not start the sound again. What
  // playTableSound returns becomes the effect's cleanup.
  useEffect(() => playTableSound(tableId, 'playerWon'), [tableId]);
  return (
    <View style={styles.winner}>
      <Celebration tableId={tableId} />
      <Text weight="bold" style={[styles.congratulations, { color }]}>
        {GamePlayMessages.Congratulations}
      </Text>
      <View style={styles.prize}>
        <Text weight="bold" style={styles.amount}>
          {wonText(common, outcome)}
        </Text>
        {outcome.ticket !== '' && <Ticket text={outcome.ticket} />}
      </View>
    </View>
  );
}

export const Ticket = ({ text }: { text: string }) => (
  <View style={styles.ticket}>
    <Image source={GameRoomLobbyIcons.TournamentTicketIcon} style={styles.ticketIcon} />
    <Text style={styles.ticketText}>{text}</Text>
  </View>
);

/** The host's confetti, if it has any and the device is up to it. */
function findConfetti(): object | undefined {
  if (!GUIElementsController.canShowLottie() || !ConfigController.isLottieAnimationEnabled()) {
    return undefined;
  }
  return ConfigController.getLottieAnimations()?.[LOTTIE_ANIMATION_TYPES.scoreboardConfetti] as
    | object
    | undefined;
}

function Celebration({ tableId }: { tableId: number }) {
  // The function itself is passed, so React calls it once on mounting. The choice between confetti
  // and picture then holds until the banner is mounted again.
  const [confetti] = useState(findConfetti);
  // A win is celebrated once: when the window opens again, the last confetti lies there.
  const isNew = useMemo(() => {
    // Read and lowered in one go during the first render. The memo keeps the answer, so later
    // renders still see true although the flag is already down; a new mount reads false and shows
    // the last frame, progress 1, without playing. The flag is lowered even when there is no
    // confetti to show.
    const flags = LottieAnimationController.getInstance();
    const isArmed = flags.getControls(tableId, 'scoreboardConfetti');
    flags.setControls(tableId, 'scoreboardConfetti', false);
    return isArmed;
  }, [tableId]);
  return confetti ? (
    <Animation
      source={confetti}
      autoPlay={isNew}
      loop={false}
      progress={isNew ? 0 : 1}
      style={styles.confetti}
    />
  ) : (
    <Image source={GamePlayImages.WonBg} style={styles.background} />
  );
}

/**
 * Everything is scaled from the screen's height. At a height of 360 the laurels are 72 high and 72
 * × 260 / 60 = 312 wide; the confetti is then 312 × 1200 / 780 = 480 by 160.
 */
const { height } = GAME_SCREEN_DIMENSIONS;
/** The laurels are drawn around an open middle, in which the winner's words stand. */
const LAURELS = { width: 0.2 * height * (260 / 60), height: 0.2 * height };
/** They take the middle of the animation. */
const CONFETTI = { width: LAURELS.width * (1200 / 780), height: LAURELS.width * (400 / 780) };

/**
 * The offsets centre the larger pictures on the banner and may be negative: with the widths 312
 * and 480 the confetti begins at left -84. It takes no touches, since it reaches over its
 * neighbours.
 */
const styles = StyleSheet.create({
  heading: { fontSize: SIZES.s_18, lineHeight: SIZES.s_22 },
  winner: {
    width: LAURELS.width,
    height: OUTCOME_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  congratulations: { fontSize: SIZES.s_14, lineHeight: SIZES.s_18 },
  prize: { flexDirection: 'row', alignItems: 'center' },
  amount: { color: '#ffffff', fontSize: SIZES.s_16, lineHeight: SIZES.s_20 },
  ticket: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  ticketIcon: { height: SIZES.s_14, aspectRatio: 1 },
  ticketText: { color: '#ffffff', fontSize: SIZES.s_12 },
  confetti: {
    position: 'absolute',
    top: (OUTCOME_HEIGHT - CONFETTI.height) / 2,
    left: (LAURELS.width - CONFETTI.width) / 2,
    ...CONFETTI,
    pointerEvents: 'none',
  },
  background: { position: 'absolute', top: (OUTCOME_HEIGHT - LAURELS.height) / 2, ...LAURELS },
});
