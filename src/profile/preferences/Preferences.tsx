/*
 * Lays out the preferences screen: a spinner until the preferences are known, then the calendar
 * row with its switch and, in the cash flavor, a row for saved cards. `usePreferences` supplies
 * the values and the setter, and `useCalendarSwitch` turns presses into dialogs and calls of that
 * setter. The switch follows the preferences and not the press, so it stays as it is while a
 * question or a permission request is open.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { AppFlavor } from '@/constants/appIdentity';
import { CASH_APP_PREFERENCES_DETAILS } from '@/constants/preferences';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { buildConfig } from '@/platform/build';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { MenuRow } from '@/ui/MenuRow';
import { Spinner } from '@/ui/Spinner';
import { SIZES } from '@/ui/theme';
import { CalendarDialog } from './CalendarDialog';
import { SavedCardsRow } from './SavedCardsRow';
import { Switch } from './Switch';
import { useCalendarSwitch } from './useCalendarSwitch';
import { usePreferences } from './usePreferences';

const { calendarPreference } = CASH_APP_PREFERENCES_DETAILS;
/**
 * These are resource keys and not finished texts, so they have to go through the hook before they
 * are shown.
 */
const textKeys = { title: calendarPreference.title, details: calendarPreference.description };
const hasSavedCards = buildConfig.FLAVOR === AppFlavor.cash;

/** What the player decides about the app on this phone. */
export function Preferences() {
  const texts = useResourceController(textKeys);
  const { preferences, setCalendar } = usePreferences();
  // False while nothing is known, when no switch is rendered anyway, and also when the map has no
  // calendar entry, as can happen after a failed permission check.
  const isOn = preferences?.calendarPreference ?? false;
  const { dialog, close, toggle, switchOff } = useCalendarSwitch({ isOn, setCalendar });
  // `useCallback` keeps the effect the same function from render to render; a new one each time
  // would run it again, and send the report again, on every render while the screen has focus.
  useFocusEffect(
    useCallback(() => {
      tellMixPanel(ANALYTIC_EVENTS.MixPanel.SupportPreferencesLoad);
    }, []),
  );
  return (
    <FullScreenGradient>
      {preferences ? (
        <ScrollView contentContainerStyle={styles.page}>
          <MenuRow
            title={texts.title}
            details={texts.details}
            icon={<Image source={calendarPreference.image} style={styles.icon} />}
            value={<Switch label={texts.title} isOn={isOn} onToggle={toggle} />}
          />
          {hasSavedCards ? <SavedCardsRow /> : null}
        </ScrollView>
      ) : (
        <View style={styles.waiting}>
          <Spinner />
        </View>
      )}
      <CalendarDialog dialog={dialog} onClose={close} onSwitchOff={switchOff} />
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_8, padding: SIZES.s_16 },
  icon: { width: SIZES.s_24, height: SIZES.s_24 },
  waiting: { flex: 1 },
});
