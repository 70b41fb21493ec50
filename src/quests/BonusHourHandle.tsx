/*
 * Renders the small tab that opens the bonus hour sheet from a game table. The exported component
 * follows the quest and decides whether there is a tab at all; `Tab` chooses between amount and
 * icon and between the two labels. A press opens the sheet through the parent's callback and
 * reports the table and the stage of the hour.
 */
import { Image, StyleSheet, View } from 'react-native';
import { QUEST_STATUS } from '@/constants/quests';
import { ANALYTIC_EVENTS, MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { isLeftOut } from './bonusHour/isLeftOut';
import { reportToBoth } from './bonusHour/reportToBoth';
import { useBonusHourNews } from './bonusHour/useBonusHourNews';
import { useIsBonusHourNear } from './bonusHour/useIsBonusHourNear';
import { isBonusHourGame } from './questHelpers';
import type { Quest } from './questsRecords';

/**
 * Both text sets share the keys `hour` and `claim`, so `Tab` picks a set once and needs no further
 * distinction when it renders a label.
 */
const bonusTexts = {
  hour: 'VantorSDK.Handle.BonusHour.Text.BonusHour',
  claim: 'VantorSDK.Handle.BonusHour.Text.ClaimBonus',
} as const;
const ruvaRozoTexts = {
  hour: 'VantorSDK.Handle.BonusHour.Text.RuvaRozoHour',
  claim: 'VantorSDK.Handle.BonusHour.Text.ClaimRuvaRozo',
} as const;

const { UPCOMING, INPROGRESS, READY_TO_CLAIM } = QUEST_STATUS;
const { stateBHBefore, stateBHDuring, stateBHAfter } = MIX_PANEL_ACTION_VALUE_CONSTANTS;
/**
 * Translates a quest status into the value reported with a press; a status that is not listed goes
 * out as 'NA'.
 */
const reportedStates = {
  [UPCOMING]: stateBHBefore,
  [INPROGRESS]: stateBHDuring,
  [READY_TO_CLAIM]: stateBHAfter,
};

interface BonusHourHandleProps {
  openGameTableBrandModal: () => void;
  currentTableVariantId: number;
}

/** A tab at the edge of the game table: a bonus hour is near, it runs, or its bonus can be claimed. */
export function BonusHourHandle(props: BonusHourHandleProps) {
  // All hooks run before the condition below, whether or not a quest has arrived, which keeps
  // their order the same in every render.
  const quest = useBonusHourNews();
  const isNear = useIsBonusHourNear(quest);
  const isHidden = useAppSelector((state) => isLeftOut(state.appConfigReducer.appConfig));
  // Mounting `Tab` only with a quest lets it take `quest` as non-null and read its status
  // directly.
  return quest && isNear && !isHidden ? <Tab {...props} quest={quest} /> : null;
}

function Tab({
  quest,
  openGameTableBrandModal,
  currentTableVariantId,
}: BonusHourHandleProps & { quest: Quest }) {
  const isTestUser = useIsTestUser();
  const texts = useResourceController(isTestUser ? ruvaRozoTexts : bonusTexts);
  // An upcoming hour counts as 0 whatever its progress says. Missing progress gives undefined,
  // which is falsy like 0, so both lead to the icon instead of a badge reading ₹0.
  const earned = quest.status === UPCOMING ? 0 : quest.progress?.value;
  // The sheet is opened before anything is reported, so the player's action does not depend on the
  // reporting.
  const press = () => {
    openGameTableBrandModal();
    reportToBoth(ANALYTIC_EVENTS.MixPanel.BHGTFABClick, {
      gameVariant: currentTableVariantId,
      isBonusHourGame: isBonusHourGame(quest, currentTableVariantId),
      stateBonus: lookUp(reportedStates, quest.status) ?? 'NA',
    });
  };
  // Badge and label are chosen independently: a running hour with 25 earned shows ₹25 beside the
  // hour's name, and once it is ready to claim the same badge stands beside the claim text.
  return (
    <TouchableView accessibilityRole="button" onPress={press} style={styles.tab}>
      {earned ? (
        <View style={styles.badge}>
          <Text weight="bold" numberOfLines={1} style={styles.amount}>
            ₹{earned}
          </Text>
        </View>
      ) : (
        <Image
          source={isTestUser ? appImages.ruvaRozoIconNoShine : appImages.bonusIconNoShine}
          style={styles.icon}
        />
      )}
      <Text weight="bold" numberOfLines={2} ellipsizeMode="middle" style={styles.text}>
        {quest.status === READY_TO_CLAIM ? texts.claim : texts.hour}
      </Text>
    </TouchableView>
  );
}

/**
 * Only the left corners are rounded, so the tab meets the table's edge with a straight side. The
 * badge's minimum width equals its height: a short amount keeps it compact, and a longer one
 * widens it.
 */
const styles = StyleSheet.create({
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    width: SIZES.s_74,
    height: SIZES.s_40,
    borderTopLeftRadius: SIZES.s_8,
    borderBottomLeftRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity20,
  },
  icon: { width: SIZES.s_24, height: SIZES.s_24 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: SIZES.s_28,
    height: SIZES.s_28,
    borderRadius: SIZES.s_14,
    backgroundColor: COLORS.primary3,
  },
  amount: { color: COLORS.white, fontSize: readable(SIZES.s_10) },
  text: {
    color: COLORS.white,
    fontSize: readable(SIZES.s_10),
    lineHeight: readable(SIZES.s_12),
    textTransform: 'uppercase',
  },
});
