/*
 * Follows one piece of feedback through an empty attempt, an unclear reply and a success, and
 * checks when the field is cleared.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { showToast } from '@/platform/toast';
import { withStore } from '@/store/withStore';
import { FeedbackForm } from './FeedbackForm';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');

const Form = withStore(FeedbackForm);
const placeholder = 'Tell us what you like or what we can do better';

it('keeps what was written until the server has taken it', async () => {
  render(<Form />);
  const submit = () => act(async () => fireEvent.press(screen.getByText('SUBMIT')));
  // With an empty field the button is disabled, so the press must not lead to a request.
  await submit();
  expect(httpRequest).not.toHaveBeenCalled();

  // The spaces around the text show that it is sent exactly as typed, without trimming.
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), ' More tables ');
  // A page of the network's own is no sign that the feedback arrived.
  jest.mocked(httpRequest).mockResolvedValueOnce({} as never);
  await submit();
  expect(screen.getByDisplayValue(' More tables ')).toBeOnTheScreen();

  // Only a reply with status.success set to true counts as arrival, which brings the toast and
  // empties the field.
  jest.mocked(httpRequest).mockResolvedValueOnce({ status: { success: true } } as never);
  await submit();
  expect(httpRequest).toHaveBeenLastCalledWith(
    expect.objectContaining({
      body: { payload: { baseParams: { userId: 0, feedback: ' More tables ' } } },
    }),
  );
  expect(showToast).toHaveBeenLastCalledWith('Feedback Submitted Successfully', 2000);
  expect(screen.getByPlaceholderText(placeholder)).toHaveProp('value', '');
});
