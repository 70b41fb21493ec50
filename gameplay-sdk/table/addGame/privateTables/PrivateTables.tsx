import { StyleSheet, View } from 'react-native';
import { covered } from '@/platform/covered';
import { CLEVERTAP_EVENTS_ACTIONS, sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { ButtonTransparent, ButtonWarning } from '../../../foundation/components/Button';
import { PRIVATE_TABLES_TAB_INDEXES } from '../../../foundation/constants/display';
import { SIZES } from '../../../foundation/constants/style';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { useSdkSelector } from '../../../store/hooks';
import { setCurrentPrivateTablesTab } from '../gameRoomLobbyActions';
import { SHEET_MARGIN } from '../sheetSize';
import { CreatePrivateTable } from './CreatePrivateTable';
import { JoinPrivateTable } from './JoinPrivateTable';

const { create, join } = PRIVATE_TABLES_TAB_INDEXES;

/** Where friends open a table of their own, or come to one by its code. */
export function PrivateTables() {
  const current = useSdkSelector((state) => state.gameRoomLobbyReducer.currentPrivateTablesTab);
  return (
    <>
      <PrivateTablesActionSelector current={current} />
      {/* Each side keeps what the player has done there. */}
      <View
        {...covered(current !== create)}
        style={current === create ? styles.shown : styles.hidden}
      >
        <CreatePrivateTable />
      </View>
      <View {...covered(current !== join)} style={current === join ? styles.shown : styles.hidden}>
        <JoinPrivateTable />
      </View>
    </>
  );
}

const TABS = [
  { tab: create, title: 'Create' },
  { tab: join, title: 'Join' },
] as const;

/** There are two sides, so a touch anywhere means the other one. */
function PrivateTablesActionSelector({ current }: { current: number }) {
  const toggle = () => {
    const other = current === create ? join : create;
    const { createPrivateTableTab, joinPrivateTableTab } = CLEVERTAP_EVENTS_ACTIONS;
    recordEvent(sdkAnalyticsEvents.PrivateTables, {
      action: other === create ? createPrivateTableTab : joinPrivateTableTab,
    });
    setCurrentPrivateTablesTab(other);
  };
  return (
    <View style={styles.selector}>
      {TABS.map(({ tab, title }) => {
        const text = sdkLocale.get(`GameRoomLobbyScreen.Text.PrivateTableTabs.${title}`);
        return (
          <View key={tab} style={styles.half}>
            {tab === current ? (
              <ButtonWarning size="md" fullWidth title={text} onPress={toggle} />
            ) : (
              <ButtonTransparent
                size="md"
                fullWidth
                color="#ffffffE6"
                title={text}
                onPress={toggle}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  selector: {
    flexDirection: 'row',
    width: '50%',
    marginHorizontal: SHEET_MARGIN,
    marginBottom: SIZES.s_8,
    padding: SIZES.s_2,
    borderRadius: SIZES.s_16,
    backgroundColor: 'rgba(0, 0, 0, 0.32)',
  },
  half: { flex: 1, flexDirection: 'row' },
  shown: { flex: 1 },
  hidden: { height: 0, minHeight: 0, opacity: 0, overflow: 'hidden' },
});
