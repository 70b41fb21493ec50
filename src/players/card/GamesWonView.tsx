/*
 * Draws a strip with a trophy and the number of games won, next to a small round mark that
 * explains the count. The number comes in as a prop and the words come from the locale. One
 * boolean state links the mark to its bubble: pressing the mark sets it, and the bubble's onClose
 * clears it.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { useResourceController } from '@/locale';
import { playerProfileImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TooltipBubble } from '@/ui/TooltipBubble';
import { TooltipNote } from '@/ui/TooltipNote';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, readable, SIZES } from '@/ui/theme';

/**
 * A count of 1 takes the first text, as in "1 Game Won", and a count above 1 the second, as in "4
 * Games Won". The period text serves twice, as the note in the bubble and as the spoken label of
 * the mark.
 */
const textKeys = {
  one: 'PlayerProfile.GamesWonView.GamesWon',
  many: 'PlayerProfile.GamesWonView.GamesWonPlural',
  mark: 'PlayerProfile.GamesWonView.GamesWonInfoIcon',
  period: 'PlayerProfile.GamesWonView.GamesWonInfo',
} as const;

const NOTE_MS = 2000;

/** How many games a player has won lately; nothing for whoever won none. */
export function GamesWonView({ gamesWon }: { gamesWon: number }) {
  const texts = useResourceController(textKeys);
  const [isNoteOpen, setIsNoteOpen] = useState(false);
  // Written as a negation so that NaN or undefined, for which the comparison is false, ends here
  // like 0 does. It has to stay below both hooks, since React needs the same hooks in the same
  // order on each render.
  if (!(gamesWon > 0)) return null;
  return (
    <PictureBackground source={playerProfileImages.gamesWonConfetti} style={styles.strip}>
      <Image source={playerProfileImages.trophy} style={styles.trophy} />
      <Text weight="bold" style={styles.text}>
        {`${gamesWon} ${gamesWon > 1 ? texts.many : texts.one}`}
      </Text>
      <TooltipBubble
        isVisible={isNoteOpen}
        placement="top"
        displayDuration={NOTE_MS}
        onClose={() => setIsNoteOpen(false)}
        content={(close) => <TooltipNote text={texts.period} onClose={close} />}
      >
        <TouchableView
          accessibilityLabel={texts.period}
          accessibilityRole="button"
          hitSlop={SIZES.s_14}
          onPress={() => setIsNoteOpen(true)}
          style={styles.mark}
        >
          <Text weight="bold" style={styles.markText}>
            {texts.mark}
          </Text>
        </TouchableView>
      </TooltipBubble>
    </PictureBackground>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_6,
    aspectRatio: 25 / 3,
    borderRadius: SIZES.s_6,
  },
  trophy: { width: SIZES.s_20, height: SIZES.s_20 },
  text: { color: COLORS.white, fontSize: SIZES.s_14 },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZES.s_14,
    height: SIZES.s_14,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity32,
  },
  markText: {
    color: COLORS.white,
    fontSize: readable(SIZES.s_10),
    lineHeight: readable(SIZES.s_12),
  },
});
