/*
 * Overlaps several tasks and checks that the loader shows the message of the newest one still
 * running.
 */
import { act, render, screen } from '@testing-library/react-native';
import { withStore } from '@/store/withStore';
import { underLoader } from '@/utils/underLoader';
import { Loader } from './Loader';

const Overlay = withStore(Loader);

/** Work that lasts until the test ends it. */
function begin(message: string): () => Promise<void> {
  // A promise runs its executor at once, so `end` is the real resolver before `begin` returns.
  let end = () => {};
  const work = new Promise<void>((resolve) => {
    end = resolve;
  });
  act(() => void underLoader(() => work, message));
  return () => act(async () => end());
}

it('covers the app until the last task is done', async () => {
  render(<Overlay />);
  const endFirst = begin('Saving');
  const endSecond = begin('Downloading');
  expect(screen.getByText('Downloading')).toBeTruthy();
  await endSecond();
  expect(screen.getByText('Saving')).toBeTruthy();
  const endThird = begin('Sending');
  // An older task that ends must leave the message of the newer one alone.
  await endFirst();
  expect(screen.getByText('Sending')).toBeTruthy();
  await endThird();
  expect(screen.queryByTestId('loader')).toBeNull();
});
