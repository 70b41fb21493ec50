/*
 * Checks where the box comes to rest before any drag, given the height of its surroundings and the
 * foot it must leave.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import { DraggableBox } from './DraggableBox';

const sized = (width: number, height: number) => ({ nativeEvent: { layout: { width, height } } });
const box = () => screen.root.children[0] as typeof screen.root;

// The box is 60 high. In 640 the lowest place is 580, so 500 stays, and a foot of 120 lifts it to
// 460. In 360 the lowest is 300, less the clearance of 90 is 210.
it.each([
  ['stays at its place', 640, 0, 500],
  ['begins above the buttons at the foot of a screen', 640, 120, 460],
  ['leaves the bottom free once the screen is too low for its place', 360, 0, 210],
])('%s', async (_what, height, foot, translateY) => {
  const place = { x: 20, y: 500 };
  render(
    <DraggableBox
      side="left"
      place={place}
      clearance={90}
      foot={foot}
      threshold={10}
      onDrop={jest.fn()}
    />,
  );
  await act(async () => {
    // Nothing is laid out in a test, so both sizes are reported by hand.
    box().props.onLayout(sized(60, 60));
    screen.root.props.onLayout(sized(800, height));
  });
  const { transform } = StyleSheet.flatten<ViewStyle>(box().props.style);
  // The round trip through JSON turns animated values into plain numbers.
  expect(JSON.parse(JSON.stringify(transform))).toEqual([{ translateX: 20 }, { translateY }]);
});
