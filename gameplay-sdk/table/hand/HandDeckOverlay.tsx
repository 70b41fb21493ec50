import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { USER_STATUS } from '../../engine/protocol/enums';
import {
  CLEVERTAP_EVENTS_ACTIONS,
  CLEVERTAP_EVENTS_PROPERTIES,
  MIXPANEL_EVENTS,
  sdkAnalyticsEvents,
} from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { Text } from '../../foundation/components/Text';
import {
  CONTROLS_HEIGHT,
  HAND_DECK_CARD_SIZE,
  HAND_DECK_HEIGHT,
} from '../../foundation/constants/layout';
import { COLORS, SIZES, Z_INDEX } from '../../foundation/constants/style';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { THEME } from '../../foundation/theme';
import { getFormattedMessage } from '../../foundation/utils/formats';
import { useCurrentSeats, useCurrentTable } from '../../store/hooks';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { showFailure } from '../centre/alerts';
import { ControlButton } from '../components/ControlButton';
import { withdrawAutoDrop } from '../moves/dropMoves';
import { isOutOfDeal } from '../players/playerStatus';
import { lowerCards } from './localHand';

/** Covers the hand of a player who is out of the game, or who will drop as soon as it is their turn. */
export function HandDeckOverlay({ tableId }: { tableId: number }) {
  const [{ state: status }] = useCurrentSeats();
  const dropsNext = useCurrentTable(({ common }) => common.autoDropEnabled);
  const isDeclaring = useCurrentTable(({ currentState }) => currentState === 'declare');
  const isOut = isOutOfDeal(status);
  useEffect(() => {
    if (isOut) lowerCards(tableId);
  }, [tableId, isOut]);

  if (isDeclaring || !(isOut || dropsNext)) return null;
  const { backgroundColor, textColor } = THEME.gamePlay.overlayMessage;
  return (
    <View style={styles.overlay}>
      <View style={[styles.band, { backgroundColor }]}>
        {dropsNext && status === USER_STATUS.Playing ? (
          <ResumeGame tableId={tableId} />
        ) : (
          <Text style={[styles.text, { color: textColor }]}>
            {status === USER_STATUS.Invalid && GamePlayMessages.invalidDeclarationOverlayText}
            {status === USER_STATUS.Dropped && GamePlayMessages.selfDroppedOverlayText}
          </Text>
        )}
      </View>
    </View>
  );
}

function ResumeGame({ tableId }: { tableId: number }) {
  const points = useCurrentTable(({ common }) => common.playerMetaData.expectedDropPoints);
  return (
    <>
      <Text style={[styles.text, styles.resume]}>
        {getFormattedMessage(GamePlayMessages.autoDrop.resumeMessage, [points])}
      </Text>
      <ControlButton
        gradientColors={THEME.buttons.primary}
        buttonText={GamePlayMessages.buttonText.resumeGame}
        textColor={COLORS.black}
        onPress={() => resume(tableId)}
      />
    </>
  );
}

function resume(tableId: number) {
  recordMixpanelEvent(MIXPANEL_EVENTS.ResumeGameClicked);
  withdrawAutoDrop(tableId, (failure) => {
    if (failure !== null) return showFailure(tableId, failure);
    recordEvent(sdkAnalyticsEvents.GameplayAutoDropSeen, {
      [CLEVERTAP_EVENTS_PROPERTIES.action]: CLEVERTAP_EVENTS_ACTIONS.autoDropResume,
    });
  });
}

const fontSize = 0.15 * HAND_DECK_CARD_SIZE.height;
const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HAND_DECK_HEIGHT + CONTROLS_HEIGHT,
    justifyContent: 'center',
    zIndex: Z_INDEX.xs,
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_16,
    paddingVertical: SIZES.s_8,
  },
  text: { fontSize, lineHeight: fontSize, textAlign: 'center' },
  resume: { color: COLORS.white, lineHeight: 1.3 * fontSize },
});
