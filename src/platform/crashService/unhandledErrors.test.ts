import { hideSplash } from '../app';
import { firstScreen } from '../app/firstScreen';
import { onUnhandledError } from './unhandledErrors';

declare const ErrorUtils: {
  setGlobalHandler(handler: (error: unknown, isFatal: boolean) => void): void;
  reportFatalError(error: unknown): void;
};

it('an error that nobody caught ends the app only while it has no screen yet', async () => {
  const end = jest.fn();
  const report = jest.fn();
  ErrorUtils.setGlobalHandler(end);
  const stop = onUnhandledError(report);
  const error = new Error('Broken');
  ErrorUtils.reportFatalError(error);
  hideSplash();
  await firstScreen;
  ErrorUtils.reportFatalError(error);
  expect(end.mock.calls.map(([, isFatal]) => isFatal)).toEqual([true, false]);
  expect(report).toHaveBeenCalledTimes(2);
  stop();
});
