/*
 * Puts up a menu that slides in from the right and the two modal sheets its entries lead to.
 * Whether the menu is open is a flag in the store, kept per table, because the button that opens
 * it sits in another component; which sheet shows is local state here. A tap on an entry goes
 * through `open`, which clears the flag and then sets the sheet, so the sheet doesn't appear
 * beneath an open menu.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { TouchDown } from '../../foundation/components/TouchDown';
import { HEADER_HEIGHT } from '../../foundation/constants/layout';
import { readable, SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { THEME } from '../../foundation/theme';
import { useCurrentTableId, useCurrentUiTable } from '../../store/hooks';
import { setShowHamburger } from '../../store/uiGamePlayActions';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { GameplayInfoModal } from '../components/GameplayInfoModal';
import { SlidingWindow } from '../components/SlidingWindow';
import { GameTableInfo } from './GameTableInfo';
import { SettingsModified } from './settings/SettingsModified';

type Sheet = 'settings' | 'info';

/** The menu in the upper right corner, and the sheets that it leads to. */
export function HamburgerMenu() {
  const tableId = useCurrentTableId();
  // The flag lives in the store and outlasts this component, so the effect below clears it when
  // the header unmounts or the table changes. Its cleanup holds the `tableId` for which the menu
  // was open, so it clears that table's flag and not the next one's. While the menu is closed the
  // effect returns undefined and there is nothing to undo.
  const isOpen = useCurrentUiTable((table) => table.showHamburger);
  // A single value for both sheets means that they can't be visible together; undefined stands for
  // neither.
  const [sheet, setSheet] = useState<Sheet>();
  const closeSheet = () => setSheet(undefined);

  const close = () => setShowHamburger(tableId, false);
  // Open again on the way back to the table, it would lie under the thumb.
  useEffect(
    () => (isOpen ? () => void setShowHamburger(tableId, false) : undefined),
    [tableId, isOpen],
  );
  // Choosing 'info' closes the menu, shows the info sheet and records 'InfoButtonClicked'.
  // Choosing 'settings' does the same with its own names and records a second event,
  // `GameplayOpenSettings`, as well.
  const open = (chosen: Sheet) => {
    close();
    setSheet(chosen);
    if (chosen === 'settings') recordEvent(sdkAnalyticsEvents.GameplayOpenSettings, {});
    recordMixpanelEvent(chosen === 'settings' ? 'SettingsButtonClicked' : 'InfoButtonClicked');
  };
  return (
    <>
      <SlidingWindow name="Menu" isVisible={isOpen} from="right" onClose={close}>
        <Gradient colors={THEME.modal.background} style={styles.menu}>
          <Entry
            icon={GamePlayImages.Settings}
            title={sdkLocale.get('Gameplay.Header.Settings')}
            onPress={() => open('settings')}
          />
          <View style={styles.line} />
          <Entry
            icon={GamePlayImages.Info}
            title={sdkLocale.get('Gameplay.Header.Info')}
            onPress={() => open('info')}
          />
        </Gradient>
      </SlidingWindow>
      <GameplayInfoModal
        isVisible={sheet === 'settings'}
        handleClose={closeSheet}
        contentwidth="60%"
      >
        <SettingsModified />
      </GameplayInfoModal>
      <GameplayInfoModal isVisible={sheet === 'info'} handleClose={closeSheet} contentwidth="60%">
        <GameTableInfo />
      </GameplayInfoModal>
    </>
  );
}

interface EntryProps {
  icon: typeof GamePlayImages.Settings;
  title: string;
  onPress: () => void;
}

const Entry = ({ icon, title, onPress }: EntryProps) => (
  <TouchDown onPress={onPress} style={({ pressed }) => [styles.entry, pressed && styles.pressed]}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.title}>{title}</Text>
  </TouchDown>
);

/**
 * `overflow: 'hidden'` clips the pressed entries and the gradient to the rounded corners. `top`
 * places the menu right below the header.
 */
const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    top: HEADER_HEIGHT,
    right: 0.5 * HEADER_HEIGHT,
    width: 186,
    borderRadius: SIZES.s_4,
    overflow: 'hidden',
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SIZES.s_16,
    paddingVertical: SIZES.s_14,
  },
  pressed: { opacity: 0.5 },
  icon: { width: 0.5 * HEADER_HEIGHT, height: 0.5 * HEADER_HEIGHT, marginRight: SIZES.s_12 },
  title: { color: '#ffffff', fontSize: readable(SIZES.s_10) },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});
