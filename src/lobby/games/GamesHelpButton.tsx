import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useResourceController } from '@/locale';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { BottomSheetScrollable } from '@/ui/modals/BottomSheetScrollable';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { GamesHelp } from '../GamesHelp';

const textKeys = { title: 'Support.HowToPlayRummy.GamesHelp.Text.Title' };

interface GamesHelpButtonProps {
  gameType: number;
  /** Stands before the sign, where there is room. */
  label?: string;
  onOpen?: () => void;
}

/** Explains the rules of the kind of rummy that the player looks at. */
export function GamesHelpButton({ gameType, label, onOpen }: GamesHelpButtonProps) {
  const { title } = useResourceController(textKeys);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <TouchableView
        accessibilityLabel={label ?? title}
        accessibilityRole="button"
        hitSlop={SIZES.s_10}
        onPress={() => {
          onOpen?.();
          setIsOpen(true);
        }}
        style={styles.button}
      >
        {label ? <Text style={styles.label}>{label}</Text> : null}
        <SvgIcons.Help style={styles.icon} />
      </TouchableView>
      <BottomSheetScrollable isVisible={isOpen} handleClose={() => setIsOpen(false)}>
        <GamesHelp currentGameType={gameType} />
      </BottomSheetScrollable>
    </>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  label: { color: COLORS.white, fontSize: SIZES.s_14 },
  icon: { width: SIZES.s_20, height: SIZES.s_20 },
});
