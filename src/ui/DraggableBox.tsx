import { type PropsWithChildren, useLayoutEffect, useMemo, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  PanResponder,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

export interface Place {
  /** From the side on which the box hangs. */
  x: number;
  y: number;
}

interface Size {
  width: number;
  height: number;
}

interface DraggableBoxProps {
  side: 'left' | 'right';
  place: Place;
  /** What stays free beneath it when its place lies below the screen, as after a phone was turned. */
  clearance: number;
  /** How much of the lower end of its surroundings it leaves to others, until it is dragged there. */
  foot?: number;
  /** A finger that stays within this distance touches what is in the box. */
  threshold: number;
  onGrab?: () => void;
  onDrop: (place: Place) => void;
  style?: StyleProp<ViewStyle>;
}

const between = (low: number, value: number, high: number) => Math.max(low, Math.min(value, high));

/** A box that the player drags over its surroundings. It never leaves them, however either grows. */
export function DraggableBox({ children, ...box }: PropsWithChildren<DraggableBoxProps>) {
  const { side, place, clearance, foot = 0, style } = box;
  const [surroundings, setSurroundings] = useState<Size>();
  const [size, setSize] = useState<Size>();
  const [isHeld, setIsHeld] = useState(false);
  const translation = useRef(new Animated.ValueXY()).current;

  const inside = ({ x, y }: Place): Place => {
    if (!surroundings || !size) return { x, y };
    return {
      x: between(0, x, surroundings.width - size.width),
      y: between(0, y, surroundings.height - size.height),
    };
  };
  /** Where it rests until it is dragged. */
  const home = (): Place => {
    if (!surroundings || !size) return place;
    const lowest = surroundings.height - size.height;
    const y = place.y > lowest ? lowest - clearance : place.y;
    return inside({ x: place.x, y: Math.min(y, lowest - foot) });
  };
  const toward = side === 'left' ? 1 : -1;
  const draw = ({ x, y }: Place) => translation.setValue({ x: toward * x, y });

  const latest = useRef({ ...box, inside, home, draw });
  useLayoutEffect(() => {
    latest.current = { ...box, inside, home, draw };
    if (!isHeld) draw(home());
  });

  const { panHandlers } = useMemo(() => {
    let start: Place = { x: 0, y: 0 };
    const movedTo = ({ dx, dy }: { dx: number; dy: number }) =>
      latest.current.inside({
        x: start.x + (latest.current.side === 'left' ? dx : -dx),
        y: start.y + dy,
      });
    const drop = (_event: unknown, gesture: { dx: number; dy: number }) => {
      setIsHeld(false);
      latest.current.onDrop(movedTo(gesture));
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        Math.max(Math.abs(dx), Math.abs(dy)) > latest.current.threshold,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        start = latest.current.home();
        setIsHeld(true);
        latest.current.onGrab?.();
      },
      onPanResponderMove: (_event, gesture) => latest.current.draw(movedTo(gesture)),
      onPanResponderRelease: drop,
      onPanResponderTerminate: drop,
    });
  }, []);

  return (
    <View onLayout={(event) => setSurroundings(sizeIn(event))} style={styles.surroundings}>
      <Animated.View
        {...panHandlers}
        onLayout={(event) => setSize(sizeIn(event))}
        style={[
          styles.box,
          { [side]: 0 },
          { transform: translation.getTranslateTransform() },
          // Until it is measured, its place is not known.
          !(surroundings && size) && styles.unseen,
        ]}
      >
        {/* What is in a box that was dragged takes no touch when it is dropped. */}
        <View style={[style, { pointerEvents: isHeld ? 'none' : 'auto' }]}>{children}</View>
      </Animated.View>
    </View>
  );
}

const sizeIn = ({ nativeEvent: { layout } }: LayoutChangeEvent): Size => ({
  width: layout.width,
  height: layout.height,
});

const styles = StyleSheet.create({
  surroundings: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  box: { position: 'absolute', top: 0 },
  unseen: { opacity: 0 },
});
