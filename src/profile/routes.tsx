/*
 * Wraps the profile screens in loaders and lists two of them as titled routes, while the third is
 * exported by itself for use elsewhere.
 */
import { laterScreen } from '@/components/laterScreen';
import { measurePerformance } from '@/components/PerformanceBoundary';
import { type ScreenRoute, titled } from '@/components/routes';
import { ROUTES } from '@/constants/routes';

/**
 * The import stands inside the loader, so evaluating this module does not pull in the screen; a
 * static import of it would undo that.
 */
export const MyProfileScreen = laterScreen(async () =>
  measurePerformance('MyProfile', (await import('./MyProfile')).MyProfile),
);
const EditProfileScreen = laterScreen(async () => (await import('./edit/EditProfile')).EditProfile);
const PreferencesScreen = laterScreen(async () =>
  measurePerformance('Preferences', (await import('./preferences/Preferences')).Preferences),
);

/**
 * Merges into the shared interface, which gives the edit route its typed, optional parameter.
 */
declare module '@/constants/routes' {
  interface ScreenParameters {
    [ROUTES.EditProfile]: {
      /** A choice that stands open at once. */
      modal?: string;
    };
  }
}

export const profileRoutes: ScreenRoute[] = [
  titled(ROUTES.EditProfile, EditProfileScreen, 'EditProfile.Header.EditProfileHeader'),
  titled(ROUTES.Preferences, PreferencesScreen, 'Preferences.Header.PreferencesHeader'),
];
