/*
 * Draws one cell of the score grid: the score, and for a player who rejoined an icon that opens a
 * short note. The note closes by itself after a fixed time, whether it was open from the start or
 * opened by a press. Each cell keeps its own open state, so several notes can be open at once.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScoreBoardRecord } from '../../engine/connection/messages';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { COLORS, readable, SIZES } from '../../foundation/constants/style';
import { HS_REJOIN_INFO_TOOLTIP_TIME } from '../../foundation/constants/tableTimes';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { UserInfo } from '../../foundation/UserInfo';
import { getFormattedMessage } from '../../foundation/utils/formats';
import { IconButton } from '../components/IconButton';

interface ScoreItemProps {
  score: ScoreBoardRecord['totalDetails'][number]['scores'][number];
  /**
   * Used as the initial state alone: a later change of this prop neither opens nor closes the
   * note.
   */
  isOpenAtFirst: boolean;
}

/** One player's score in a deal, and with how many points they came back after it. */
export function ScoreItem({ score, isOpenAtFirst }: ScoreItemProps) {
  // A rejoinScore of zero or none hides both icon and note. The conditions below end in null
  // because a bare 0 left by && would be drawn outside a Text, which React Native does not allow.
  const { userId, dealScore, rejoinScore } = score;
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  // The timer starts when the note opens. Pressing the icon while it is open changes no state, so
  // the time is not extended. The cleanup stops the timer if the cell goes away first.
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => setIsOpen(false), HS_REJOIN_INFO_TOOLTIP_TIME);
    return () => clearTimeout(timer);
  }, [isOpen]);
  const isMe = userId === UserInfo.getInstance().userId;
  return (
    <View style={styles.item}>
      <View style={styles.line}>
        <Text style={[styles.score, isMe && styles.mine]}>{dealScore}</Text>
        {rejoinScore ? (
          <IconButton
            label="Rejoined"
            icon={GamePlayImages.RejoinInfoIcon}
            iconStyle={styles.icon}
            hitSlop={SIZES.s_8}
            onPress={() => setIsOpen(true)}
          />
        ) : null}
      </View>
      {isOpen && rejoinScore ? (
        <Text style={styles.note}>
          {getFormattedMessage(sdkLocale.get('Gameplay.TableHistory.RejoinInfo'), [rejoinScore])}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { alignItems: 'center', gap: SIZES.s_4, paddingVertical: SIZES.s_4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  score: { color: '#ffffff', fontSize: SIZES.s_12 },
  mine: { color: COLORS.accent6 },
  icon: { width: SIZES.s_16, height: SIZES.s_16 },
  // In its own column: over others it would hide their scores.
  note: {
    padding: SIZES.s_4,
    borderRadius: SIZES.s_4,
    overflow: 'hidden',
    backgroundColor: '#ffffff',
    color: '#1B2541',
    fontSize: readable(SIZES.s_10),
    textAlign: 'center',
  },
});
