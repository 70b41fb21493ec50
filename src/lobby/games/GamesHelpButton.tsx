import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { TouchableView } from '@/ui/TouchableView';
import { SIZES } from '@/ui/theme';
import { chosenGame } from '@/utils/chosenGame';
import { GamesHelp } from '../GamesHelp';

const textKeys = { title: 'Support.HowToPlayRummy.GamesHelp.Text.Title' };

/** Explains the rules of the kind of rummy that the player looks at. */
export function GamesHelpButton({ gameType }: { gameType: number }) {
  const { title } = useResourceController(textKeys);
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    analyticManager.MixPanelEvents.recordEventMixPanel(
      ANALYTIC_EVENTS.MixPanel.HelpIconClicked,
      chosenGame(),
    );
    setIsOpen(true);
  };
  return (
    <>
      <TouchableView
        accessibilityLabel={title}
        accessibilityRole="button"
        hitSlop={SIZES.s_10}
        onPress={open}
      >
        <SvgIcons.Help style={styles.icon} />
      </TouchableView>
      <BottomSheetScrollable isVisible={isOpen} handleClose={() => setIsOpen(false)}>
        <GamesHelp currentGameType={gameType} />
      </BottomSheetScrollable>
    </>
  );
}

const styles = StyleSheet.create({ icon: { width: SIZES.s_20, height: SIZES.s_20 } });
