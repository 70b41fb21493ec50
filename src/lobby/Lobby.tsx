/*
 * Puts the lobby together from its tabs, an earn-money button in the cash flavour alone, and
 * extras loaded by a separate import, while a hook deals with the route's parameters.
 */
import { StyleSheet, View } from 'react-native';
import { laterLayer } from '@/components/laterLayer';
import { AppFlavor } from '@/constants/appIdentity';
import { buildConfig } from '@/platform/build';
import { useRouteParameters } from './start/useRouteParameters';
import { EarnMoneyButton } from './tabs/EarnMoneyButton';
import { LobbyTabs, type TabScreens } from './tabs/LobbyTabs';

/**
 * Created once at module level; made inside Lobby, it would be a new component type on each render
 * and would remount.
 */
const LobbyExtras = laterLayer(async () => (await import('./LobbyExtras')).LobbyExtras);

/** The home of a signed-in player. */
export function Lobby({ tabScreens }: { tabScreens: TabScreens }) {
  useRouteParameters();
  return (
    <View style={styles.fill}>
      <LobbyTabs screens={tabScreens} />
      {buildConfig.FLAVOR === AppFlavor.cash ? <EarnMoneyButton /> : null}
      <LobbyExtras />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
