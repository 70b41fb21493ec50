import { StyleSheet } from 'react-native';
import { useScreenParameters } from '@/components/useScreenParameters';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import type { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { MyGamesList } from './MyGamesList';

const textKeys = { select: 'HelpCenter.HelpWithRecentGames.Text.SelectGame' } as const;

/** Leads from the player's latest games to the one that they need help with. */
export function HelpWithRecentGames() {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const { source = 'Normal' } = useScreenParameters<typeof ROUTES.HelpWithRecentGames>();
  return (
    <FullScreenGradient>
      <Text weight="bold" accessibilityRole="header" style={styles.heading}>
        {texts.select}
      </Text>
      <MyGamesList entrySource={source} />
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  heading: { padding: SIZES.s_16, paddingBottom: 0, color: COLORS.white, fontSize: SIZES.s_16 },
});
