/*
 * Describes the preferences that a player can change, and which of them each flavour of the app
 * has. An entry joins its texts and image with an action, to switch in place or to go elsewhere.
 */
import { appImages } from '@/ui/images/appImages';

export const APP_PREFERENCES = {
  calendarPreference: 'calendarPreference',
  deleteSavedCard: 'deleteSavedCard',
} as const;

/**
 * A preference may be absent, which is not the same as false.
 */
export type PreferencesMap = { [preference in keyof typeof APP_PREFERENCES]?: boolean };

export const PREFERENCES_ACTION_TYPES = { toggle: 'toggle', navigate: 'navigate' } as const;

export const PREFERENCES_MODAL_ACTION_TYPES = {
  showOnlySuccessCTA: 1,
  showSuccessAndCloseCTA: 2,
} as const;

/**
 * Title and description are keys of texts, not the texts themselves.
 */
const calendarPreference = {
  title: 'MyProfile.Text.CalendarPermissionTitle',
  description: 'MyProfile.Text.CalendarPermissionDescription',
  image: appImages.calendarIcon,
  preferenceAction: PREFERENCES_ACTION_TYPES.toggle,
} as const;

const deleteSavedCard = {
  title: 'MyProfile.Text.DeleteSavedCardTitle',
  description: 'MyProfile.Text.DeleteNoCardDescription',
  image: appImages.calendarIcon,
  preferenceAction: PREFERENCES_ACTION_TYPES.navigate,
} as const;

export const CASH_APP_PREFERENCES_DETAILS = { calendarPreference, deleteSavedCard } as const;

/**
 * Without `deleteSavedCard`, so looking that name up here gives undefined.
 */
export const PRACTICE_APP_PREFERENCES_DETAILS = { calendarPreference } as const;
