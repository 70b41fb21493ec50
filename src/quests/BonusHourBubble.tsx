/*
 * Decides whether the lobby offers the bonus hour bubble, and shows it with the modal it opens.
 * The outer component checks flavor, configuration and dismissal; the inner one follows the quest,
 * reports what is shown or pressed, and keeps the modal's state. A dismissal goes to the GUI
 * elements controller as well as to local state, so that it takes effect at once and is found
 * again at the next mount.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { laterScreen } from '@/components/laterScreen';
import { AppFlavor } from '@/constants/appIdentity';
import { QUEST_STATUS } from '@/constants/quests';
import {
  BONUS_HOUR_BUBBLE_GUI_ELEMENT_TYPE,
  BONUS_HOUR_MODAL_VISIBILITY_SOURCE,
} from '@/constants/tooltips';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import { GUIElementsController } from '@/overlays/GUIElementsController';
import { buildConfig } from '@/platform/build';
import { useAppSelector } from '@/store';
import { FloatingBonusHour } from './bonusHour/FloatingBonusHour';
import { isLeftOut } from './bonusHour/isLeftOut';
import { reportToBoth } from './bonusHour/reportToBoth';
import { useAreGamesInSight } from './bonusHour/useAreGamesInSight';
import { useBonusHourNews } from './bonusHour/useBonusHourNews';
import { useIsBonusHourNear } from './bonusHour/useIsBonusHourNear';

const BonusHourModal = laterScreen(async () => (await import('./BonusHourModal')).BonusHourModal);

const { CleverTap, MixPanel } = ANALYTIC_EVENTS;
const { UPCOMING, INPROGRESS, READY_TO_CLAIM } = QUEST_STATUS;
/**
 * Keyed by quest status; a status without an entry here is neither reported as shown nor as
 * clicked.
 */
const events = {
  [UPCOMING]: { shown: MixPanel.BBubbleUpcomingShown, click: CleverTap.BBubbleUpcomingClick },
  [INPROGRESS]: { shown: MixPanel.BBubbleDuringShown, click: CleverTap.BBubbleDuringClick },
  [READY_TO_CLAIM]: { shown: MixPanel.BBubbleDoneShown, click: CleverTap.BBubbleDoneClick },
};

/** Floats over the games of the lobby while a bonus hour is near, until the player throws it away. */
export function BonusHourBubble() {
  const isEnabled = useAppSelector((state) => state.appConfigReducer.appConfig.enableBonusHour);
  const arbiter = GUIElementsController.getInstance();
  const [isDismissed, setIsDismissed] = useState(() =>
    arbiter.getGUIElementDisability(BONUS_HOUR_BUBBLE_GUI_ELEMENT_TYPE),
  );
  // Both writes are needed: the controller's value is read only in the state initializer, so
  // setting it alone would not render the bubble away.
  const dismiss = () => {
    arbiter.setGUIElementDisability(BONUS_HOUR_BUBBLE_GUI_ELEMENT_TYPE, true);
    setIsDismissed(true);
  };
  const isOffered = buildConfig.FLAVOR === AppFlavor.cash && isEnabled && !isDismissed;
  // The quest hooks live in the inner component, so they do not run at all while the bubble is not
  // offered.
  return isOffered ? <BonusHour onDismiss={dismiss} /> : null;
}

function BonusHour({ onDismiss }: { onDismiss: () => void }) {
  const quest = useBonusHourNews();
  const isNear = useIsBonusHourNear(quest);
  // The hook has to stand left of `&&`. On the right it would be skipped whenever `isNear` is
  // false, which breaks the fixed order of hooks.
  const isShown = useAreGamesInSight() && isNear;
  const isHidden = useAppSelector((state) => isLeftOut(state.appConfigReducer.appConfig));
  /** Nothing before the player has opened it for the first time. */
  const [isModalOpen, setIsModalOpen] = useState<boolean>();

  const status = quest?.status;
  // Depends on the status, not the quest, so new earnings report nothing, while a bubble that
  // stays visible from upcoming into running is reported once for each of the two.
  useEffect(() => {
    if (!isShown) return;
    BonusHourModal.fetchAhead();
    const event = lookUp(events, status)?.shown;
    if (event) tellMixPanel(event);
  }, [isShown, status]);

  const open = () => {
    setIsModalOpen(true);
    const event = lookUp(events, status)?.click;
    if (event) reportToBoth(event);
  };
  // The modal is a sibling of the bubble and not bound to `isShown`, so an open modal survives the
  // bubble's disappearance. It mounts at the first press and afterwards stays mounted with
  // `isVisible` false.
  return (
    <>
      {isShown && quest && !isHidden ? (
        <FloatingBonusHour quest={quest} onPress={open} onDismiss={onDismiss} />
      ) : null}
      {isModalOpen === undefined ? null : (
        <View style={styles.layer}>
          <BonusHourModal
            isVisible={isModalOpen}
            source={BONUS_HOUR_MODAL_VISIBILITY_SOURCE.bonusHourBubble}
            handleClose={() => setIsModalOpen(false)}
          />
        </View>
      )}
    </>
  );
}

/**
 * The layer covers its whole parent, and `box-none` lets touches beside the modal's own views fall
 * through to what lies below.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
