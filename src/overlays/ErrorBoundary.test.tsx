/*
 * Checks that a component which throws while drawing takes down no more than its own boundary, and
 * that the player can go on from there. The pieces under test fail through `fail`, which serves as
 * a component and as a hook alike.
 */
import { render, screen } from '@testing-library/react-native';
import { ActivityIndicator, Text } from 'react-native';
import { Shown } from '@/foundation/ui/Shown';
import { withSplash } from '@/platform/app';
import { Apart, Run } from './Apart';
import { ErrorBoundary, withError } from './ErrorBoundary';

beforeEach(() => {
  // React reports errors to the console even when a boundary catches them, which would flood the
  // test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

function fail(): never {
  throw new Error('broken');
}

/**
 * Lives outside the component so that a test can mend it between two renders.
 */
let isWalletBroken = true;
const Wallet = () => (isWalletBroken ? fail() : <Text>Wallet</Text>);

it('takes the splash screen off an app that fails before its first screen', () => {
  const Broken = withError(fail);
  const App = withSplash(Broken);
  render(<App />);
  expect(screen.getByRole('button')).toBeTruthy();
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).toBeNull();
});

it('draws a failed tab anew when the player comes back to it', () => {
  const tab = (isShown: boolean) => (
    <Shown when={isShown}>
      <ErrorBoundary>
        <Wallet />
      </ErrorBoundary>
    </Shown>
  );
  const { rerender } = render(tab(true));
  expect(screen.getByText('Something went wrong. Please try again!')).toBeTruthy();
  // Hiding comes first: the failed tab is drawn anew on its return, not at the moment the cause is
  // gone.
  rerender(tab(false));
  isWalletBroken = false;
  rerender(tab(true));
  expect(screen.getByText('Wallet')).toBeTruthy();
});

it('leaves the way back to a table when a prompt beside it fails', () => {
  const Prompt = fail;
  render(
    <Apart>
      <Prompt />
      <Run hook={fail} />
      <Text>Back to your table</Text>
    </Apart>,
  );
  expect(screen.getByText('Back to your table')).toBeTruthy();
});
