import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ROUTES } from '@/constants/routes';
import { analyticManager, tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import ResourceController from '@/locale';
import { useAppSelector } from '@/store';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { LANGUAGES } from '@/ui/theme/languages';

function choose(language: string): void {
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.LanguageChange, {
    selectedLanguage: language,
    fromScreen: ROUTES.EditProfile,
  });
  void ResourceController.load(language);
  analyticManager.CleverTapEvents.profileSet({ language });
}

interface ChangeLanguageProps {
  isVisible: boolean;
  handleModalClose: () => void;
}

/**
 * Lets the player choose the language of the app and of the game tables. It closes when the app speaks
 * that language: on a slow line its texts take a while.
 */
export function ChangeLanguage({ isVisible, handleModalClose }: ChangeLanguageProps) {
  const current = useAppSelector((state) => state.langReducer.appLanguage);
  const [awaited, setAwaited] = useState('');
  const close = useEffectEvent(handleModalClose);
  useEffect(() => {
    if (awaited !== current) return;
    setAwaited('');
    close();
  }, [awaited, current]);
  return (
    <BottomSheet isVisible={isVisible} handleClose={handleModalClose}>
      <Text weight="bold" accessibilityRole="header" style={styles.heading}>
        Select a Language
      </Text>
      {LANGUAGES.map(({ key, display, letters }) => {
        const isCurrent = key === current;
        return (
          <TouchableView
            key={key}
            accessibilityLabel={display}
            accessibilityRole="radio"
            aria-checked={isCurrent}
            onPress={() => {
              choose(key);
              setAwaited(key);
            }}
            style={styles.row}
          >
            <Mark isCurrent={isCurrent} isAwaited={key === awaited} />
            <Text style={[styles.display, !isCurrent && styles.other]}>{display}</Text>
            <Text weight="bold" style={[styles.letters, !isCurrent && styles.other]}>
              {letters}
            </Text>
          </TouchableView>
        );
      })}
    </BottomSheet>
  );
}

function Mark({ isCurrent, isAwaited }: { isCurrent: boolean; isAwaited: boolean }) {
  if (isAwaited) return <ActivityIndicator color={COLORS.secondary2} style={styles.spinner} />;
  return isCurrent ? <SvgIcons.BigGreenTick width={SIZES.s_24} /> : <View style={styles.ring} />;
}

const styles = StyleSheet.create({
  heading: {
    marginVertical: SIZES.s_12,
    color: COLORS.white,
    fontSize: SIZES.s_18,
    textAlign: 'center',
  },
  row: {
    minHeight: SIZES.s_52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    borderTopWidth: SIZES.s_1,
    borderTopColor: COLORS.whiteAccentWithOpacity08,
  },
  spinner: { width: SIZES.s_24 },
  ring: {
    width: SIZES.s_24,
    height: SIZES.s_24,
    borderWidth: SIZES.s_2,
    borderColor: COLORS.whiteAccentWithOpacity32,
    borderRadius: SIZES.s_12,
  },
  display: { flex: 1, color: COLORS.white, fontSize: SIZES.s_16 },
  letters: { color: COLORS.white, fontSize: SIZES.s_22 },
  other: { opacity: 0.4 },
});
