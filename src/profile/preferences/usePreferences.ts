/*
 * Joins the store's preference map with the phone's permissions, and gives the screen the result
 * and a setter. A change goes to the store and to storage, not straight into `shown`: the new map
 * in the store gives a new `refresh`, which works out what is shown.
 */
import { useCallback, useEffect, useState } from 'react';
import type { PreferencesMap } from '@/constants/preferences';
import { setPreferences } from '@/core/actions/sessionActions';
import { analyticManager, tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useAppDispatch, useAppSelector } from '@/store';
import { useNowAndOnReturn } from '@/utils/useNowAndOnReturn';
import { setASPreferencesMap } from '../preferencesStorage';
import { getPreferencesMapUpdated } from './preferenceDetails';

const { CleverTapEvents } = analyticManager;

/** What is switched on, as far as the phone permits it; nothing until that is known. */
export function usePreferences() {
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => state.preferencesReducer.preferencesMap);
  const [shown, setShown] = useState<PreferencesMap>();

  const refresh = useCallback(async () => {
    const updated = await getPreferencesMapUpdated(stored);
    // Without a map in the store, what was shown before stays.
    if (updated) setShown(updated);
  }, [stored]);
  // The player may come back from the phone's settings.
  useNowAndOnReturn(refresh);

  const calendar = shown?.calendarPreference;
  const isKnown = !!shown;
  // Depends on the value and not on `shown`, which is a new object after each refresh; otherwise
  // an unchanged value would be sent again every time.
  useEffect(() => {
    if (isKnown) CleverTapEvents.profileSet({ calendarPreference: calendar ?? 'UNKNOWN' });
  }, [isKnown, calendar]);

  /** Null leaves it undecided. */
  const setCalendar = (value: boolean | null) => {
    // Starts from what is shown, so that other preferences are carried over. From `{
    // calendarPreference: true }`, false gives `{ calendarPreference: false }` and null gives
    // `{}`.
    const { calendarPreference, ...others } = shown ?? {};
    const changed = value === null ? others : { ...others, calendarPreference: value };
    void dispatch(setPreferences(changed));
    void setASPreferencesMap(changed);
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.PreferenceToggled, {
      calendarPreference: !!value,
    });
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.SupportPrefCalendar, {
      toggle: value,
    });
  };
  return { preferences: shown, setCalendar };
}
