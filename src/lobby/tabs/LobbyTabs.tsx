import { type ComponentType, memo, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LaterScreen } from '@/components/laterScreen';
import { AppFlavor } from '@/constants/appIdentity';
import { ROUTES } from '@/constants/routes';
import { THREAD_DELAY } from '@/constants/timing';
import type { AppConfig } from '@/core/records/appConfig';
import { Shown } from '@/foundation/ui/Shown';
import ResourceController from '@/locale';
import { ErrorBoundary } from '@/overlays/ErrorBoundary';
import { PracticeRestrictionModal } from '@/overlays/PracticeRestrictionModal';
import { buildConfig } from '@/platform/build';
import { afterNextFrame } from '@/platform/screen';
import { useAppSelector } from '@/store';
import { useLater } from '@/utils/useLater';
import { TabBar } from './TabBar';
import { type LobbyTab, lobbyTabs, type TabRoute } from './tabTable';
import { useTabChange } from './useTabChange';

/** What the practice app may withhold: the locale key that says so, while its switch is on. */
function restrictionOn(tab: TabRoute, config: AppConfig): string | undefined {
  if (buildConfig.FLAVOR !== AppFlavor.practice) return undefined;
  if (tab === ROUTES.WalletTab && config.practiceAppDisableWallet) {
    return 'PracticeApp.Text.WalletRestricted';
  }
  if (tab === ROUTES.ReferralTab && config.practiceAppDisableReferral) {
    return 'PracticeApp.Text.ReferralRestricted';
  }
  return undefined;
}

export type TabScreens = Readonly<Record<TabRoute, ComponentType | LaterScreen>>;

/** Every tab is one tap away, so its screen should be there by then. */
function fetchAhead(screens: TabScreens): void {
  for (const screen of Object.values(screens)) if ('fetchAhead' in screen) screen.fetchAhead();
}

/** A tab's screen is there from its first visit on, and keeps its state while others show. */
export function LobbyTabs({ screens }: { screens: TabScreens }) {
  const current = useAppSelector((state) => state.lobbyReducer.currentLobbyTab);
  const config = useAppSelector((state) => state.appConfigReducer.appConfig);
  const changeTab = useTabChange();
  const later = useLater();
  // After what the lobby itself shows.
  useEffect(() => later(() => fetchAhead(screens), THREAD_DELAY.SHORT), [screens, later]);
  // The bar answers the touch; the screen, which takes longer to draw, follows.
  const [marked, mark] = useState(current);
  useEffect(() => mark(current), [current]);
  const [visited, setVisited] = useState<readonly number[]>([current]);
  if (!visited.includes(current)) setVisited([...visited, current]);
  const [restriction, setRestriction] = useState('');
  const [isRefusing, setIsRefusing] = useState(false);

  const press = ({ key, index }: LobbyTab) => {
    const refusal = restrictionOn(key, config);
    if (refusal) {
      setRestriction(refusal);
      setIsRefusing(true);
    } else if (index !== marked) {
      mark(index);
      afterNextFrame(() => changeTab(index));
    }
  };
  return (
    <View style={styles.fill}>
      {lobbyTabs.map(({ key, index }) =>
        visited.includes(index) ? (
          <TabScreen key={key} screen={screens[key]} isShown={index === current} />
        ) : null,
      )}
      <TabBar current={marked} onPress={press} />
      <PracticeRestrictionModal
        header={ResourceController.get(restriction)}
        isVisible={isRefusing}
        handleClose={() => setIsRefusing(false)}
      />
    </View>
  );
}

interface TabScreenProps {
  screen: ComponentType;
  isShown: boolean;
}

/** The screen itself isn't drawn anew when it comes or goes. */
const TabScreen = memo(function TabScreen({ screen: Screen, isShown }: TabScreenProps) {
  const content = useMemo(() => <Screen />, [Screen]);
  return (
    <View style={isShown ? styles.fill : styles.hidden}>
      <Shown when={isShown}>
        <ErrorBoundary>{content}</ErrorBoundary>
      </Shown>
    </View>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { display: 'none' } });
