import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { pickPhoto } from '@/platform/imagePicker';
import { openUrl } from '@/platform/links';
import { showToast } from '@/platform/toast';
import { withStore } from '@/store/withStore';
import { OtherIssuesDetail } from './OtherIssuesDetail';

jest.mock('@/platform/pictures', () => ({
  resizeImage: async ({ uri }: { uri: string }) => uri,
}));
jest.mock('@/core/http/httpRequest');
// Appends the file's name in place of its contents, which lets the first test compare the form's
// entries as plain strings.
jest.mock('@/platform/files', () => ({
  addFileToForm: async (form: FormData, field: string, { name }: { name: string }) =>
    form.append(field, name),
  deleteFile: async () => {},
}));
jest.mock('@/platform/links', () => ({ openUrl: jest.fn(async () => {}) }));
jest.mock('@/platform/toast');
jest.mock('@/components/header/Header', () => ({ Header: () => null }));
jest.mock('@/platform/imagePicker');
jest.mock('@/utils/permissions', () => ({ ExternalStoragePermissionCheck: async () => true }));
/**
 * Jest lifts the mock calls above the other statements and lets their factories refer to outer
 * variables only if the names begin with "mock". The listener is kept in the recorded calls so
 * that a test can fire it by hand.
 */
const mockListen = jest.fn((_event: string, _hear: () => void) => () => {});
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ addListener: mockListen }),
  useIsFocused: () => true,
  useRoute: () => ({
    params: { topic: 'Prizes', subtopics: ['Late', 'Wrong'], subtopic: 'Late' },
  }),
}));

const Screen = withStore(OtherIssuesDetail);
const pick = jest.mocked(pickPhoto);
const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

/**
 * Moves on by 1000 with every added photo and is returned by performance.now, so no two additions
 * look like one double tap.
 */
let time = 0;
const addPhoto = async (name?: string) => {
  const facts = { type: 'image/jpeg', uri: `file://${name}`, size: 9, width: 4, height: 3 };
  // Without a name the picker returns null, as when the player picks nothing; the first test
  // expects one toast for that.
  pick.mockResolvedValueOnce(name ? { name, ...facts } : null);
  // Taps in quick succession count as one.
  time += 1000;
  jest.spyOn(performance, 'now').mockReturnValue(time);
  await press(/add files/i);
  if (screen.queryByText('Choose from gallery')) await press('Choose from gallery');
};

it('sends what was written and attached, also after a turn at the table and a look at a picture', async () => {
  render(<Screen />);
  fireEvent.changeText(screen.getByPlaceholderText('Describe what happened'), 'No prize');
  // As for a turn at the table.
  screen.unmount();
  render(<Screen />);
  await addPhoto();
  expect(showToast).toHaveBeenCalledTimes(1);
  // Four photos reach the limit, so the next press on the add button brings the toast instead of
  // the source sheet.
  for (const name of ['screenshot-1.jpg', 'screenshot-2.jpg', '3.jpg', '4.jpg']) {
    await addPhoto(name);
  }
  await press(/add files/i);
  expect(showToast).toHaveBeenLastCalledWith('You can add up to 4 files', 2000);

  // Photo names keep their last 8 characters: 'screenshot-1.jpg' is listed as 'ot-1.jpg', while
  // '3.jpg' is short enough to stay whole.
  await press('ot-1.jpg');
  await press('Remove');
  expect(screen.getByDisplayValue('No prize')).toBeOnTheScreen();
  await press('Remove 3.jpg');

  jest.mocked(httpRequest).mockResolvedValueOnce({} as never);
  await press(/submit and call/i);
  const form = jest.mocked(httpRequest).mock.calls[0]?.[0].body as unknown as FormData;
  expect([...(form as unknown as Iterable<[string, string]>)]).toEqual([
    ['file', 'ot-2.jpg'],
    ['file', '4.jpg'],
    ['language', 'en'],
    ['hcCategory', 'otherIssues'],
    ['topic', 'Prizes'],
    ['subtopic', 'Late'],
    ['description', 'No prize'],
  ]);
  expect(openUrl).toHaveBeenCalledTimes(1);

  screen.unmount();
  render(<Screen />);
  expect(screen.queryByDisplayValue('No prize')).toBeNull();
});

it.each([
  ['forgets what was written', false],
  ['keeps what may still fail to arrive', true],
])('%s when the player goes back', async (_what, isOnItsWay) => {
  render(<Screen />);
  fireEvent.changeText(screen.getByPlaceholderText('Describe what happened'), 'No prize');
  // This promise never settles, so the request is still on its way when the player goes back.
  jest.mocked(httpRequest).mockReturnValueOnce(new Promise(() => {}));
  if (isOnItsWay) await press(/submit and call/i);
  const [event, hear] = mockListen.mock.lastCall ?? [];
  expect(event).toBe('beforeRemove');
  hear?.();
  screen.unmount();
  render(<Screen />);
  expect(!!screen.queryByDisplayValue('No prize')).toBe(isOnItsWay);
});
