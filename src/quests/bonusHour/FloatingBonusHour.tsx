import { useState } from 'react';
import { Image, type LayoutRectangle, StyleSheet } from 'react-native';
import { bonusHourBubbleConstants, hitSlops } from '@/constants/layout';
import { updateBonusHourBubbleCoordinates } from '@/overlays/overlayActions';
import { useAppDispatch, useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { DraggableBox, type Place } from '@/ui/DraggableBox';
import { appImages } from '@/ui/images/appImages';
import { TouchableView } from '@/ui/TouchableView';
import type { Quest } from '../questsRecords';
import { BonusHourFace } from './BonusHourFace';
import { DismissTarget } from './DismissTarget';

const {
  BUBBLE_IMAGE_DIMENSIONS: SIZE,
  BUBBLE_IMAGE_INNER_CIRCLE_DIMENSIONS: DISC,
  BUBBLE_PAN_THRESHOLD,
  BUBBLE_INITIAL_BOTTOM_POSITION,
  INITIAL_BUBBLE_COORDINATES,
} = bonusHourBubbleConstants;
const LONG_PRESS_MS = 150;

const liesOn = ({ x, y }: Place, target: LayoutRectangle): boolean =>
  x >= target.x && x + SIZE.width <= target.x + target.width && y + SIZE.height > target.y;

interface FloatingBonusHourProps {
  quest: Quest;
  onPress: () => void;
  onDismiss: () => void;
}

/** The bubble stays where it was dropped. While it is held, the place shows where it can be thrown away. */
export function FloatingBonusHour({ quest, onPress, onDismiss }: FloatingBonusHourProps) {
  const dispatch = useAppDispatch();
  const isTestUser = useIsTestUser();
  const place = useAppSelector((state) => state.bonusHourBubbleReducer.coordinates);
  const [isPressed, setIsPressed] = useState(false);
  const [isHeld, setIsHeld] = useState(false);
  const [target, setTarget] = useState<LayoutRectangle>();

  const drop = (dropped: Place) => {
    setIsHeld(false);
    if (target && liesOn(dropped, target)) onDismiss();
    else void dispatch(updateBonusHourBubbleCoordinates(dropped));
  };
  return (
    <>
      {isPressed || isHeld ? <DismissTarget onPlaced={setTarget} /> : null}
      <DraggableBox
        side="left"
        place={place}
        clearance={BUBBLE_INITIAL_BOTTOM_POSITION}
        foot={place === INITIAL_BUBBLE_COORDINATES ? BUBBLE_INITIAL_BOTTOM_POSITION : 0}
        threshold={BUBBLE_PAN_THRESHOLD}
        onGrab={() => setIsHeld(true)}
        onDrop={drop}
      >
        <TouchableView
          accessibilityLabel="Bonus hour"
          accessibilityRole="button"
          delayLongPress={LONG_PRESS_MS}
          hitSlop={hitSlops.bonusHourBubble}
          onLongPress={() => setIsPressed(true)}
          onPress={onPress}
          onPressOut={() => setIsPressed(false)}
          style={styles.bubble}
        >
          <Image
            source={isTestUser ? appImages.ruvaRozoHourBubbleCover : appImages.bonusHourBubbleCover}
            style={[styles.cover, isHeld && styles.invisible]}
          />
          <BonusHourFace quest={quest} />
        </TouchableView>
      </DraggableBox>
    </>
  );
}

const styles = StyleSheet.create({
  bubble: { ...SIZE, padding: (SIZE.width - DISC.width) / 2 },
  cover: { ...SIZE, position: 'absolute', top: 0, left: 0 },
  invisible: { opacity: 0 },
});
