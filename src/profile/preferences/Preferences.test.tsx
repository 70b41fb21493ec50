/*
 * Drives the preferences screen through its switch, with the permissions, the alert and the
 * network mocked, and checks both the switch and what is stored. The steps run in order through a
 * refusal, switching on, a question answered No and one answered Yes, and each starts from the
 * state the last one left.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setPreferences } from '@/core/actions/sessionActions';
import { showAlert } from '@/platform/alert';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { getASPreferencesMap } from '../preferencesStorage';
import { Preferences } from './Preferences';

// The screen is rendered without a navigation container, so these hooks are stubbed; the report
// sent on focus does not run here.
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: () => {},
  useNavigation: () => ({ navigate: () => {} }),
}));
jest.mock('@/core/http/httpRequest', () => ({ httpRequest: jest.fn().mockRejectedValue('') }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn(async () => 'proceed') }));
jest.mock('@/platform/permissions', () => ({
  checkPermission: jest.fn(),
  requestPermission: jest.fn(),
}));

const Screen = withStore(Preferences);
const theSwitch = () => screen.getByRole('switch');
const press = (label: string) => act(async () => fireEvent.press(screen.getByText(label)));
/** Later than any press that could count as the same. */
const toggle = async (times = 1) => {
  // Moves the clock on by 1000 ms and stops it there: presses within one call fall at the same
  // instant, those of separate calls a second apart.
  jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
  await act(async () => {
    for (let i = 0; i < times; i++) fireEvent.press(theSwitch());
  });
};

it('switches the reminders on with the permission for them, and off after a question', async () => {
  jest.mocked(checkPermission).mockResolvedValue('denied');
  jest.mocked(requestPermission).mockResolvedValue('denied');
  // An empty map, not an absent one: without a map the screen would keep its spinner and have no
  // switch to press.
  await store.dispatch(setPreferences({}));
  render(<Screen />);
  // Lets the permission check settle, since the switch is not rendered before that.
  await act(async () => {});
  expect(theSwitch()).not.toBeChecked();

  // The second press comes at the same moment as the first and must not bring up a second alert.
  await toggle(2);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(theSwitch()).not.toBeChecked();
  expect(await getASPreferencesMap()).toEqual({});

  jest.mocked(checkPermission).mockResolvedValue('granted');
  await toggle();
  await press('Okay');
  expect(theSwitch()).toBeChecked();
  expect(await getASPreferencesMap()).toEqual({ calendarPreference: true });

  await toggle();
  await press('No');
  expect(theSwitch()).toBeChecked();
  await toggle();
  await press('Yes');
  expect(theSwitch()).not.toBeChecked();
  expect(await getASPreferencesMap()).toEqual({ calendarPreference: false });
});
