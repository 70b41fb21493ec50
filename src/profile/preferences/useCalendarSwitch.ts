/*
 * Decides what a press on the calendar switch leads to. When the reminders are on, it opens a
 * question and changes nothing until `switchOff` is called. When they are off, it checks the
 * permissions and either switches on with a thank-you or has the phone ask first. The outcome goes
 * to the `setCalendar` passed in; the only state kept here is which dialog is open.
 */
import { useState } from 'react';
import { ROUTES } from '@/constants/routes';
import { TOGGLE_PREFERENCE_DEBOUNCE_INTERVAL } from '@/constants/timing';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, NAVIGATION_SCREENS } from '@/core/analytics/events';
import { useFirstOfPresses } from '@/foundation/useFirstOfPresses';
import ResourceController from '@/locale';
import {
  CalendarReadPermissionCheck,
  CalendarWritePermissionCheck,
  RequestCalendarPermissions,
  ShowNeedPermissionAlert,
} from '@/utils/permissions';
import { useOneAtATime } from '@/utils/useOneAtATime';

interface CalendarSwitch {
  isOn: boolean;
  setCalendar: (value: boolean | null) => void;
}

/** Explains, has the phone ask, and tells what came of it: null if only the settings can change it. */
async function askForCalendar(isReadGranted: boolean, isWriteGranted: boolean) {
  // Awaited so that the phone's own request comes after the explanation.
  await ShowNeedPermissionAlert(
    ResourceController.get('Permissions.Text.CalendarPermissionRationaleHeader'),
    ResourceController.get('Permissions.Text.CalendarPermissionRationaleDetails'),
  );
  const answer = await RequestCalendarPermissions(isReadGranted, isWriteGranted);
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.CalendarPermissionShown, {
    fromScreen: NAVIGATION_SCREENS[ROUTES.Preferences],
    response: answer ?? 'UNKNOWN',
  });
  return answer;
}

/** Switches the reminders in the phone's calendar on, with its permission, and off after a question. */
export function useCalendarSwitch({ isOn, setCalendar }: CalendarSwitch) {
  const [dialog, setDialog] = useState<'thanks' | 'question'>();
  const switchOn = async () => {
    const [isWriteGranted, isReadGranted] = await Promise.all([
      CalendarWritePermissionCheck(),
      CalendarReadPermissionCheck(),
    ]);
    // Both are needed: with just one of them the phone is still asked, and the request is told
    // which one is there already.
    if (isWriteGranted && isReadGranted) {
      setDialog('thanks');
      return setCalendar(true);
    }
    const answer = await askForCalendar(isReadGranted, isWriteGranted);
    // A refusal leaves the stored choice as it was, while null is passed on and takes the choice
    // out of the map.
    if (answer !== false) setCalendar(answer);
  };
  const toggle = useOneAtATime(async () => (isOn ? setDialog('question') : switchOn()));
  const close = () => setDialog(undefined);
  return {
    dialog,
    close,
    toggle: useFirstOfPresses(() => void toggle(), TOGGLE_PREFERENCE_DEBOUNCE_INTERVAL),
    switchOff: () => {
      setCalendar(false);
      close();
    },
  };
}
