import { render, screen } from '@testing-library/react-native';
import { ActivityIndicator } from 'react-native';
import { withSplash } from '@/platform/app';
import { withError } from './ErrorBoundary';

it('takes the splash screen off an app that fails before its first screen', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Broken = withError(() => {
    throw new Error('broken');
  });
  const App = withSplash(Broken);
  render(<App />);
  expect(screen.getByRole('button')).toBeTruthy();
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).toBeNull();
});
