/*
 * Shows the player's count of active tickets as a badge on a round button, with a tooltip that
 * explains the press. The count comes from the store; the parent decides through onPress where a
 * press leads. The tooltip's props come from the arbitrating hook, which is told whether there is
 * a cause and whether the games tab is open. Both the tooltip's showing and the press are reported
 * to analytics.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { useIsTabOpen } from '@/lobby/useIsTabOpen';
import { useResourceController } from '@/locale';
import { useArbitratedTooltip } from '@/overlays/tooltips/useArbitratedTooltip';
import { useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TooltipBubble } from '@/ui/TooltipBubble';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, readable, SIZES } from '@/ui/theme';

const textKeys = { explanation: 'LobbyScreen.Tooltip.ClickToViewTickets' } as const;

interface TicketsButtonProps {
  /** Whether a press leads to the tickets, so that the button deserves an explanation. */
  leadsToTickets?: boolean;
  onPress: () => void;
}

/** Shows how many tickets the player holds; nothing without any. */
export function TicketsButton({ leadsToTickets = true, onPress }: TicketsButtonProps) {
  const texts = useResourceController(textKeys);
  // A summary without tickets counts as 0, which hides the button and also takes away the
  // tooltip's cause.
  const count = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.tickets?.active ?? 0,
  );
  const isInSight = useIsTabOpen(LOBBY_TAB_INDEXES.games);
  // Read once, when the button mounts: the initializer does not run again, so a later change of
  // the remote value leaves this button as it is.
  const [isTooltipOn] = useState(() => readRemoteBoolean('enable_tickets_in_lobby_tooltip'));
  // All three conditions have to hold. With 3 tickets and the remote switch on, a withheld wallet
  // still leaves no cause, because leadsToTickets is false.
  const tooltip = useArbitratedTooltip(TOOLTIP_TYPES.HEADER_TICKETS_TOOLTIP, {
    hasCause: count > 0 && isTooltipOn && leadsToTickets,
    isInSight,
    onShown: () => tellCleverTap(ANALYTIC_EVENTS.CleverTap.HeaderTicketsTooltipSeen),
  });
  // Has to stay below the hooks: the count can go from 0 to 1 between renders, and React needs the
  // same hooks in each of them.
  if (count <= 0) return null;
  // Reports the press whatever the parent then does with it, a refusal included.
  const press = () => {
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.ticketIconLobbyClick);
    onPress();
  };
  return (
    <TooltipBubble
      {...tooltip}
      content={<Text style={styles.explanation}>{texts.explanation}</Text>}
    >
      <TouchableView
        accessibilityLabel={`${count} tickets`}
        accessibilityRole="button"
        hitSlop={SIZES.s_6}
        onPress={press}
        style={styles.disc}
      >
        <Image source={appImages.tournamentTicketIconWithShine} style={styles.ticket} />
        <View style={styles.badge}>
          <Text weight="bold" style={styles.count}>
            {count}
          </Text>
        </View>
      </TouchableView>
    </TooltipBubble>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: SIZES.s_36,
    height: SIZES.s_36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_18,
    backgroundColor: COLORS.blackWithOpacity32,
  },
  ticket: { width: SIZES.s_22, height: SIZES.s_22 },
  badge: {
    position: 'absolute',
    top: -SIZES.s_4,
    right: -SIZES.s_4,
    minWidth: SIZES.s_16,
    height: SIZES.s_16,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SIZES.s_4,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.danger1,
  },
  count: { color: COLORS.white, fontSize: readable(SIZES.s_10) },
  explanation: { color: COLORS.support3, fontSize: SIZES.s_14 },
});
