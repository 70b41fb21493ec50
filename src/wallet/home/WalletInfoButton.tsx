/*
 * Renders a bar that opens the sheet explaining the balances, and keeps whether that sheet is
 * open. The sheet gets the same isTestUser as the bar, so that both speak of the same kind of
 * reward.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { WalletInfoModal } from './WalletInfoModal';

/**
 * Both sets share the name info, so the bar can read its text without knowing which was chosen.
 */
const bonusTextKeys = { info: 'WalletScreen.Text.InfoBar' } as const;
const ruvaRozoTextKeys = { info: 'WalletScreen.Text.InfoBarRuvaRozo' } as const;

/** Leads to what the balances are good for. */
export function WalletInfoButton({ isTestUser }: { isTestUser: boolean }) {
  const texts = useResourceController(isTestUser ? ruvaRozoTextKeys : bonusTextKeys);
  const [isOpen, setIsOpen] = useState(false);
  // Runs on each press, so the event counts openings and not players; closing the sheet is not
  // reported.
  const explain = () => {
    setIsOpen(true);
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.KnowHowWalletClicked);
  };
  return (
    <>
      <TouchableView accessibilityRole="button" onPress={explain} style={styles.info}>
        <SvgIcons.InfoRounded width={SIZES.s_16} />
        <Text style={styles.text}>{texts.info}</Text>
      </TouchableView>
      <WalletInfoModal
        isVisible={isOpen}
        isTestUser={isTestUser}
        handleClose={() => setIsOpen(false)}
      />
    </>
  );
}

/**
 * The text may shrink and wrap beside the icon, and as only a minimum height is set, the bar grows
 * with it.
 */
const styles = StyleSheet.create({
  info: {
    minHeight: SIZES.s_40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_8,
    marginTop: SIZES.s_4,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.blackWithOpacity24,
  },
  text: { flexShrink: 1, color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
});
