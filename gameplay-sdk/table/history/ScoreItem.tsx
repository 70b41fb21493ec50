import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScoreBoardRecord } from '../../engine/connection/messages';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { COLORS, SIZES } from '../../foundation/constants/style';
import { HS_REJOIN_INFO_TOOLTIP_TIME } from '../../foundation/constants/tableTimes';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { UserInfo } from '../../foundation/userInfo';
import { getFormattedMessage } from '../../foundation/utils/formats';
import { IconButton } from '../components/IconButton';

interface ScoreItemProps {
  score: ScoreBoardRecord['totalDetails'][number]['scores'][number];
  isOpenAtFirst: boolean;
}

/** One player's score in a deal, and with how many points they came back after it. */
export function ScoreItem({ score, isOpenAtFirst }: ScoreItemProps) {
  const { userId, dealScore, rejoinScore } = score;
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => setIsOpen(false), HS_REJOIN_INFO_TOOLTIP_TIME);
    return () => clearTimeout(timer);
  }, [isOpen]);
  const isMe = userId === UserInfo.getInstance().userId;
  return (
    <View style={styles.item}>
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
      {isOpen && rejoinScore ? (
        <View style={styles.bubble}>
          <Text numberOfLines={1} style={styles.text}>
            {getFormattedMessage(sdkLocale.get('Gameplay.TableHistory.RejoinInfo'), [rejoinScore])}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  score: { color: '#ffffff', fontSize: SIZES.s_12 },
  mine: { color: COLORS.accent6 },
  icon: { width: SIZES.s_16, height: SIZES.s_16 },
  bubble: {
    position: 'absolute',
    // The next column is drawn over this one, the one before is not.
    right: '100%',
    width: SIZES.s_130,
    marginRight: SIZES.s_4,
    paddingVertical: SIZES.s_4,
    borderRadius: SIZES.s_4,
    backgroundColor: '#ffffff',
  },
  text: { color: '#1B2541', fontSize: SIZES.s_10, textAlign: 'center' },
});
