import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Boundary } from './Boundary';

const report = jest.fn();

class TestBoundary extends Boundary {
  protected override log = jest.fn();
  protected override report = report;
  protected override renderApology = () => <Text>Sorry</Text>;
}

let failure: Error | undefined;
function Piece() {
  if (failure) throw failure;
  return <Text>Piece</Text>;
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  failure = new Error('broken');
});

it('apologises for a piece that fails, and reports it', () => {
  render(
    <TestBoundary>
      <Piece />
    </TestBoundary>,
  );
  expect(screen.getByText('Sorry')).toBeTruthy();
  expect(report).toHaveBeenCalledWith(failure);
});

it('draws the piece again when its stand-in asks for it', () => {
  const fallback = (_: Error, reset: () => void) => <Text onPress={reset}>Again</Text>;
  render(
    <TestBoundary fallback={fallback}>
      <Piece />
    </TestBoundary>,
  );
  failure = undefined;
  fireEvent.press(screen.getByText('Again'));
  expect(screen.getByText('Piece')).toBeTruthy();
});
