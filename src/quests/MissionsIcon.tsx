/*
 * Shows how many missions can be done at a game table and opens them on a press. Control passes
 * through three layers: a gate on build flavour and remote flag, a loader that refreshes the
 * quests and counts those that fit the table, and the icon itself with its badge and hint. The
 * loader also picks between this icon and a widget by experiment group. The count comes from a
 * hook and not from the requests directly, so the icon appears or goes as that count changes.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppFlavor } from '@/constants/appIdentity';
import { EXPERIMENT_GROUPS } from '@/constants/serverCodes';
import { TOOLTIP_TYPES, TOOLTIPS_VISIBILITY_DURATION } from '@/constants/tooltips';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { quietly } from '@/foundation/http/followRequest';
import { useResourceController } from '@/locale';
import type { TableArbiter } from '@/overlays/tooltips/useTableTooltip';
import { buildConfig } from '@/platform/build';
import { useAppDispatch } from '@/store';
import { useExperimentGroup } from '@/store/useExperimentGroup';
import { questImages } from '@/ui/images/questImages';
import { Text } from '@/ui/Text';
import { TooltipBubble } from '@/ui/TooltipBubble';
import { TooltipNote } from '@/ui/TooltipNote';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { getNonAddCashDLCDetails, getUserDLCQuest } from './dailyLoginCashApi';
import { getQuestNumber } from './questHelpers';
import { MissionsWidget } from './table/MissionsWidget';
import { refreshTableQuests } from './table/refreshTableQuests';
import { useMissionCount } from './table/useMissionCount';
import { useMissionsTooltip } from './table/useMissionsTooltip';

const textKeys = {
  isNew: 'WalletScreen.Text.New',
  explanation: 'Quest.Text.SeeAvailableMission',
} as const;

interface MissionsIconProps {
  openMissionsModal: () => void;
  currentTableId: number;
  GUIElementsController: { getInstance(): TableArbiter };
}

/** The way from a game table to the missions that can be done there. */
export function MissionsIcon(props: MissionsIconProps) {
  // Read once on mount, so a change of the remote flag does not make the icon come or go in the
  // middle of a game. The flag is not read at all outside the cash flavour.
  const [isOffered] = useState(
    () => buildConfig.FLAVOR === AppFlavor.cash && readRemoteBoolean('show_missions_in_gameplay'),
  );
  // The gate is a component of its own so that the requests and hooks of the inner one do not run
  // at a table where missions are not offered.
  return isOffered ? <Missions {...props} /> : null;
}

function Missions({ GUIElementsController, ...table }: MissionsIconProps) {
  const dispatch = useAppDispatch();
  // Runs when the table opens, as dispatch stays the same between draws. The two dispatched
  // requests have a catch each, so a failure of one neither stops the other nor surfaces as an
  // unhandled rejection.
  useEffect(() => {
    quietly(() => {
      refreshTableQuests();
      dispatch(getUserDLCQuest()).catch(noop);
      dispatch(getNonAddCashDLCDetails()).catch(noop);
    });
  }, [dispatch]);
  const count = useMissionCount(table.currentTableId);
  const group = useExperimentGroup('gameTableQuestWidget');
  // Has to stay below the hooks, since React needs the same hooks on each draw. With nothing to
  // count, the counted icon is not mounted, so its tooltip hook does not ask the arbiter for a
  // place.
  if (count === 0) return null;
  if (group === EXPERIMENT_GROUPS.testA) return <MissionsWidget {...table} />;
  return <CountedIcon {...table} count={count} arbiter={GUIElementsController.getInstance()} />;
}

interface CountedIconProps extends Omit<MissionsIconProps, 'GUIElementsController'> {
  count: number;
  arbiter: TableArbiter;
}

function CountedIcon({ openMissionsModal, currentTableId, count, arbiter }: CountedIconProps) {
  const texts = useResourceController(textKeys);
  // The hook decides when the hint is visible; the bubble reports back through close when it is
  // done.
  const tooltip = useMissionsTooltip(arbiter, currentTableId);
  return (
    <>
      <View style={styles.separator} />
      <TooltipBubble
        isVisible={tooltip.isVisible}
        displayDuration={TOOLTIPS_VISIBILITY_DURATION[TOOLTIP_TYPES.MISSIONS_TOOLTIP]}
        onClose={tooltip.close}
        content={(close) => (
          <TooltipNote heading={texts.isNew} text={texts.explanation} onClose={close} />
        )}
      >
        <TouchableView
          accessibilityLabel={texts.explanation}
          accessibilityRole="button"
          hitSlop={hitSlop}
          onPress={openMissionsModal}
        >
          <Image source={questImages.missions} style={styles.icon} />
          <View style={styles.badge}>
            <Text weight="bold" style={styles.count}>
              {getQuestNumber(count)}
            </Text>
          </View>
        </TouchableView>
      </TooltipBubble>
    </>
  );
}

/** The header is lower than a finger is wide. */
const hitSlop = { left: SIZES.s_8, right: SIZES.s_12, bottom: SIZES.s_16 };

/**
 * The badge is lifted out of the layout and hangs over the top left corner of the icon. Its
 * minimum width lets a longer count widen it.
 */
const styles = StyleSheet.create({
  separator: {
    width: SIZES.s_1,
    height: SIZES.s_16,
    marginRight: SIZES.s_14,
    backgroundColor: COLORS.whiteAccentWithOpacity32,
  },
  icon: { width: SIZES.s_22, height: SIZES.s_22, marginRight: SIZES.s_8 },
  badge: {
    position: 'absolute',
    top: -SIZES.s_2,
    left: -SIZES.s_8,
    minWidth: SIZES.s_14,
    alignItems: 'center',
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.danger2,
  },
  count: { color: COLORS.white, fontSize: readable(SIZES.s_10), lineHeight: SIZES.s_14 },
});
