import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GameRoomLobbyIcons } from '../../../foundation/assets';
import { Text } from '../../../foundation/components/Text';
import { TouchDown } from '../../../foundation/components/TouchDown';
import { COLORS, readable, SIZES } from '../../../foundation/constants/style';
import { GUIElementsController } from '../../../foundation/GUIElementsController';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { recordMixpanelEvent } from '../../analytics/gameplayAnalytics';
import { canShowTooltipBasedOnCount, incrementTooltipShownCount } from '../../tooltips/shownCounts';
import { TOOLTIP_TYPES } from '../../tooltips/tooltipConstants';

const TYPE = TOOLTIP_TYPES.poolPrizeUpdatedTooltip;
const DELAY_MS = 1000;
const SHOWN_MS = 3000;

/** Whether players are told unasked: once while the app runs, and a few times in all. */
async function takesTurn(): Promise<boolean> {
  const arbiter = GUIElementsController.getInstance();
  if (arbiter.getGUIElementDisability(TYPE) || !(await canShowTooltipBasedOnCount(TYPE))) {
    return false;
  }
  arbiter.setGUIElementDisability(TYPE, true);
  return true;
}

interface PrizePoolNoticeProps {
  /** What reports say of the tournament. */
  report: { tournamentId: number; groupId?: number; groupType?: number };
}

/** Explains why the prizes are no longer those that were announced. */
export function PrizePoolNotice({ report }: PrizePoolNoticeProps) {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isWanted = true;
    void takesTurn().then((isOn) => {
      if (!isOn || !isWanted) return;
      timer = setTimeout(() => {
        setIsOpen(true);
        // Its failure has been logged.
        incrementTooltipShownCount(TYPE).catch(() => {});
      }, DELAY_MS);
    });
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, []);
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => setIsOpen(false), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);
  const header = sdkLocale.get('Tournament.Text.PrizePoolUpdatedHeader');
  const explain = () => {
    setIsOpen(!isOpen);
    recordMixpanelEvent('TournamentRevisedPrizePoolClicked', { ...report, from: 'miniLobby' });
  };
  return (
    <View>
      <TouchDown accessibilityLabel={header} hitSlop={SIZES.s_10} onPress={explain}>
        <Image source={GameRoomLobbyIcons.InformationButton} style={styles.icon} />
      </TouchDown>
      {isOpen && (
        <View accessibilityLiveRegion="polite" style={styles.bubble}>
          <Text weight="bold" style={styles.text}>
            {header}
          </Text>
          <Text weight="regular" style={styles.text}>
            {sdkLocale.get('Tournament.Text.PrizePoolUpdatedDetails')}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: SIZES.s_16, height: SIZES.s_16 },
  bubble: {
    position: 'absolute',
    left: SIZES.s_24,
    top: -SIZES.s_16,
    width: SIZES.s_160,
    padding: SIZES.s_8,
    borderRadius: SIZES.s_8,
    backgroundColor: '#ffffff',
    boxShadow: '0 1px 8px rgba(34, 43, 69, 0.4)',
  },
  text: { color: COLORS.support3, fontSize: readable(SIZES.s_10), lineHeight: SIZES.s_14 },
});
