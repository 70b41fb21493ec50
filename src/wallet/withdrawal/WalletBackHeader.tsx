/*
 * Reports a tap on the back button to CleverTap, under the event name of the wallet home screen,
 * and then leaves.
 */
import { useNavigation } from '@react-navigation/native';
import { BackButton } from '@/components/header/BackButton';
import { HeaderBar } from '@/components/header/HeaderBar';
import { ROUTES } from '@/constants/routes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS_ACTIONS, NAVIGATION_SCREENS } from '@/core/analytics/events';

export function WalletBackHeader({ title }: { title: string }) {
  const navigation = useNavigation();
  const goBack = () => {
    tellCleverTap(NAVIGATION_SCREENS[ROUTES.WalletHome], {
      action: ANALYTIC_EVENTS_ACTIONS.CleverTap.goBack,
    });
    // The tap is reported even when there is no earlier screen; in that case the button does
    // nothing else.
    if (navigation.canGoBack()) navigation.goBack();
  };
  return <HeaderBar title={title} left={<BackButton onPress={goBack} />} />;
}
