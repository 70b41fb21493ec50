/*
 * Renders the profile menu as a column of rows that ends in the logout button and the version
 * line. The build flavor, a store selector and a feature gate decide which rows appear: help and
 * contact exclude each other, and preferences depend on their gate. The help, preferences and
 * about rows get their press handlers from `open`. The contact row has a handler of its own,
 * because outside the cash flavor it leads to a lobby tab and not to a screen.
 */
import { StyleSheet, View } from 'react-native';
import { useOpenLobbyTab } from '@/components/useOpenLobbyTab';
import { useOpenScreen } from '@/components/useOpenScreen';
import { AppFlavor } from '@/constants/appIdentity';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES, type RouteName } from '@/constants/routes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { BUNDLE_VERSION } from '@/core/identity/bundleVersion';
import { useResourceController } from '@/locale';
import { buildConfig } from '@/platform/build';
import { readDeviceInfo } from '@/platform/device';
import { useIsCalendarInTournamentsEnabled } from '@/sdk-host/featureGates';
import { useAppSelector } from '@/store';
import { MenuRow } from '@/ui/MenuRow';
import { Text } from '@/ui/Text';
import { COLORS, LOBBY_TAB_END, SIZES } from '@/ui/theme';
import { isHelpCenterEnabled } from '@/utils/isHelpCenterEnabled';
import { useAnswer } from '@/utils/useAnswer';
import { getPreferencesTabDetailsText } from '../preferences/preferenceDetails';
import { EmailRow } from './EmailRow';
import { FaqCategories } from './FaqCategories';
import { KycRow } from './KycRow';
import { LogoutButton } from './LogoutButton';

const textKeys = {
  help: 'MyProfile.Label.Help',
  helpDetails: 'MyProfile.Text.ReachOut',
  contactUs: 'MyProfile.Label.ContactUs',
  contactUsDetails: 'MyProfile.Text.ContactUsDetails',
  preferences: 'MyProfile.Label.Preferences',
  aboutUs: 'MyProfile.Label.AboutUs',
  aboutUsDetails: 'MyProfile.Text.AboutUsDetails',
} as const;

const { MixPanel } = ANALYTIC_EVENTS;
const isCash = buildConfig.FLAVOR === AppFlavor.cash;

/** The ways to everything about the account, and out of it. */
export function MyProfileContent() {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const openLobbyTab = useOpenLobbyTab();
  // Both must hold: outside the cash flavor the help row is absent even when the selector says
  // yes, and the contact row takes its place. The selector stands on the left so that the hook is
  // called whatever the flavor is.
  const hasHelpCenter = useAppSelector(isHelpCenterEnabled) && isCash;
  const hasPreferences = useIsCalendarInTournamentsEnabled();

  // Builds a handler and opens nothing itself, so it can be called while rendering.
  // `open(ROUTES.AboutUs, MixPanel.SupportAboutUs)` yields a function that opens the screen and
  // then reports the event, while `open(ROUTES.HelpCenter)` yields one that reports nothing.
  const open = (route: RouteName, event?: string) => () => {
    openScreen(route);
    if (event) tellMixPanel(event);
  };
  const contactUs = () => {
    // The trailing `()` runs the handler that `open` has built; without it a press would do
    // nothing. The return keeps the cash flavor from going on to the lobby tab and reporting the
    // click twice.
    if (isCash) return open(ROUTES.Support, MixPanel.SupportContactUsClicked)();
    openLobbyTab(LOBBY_TAB_INDEXES.contactUs);
    tellMixPanel(MixPanel.SupportContactUsClicked);
  };
  return (
    <View style={styles.menu}>
      {hasHelpCenter ? (
        <MenuRow title={texts.help} details={texts.helpDetails} onPress={open(ROUTES.HelpCenter)} />
      ) : null}
      <EmailRow />
      <KycRow />
      {hasHelpCenter ? null : (
        <MenuRow title={texts.contactUs} details={texts.contactUsDetails} onPress={contactUs} />
      )}
      <FaqCategories />
      {hasPreferences ? (
        <MenuRow
          title={texts.preferences}
          details={getPreferencesTabDetailsText()}
          onPress={open(ROUTES.Preferences, MixPanel.SupportPreferencesClick)}
        />
      ) : null}
      <MenuRow
        title={texts.aboutUs}
        details={texts.aboutUsDetails}
        onPress={open(ROUTES.AboutUs, MixPanel.SupportAboutUs)}
      />
      <LogoutButton />
      <InstalledVersion />
    </View>
  );
}

const versionTextKeys = { version: 'MyProfile.Text.Version' } as const;

/** Gives its place up when a newer version is offered. */
function InstalledVersion() {
  const texts = useResourceController(versionTextKeys);
  const offered = useAppSelector((state) => state.updateAppReducer.updateDetails.versionName);
  const device = useAnswer(readDeviceInfo);
  // Nothing is shown as long as there is no device info. With an `appVersion` of 5.1 and a bundle
  // version of 7, the line would end in 5.1.7.
  if (offered || !device) return null;
  return (
    <Text style={styles.version}>{`${texts.version} ${device.appVersion}.${BUNDLE_VERSION}`}</Text>
  );
}

const styles = StyleSheet.create({
  menu: { gap: SIZES.s_8, padding: SIZES.s_16, paddingBottom: LOBBY_TAB_END },
  version: { color: COLORS.whiteAccentWithOpacity50, fontSize: SIZES.s_11, textAlign: 'center' },
});
