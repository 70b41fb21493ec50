/*
 * Lays out the bar in three parts: leaving and the host's panels on the left, the description in
 * the middle, status icons and buttons on the right. Mounting it also starts two hooks, one for
 * the gameplay settings and one that asks for missing game details. The menu button doesn't open
 * anything itself: it sets a flag in the store, which `HamburgerMenu` reads.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { covered } from '@/platform/covered';
import { EM_EVENTS, engineBus } from '../../engine/eventBus';
import { GamePlayImages } from '../../foundation/assets';
import { ConfigController } from '../../foundation/config/ConfigController';
import { HEADER_HEIGHT } from '../../foundation/constants/layout';
import { SIZES, Z_INDEX } from '../../foundation/constants/style';
import { useCurrentTable, useCurrentTableId, useCurrentUiTable } from '../../store/hooks';
import { setShowHamburger } from '../../store/uiGamePlayActions';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { hasReached } from '../stages';
import { AddCashButton } from './AddCashButton';
import { BatteryAndNetworkIcons } from './BatteryAndNetworkIcons';
import { GameDescription } from './GameDescription';
import { HamburgerMenu } from './HamburgerMenu';
import { HeaderButton } from './HeaderButton';
import { HostPanels } from './HostPanels';
import { LeaveButton } from './LeaveButton';
import { useGameplaySettings } from './settings/useGameplaySettings';

/** The bar above the table. */
export function Header() {
  const tableId = useCurrentTableId();
  useGameplaySettings();
  useGameDetails(tableId);
  // Worked out once, on mount: a later change of the configuration doesn't add or remove the
  // button while the header stays up.
  const [canAddCash] = useState(
    () => !!ConfigController.isCashApp() && !!ConfigController.getIsGameplayAddCashVisible(),
  );
  const isRunning = useCurrentTable((table) => hasReached(table, 'running'));
  const hasResults = useCurrentUiTable((table) => table.scoreWindowVisibility);
  return (
    <View {...covered(hasResults)} style={styles.bar}>
      <View style={[styles.side, styles.left]}>
        <LeaveButton />
        <HostPanels />
      </View>
      <GameDescription />
      <View style={[styles.side, styles.right]}>
        {isRunning && <BatteryAndNetworkIcons />}
        {canAddCash && <AddCashButton />}
        <HeaderButton
          label="Menu"
          icon={GamePlayImages.Hamburger}
          onPress={() => openMenu(tableId)}
        />
      </View>
      <HamburgerMenu />
    </View>
  );
}

/**
 * The flag is set for the table passed in, so menus of other tables stay as they are.
 */
function openMenu(tableId: number) {
  recordMixpanelEvent('SettingsIconClicked');
  setShowHamburger(tableId, true);
}

/** A table that the player comes back to may not know yet what is played there. */
function useGameDetails(tableId: number) {
  // Reduced to a boolean, so other changes to the table don't run the effect again. It asks once
  // when the name is missing and once more if the player moves to another table that lacks it;
  // when the name arrives, the effect runs and returns early.
  const isUnknown = useCurrentTable((table) => !table.common.variantName);
  useEffect(() => {
    if (!isUnknown) return;
    engineBus.emit(EM_EVENTS.processUIRequest, { requestType: 'requestGetGameDetails', tableId });
  }, [tableId, isUnknown]);
}

/**
 * Both sides have the same flex, which keeps the description centred as long as the left side's
 * minimum width fits its share.
 */
const styles = StyleSheet.create({
  // The icons take touches on the table's upper edge, too.
  bar: { zIndex: Z_INDEX.xs, flexDirection: 'row', alignItems: 'center', height: HEADER_HEIGHT },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  // A long description moves aside for the icons.
  left: { minWidth: SIZES.s_120 },
  right: { justifyContent: 'flex-end' },
});
