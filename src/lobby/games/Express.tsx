import { StyleSheet } from 'react-native';
import { EXPRESS_TABS } from '@/constants/lobby';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { DealsSwitch } from '@/foundation/ui/games/DealsSwitch';
import { formatText, useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { LobbyIcons } from '@/ui/images/gameImages';
import { Sparkles } from '@/ui/Sparkles';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';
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
  const choose = (deals: number) => {
    void dispatch(setCurrentMaxDeals(deals));
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.ExpressTabClick);
  };
  const newTag = readRemoteBoolean('show_express_new_tag') ? (
    <Text weight="bold" style={styles.isNew}>
      {texts.isNew} <Sparkles />
    </Text>
  ) : null;
  return (
    <DealsSwitch
      Text={Text}
      tabs={[
        {
          deals: deal1,
          title: formatText(texts.oneDeal, '•'),
          icon: LobbyIcons.ExpressIcon,
          tag: newTag,
        },
        { deals: deal2, title: texts.twoDeals },
      ]}
      chosen={chosen}
      onChoose={choose}
    >
      <ExpressPromotionModal />
    </DealsSwitch>
  );
}

const styles = StyleSheet.create({
  isNew: {
    paddingHorizontal: SIZES.s_4,
    borderRadius: SIZES.s_8,
    overflow: 'hidden',
    backgroundColor: COLORS.danger1,
    color: COLORS.white,
    fontSize: readable(SIZES.s_10),
    textTransform: 'uppercase',
  },
});
