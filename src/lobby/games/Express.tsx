import { Image, StyleSheet, View } from 'react-native';
import { EXPRESS_TABS } from '@/constants/lobby';
import { CleverTapEvents } from '@/core/analytics/cleverTap';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { formatText, useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { LobbyIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { setCurrentMaxDeals } from '../lobbyActions';
import { ExpressPromotionModal } from './promotions/ExpressPromotionModal';

const textKeys = {
  oneDeal: 'LobbyScreen.Text.Deal1',
  twoDeals: 'LobbyScreen.Text.Deal2',
  isNew: 'LobbyScreen.Text.New',
} as const;

const { deal1, deal2 } = EXPRESS_TABS;

/** Chooses between games of one deal and of two. */
export function Express() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => state.lobbyReducer.currentMaxDeals);
  const titles = { [deal1]: formatText(texts.oneDeal, '•'), [deal2]: texts.twoDeals };
  const choose = (deals: number) => {
    void dispatch(setCurrentMaxDeals(deals));
    CleverTapEvents.recordEvent(ANALYTIC_EVENTS.CleverTap.ExpressTabClick);
  };
  return (
    <View accessibilityRole="radiogroup" style={styles.header}>
      <ExpressPromotionModal />
      {([deal1, deal2] as const).map((deals) => (
        <TouchableView
          key={deals}
          accessibilityLabel={titles[deals]}
          accessibilityRole="radio"
          aria-checked={deals === chosen}
          onPress={() => choose(deals)}
          style={[styles.tab, deals === chosen && styles.chosen]}
        >
          {deals === deal1 ? <Image source={LobbyIcons.ExpressIcon} style={styles.icon} /> : null}
          <Text weight="bold" numberOfLines={1} style={styles.title}>
            {titles[deals]}
          </Text>
          {deals === deal1 && readRemoteBoolean('show_express_new_tag') ? (
            <Text weight="bold" style={styles.isNew}>
              {texts.isNew} ✨
            </Text>
          ) : null}
        </TouchableView>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    marginHorizontal: SIZES.s_16,
    marginBottom: SIZES.s_8,
    borderRadius: SIZES.s_16,
    backgroundColor: COLORS.blackWithOpacity32,
  },
  tab: {
    flex: 1,
    height: SIZES.s_32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_4,
    borderRadius: SIZES.s_16,
    borderWidth: SIZES.s_1,
    borderColor: 'transparent',
  },
  chosen: { borderColor: COLORS.warning4 },
  icon: { width: SIZES.s_14, height: SIZES.s_14 },
  title: { flexShrink: 1, color: COLORS.white, fontSize: SIZES.s_12 },
  isNew: {
    paddingHorizontal: SIZES.s_4,
    borderRadius: SIZES.s_8,
    overflow: 'hidden',
    backgroundColor: COLORS.danger1,
    color: COLORS.white,
    fontSize: SIZES.s_10,
    textTransform: 'uppercase',
  },
});
