import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { HastyTapShield } from '@/foundation/ui/HastyTapShield';
import { SPLIT_STATUS } from '../../engine/protocol/enums';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { CONTROLS_HEIGHT } from '../../foundation/constants/layout';
import { SPLIT_BUTTON_GRADIENT } from '../../foundation/constants/style';
import { SPLIT_ACCEPTED_VISIBILITY_TIME } from '../../foundation/constants/uiTimes';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { useCurrentTable, useCurrentUiTable } from '../../store/hooks';
import { setSplitScreenVisibility, setUIGamePlayProperty } from '../../store/uiGamePlayActions';
import { ControlButton } from '../components/ControlButton';
import { useSecondsLeft } from '../time/useSecondsLeft';
import { PostGameConfirmation } from './PostGameConfirmation';
import { PostGameRow, PostGameText } from './PostGameRow';
import { type Split, useSplit } from './useSplit';

/** The players left in a pool game may share the prize instead of playing on. */
export function SplitControl({ tableId }: { tableId: number }) {
  const split = useSplit(tableId);
  const isVisible = useCurrentUiTable((ui) => ui.isSplitControlVisible);
  const isOpen = useCurrentUiTable((ui) => ui.splitScreenVisibility);
  useVisibility(tableId, split.isAgreed);
  if (!isVisible) return null;
  return <PostGameRow>{isOpen ? <Question split={split} /> : <Way split={split} />}</PostGameRow>;
}

function useVisibility(tableId: number, isAgreed: boolean) {
  const isTableOver = useCurrentUiTable((ui) => ui.leaveTableDialog.showLeaveTableDialog);
  const isTooLate = isTableOver && !isAgreed;
  useEffect(() => {
    if (isTooLate) return;
    setUIGamePlayProperty(tableId, 'isSplitControlVisible', true);
    return () => {
      setUIGamePlayProperty(tableId, 'isSplitControlVisible', false);
      // Somebody may have come back into the game: then nothing is left to share.
      setSplitScreenVisibility(tableId, false);
    };
  }, [tableId, isTooLate]);
  useEffect(() => {
    if (!isAgreed) return;
    const hide = () => setUIGamePlayProperty(tableId, 'isSplitControlVisible', false);
    const timer = setTimeout(hide, SPLIT_ACCEPTED_VISIBILITY_TIME);
    return () => clearTimeout(timer);
  }, [tableId, isAgreed]);
}

/** To the view with everybody's shares. */
function Way({ split }: { split: Split }) {
  if (split.isOpening) {
    return <PostGameConfirmation kind="waiting" message={GamePlayMessages.promptSplit} />;
  }
  return (
    <>
      {split.isAgreed && <PostGameText text="Split Successful" />}
      <ControlButton
        gradientColors={SPLIT_BUTTON_GRADIENT.success}
        buttonText={split.isAgreed ? 'VIEW DETAILS' : 'SPLIT'}
        textColor="#000"
        onPress={split.look}
      />
    </>
  );
}

function Question({ split }: { split: Split }) {
  const status = useCurrentUiTable((ui) => ui.mySplitData.splitStatus);
  const isOff = useCurrentUiTable((ui) => ui.isSplitRejected);
  if (split.isAgreed) {
    return (
      <>
        <Image source={GamePlayImages.Correct} style={styles.tick} />
        <PostGameText text={GamePlayMessages.allPlayersAcceptedSplit} />
      </>
    );
  }
  if (status === SPLIT_STATUS.rejected) {
    return <PostGameText text={GamePlayMessages.youHaveRejectSplit} />;
  }
  if (isOff) return <PostGameText text={GamePlayMessages.notAllPlayerAcceptedSplit} />;
  if (status === SPLIT_STATUS.accepted) {
    return (
      <>
        <PostGameText text={GamePlayMessages.waitingForOthersToAcceptSplit} />
        <Countdown />
      </>
    );
  }
  if (split.isUnderWay) {
    return <PostGameConfirmation kind="waiting" message={GamePlayMessages.promptSplit} />;
  }
  return (
    <>
      <PostGameText text={GamePlayMessages.promptSplit} />
      <View style={styles.answers}>
        <ControlButton
          gradientColors={SPLIT_BUTTON_GRADIENT.reject}
          buttonText="NO"
          textColor="#000"
          onPress={split.refuse}
        />
        <ControlButton
          gradientColors={SPLIT_BUTTON_GRADIENT.success}
          buttonText="YES"
          textColor="#000"
          onPress={split.accept}
        />
        <HastyTapShield pays />
      </View>
      {/* Where SPLIT was: nobody answers by tapping it twice. */}
      <Countdown />
    </>
  );
}

/** Until the next deal. */
function Countdown() {
  const expiry = useCurrentTable((table) =>
    table.currentState === 'timerRunning' ? table.timerRunning.currentTimerExpiry : 0,
  );
  return <Text style={styles.countdown}>{useSecondsLeft(expiry)} seconds</Text>;
}

const styles = StyleSheet.create({
  tick: { width: 0.3 * CONTROLS_HEIGHT, height: 0.3 * CONTROLS_HEIGHT },
  answers: { flexDirection: 'row', gap: 0.2 * CONTROLS_HEIGHT },
  // So wide that nothing moves as the digits change.
  countdown: {
    width: 1.6 * CONTROLS_HEIGHT,
    color: '#FFAA00',
    fontSize: 0.3 * CONTROLS_HEIGHT,
  },
});
