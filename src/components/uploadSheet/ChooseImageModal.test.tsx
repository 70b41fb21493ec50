/*
 * Renders the sheet's content with two of its three upload handlers, then checks which rows appear
 * and what pressing them calls.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ChooseImageModal } from './ChooseImageModal';

it('offers the ways that its owner can serve, and leaves the closing to them', () => {
  const onChooseGalleryPress = jest.fn();
  const onChooseFilePress = jest.fn();
  const handleClose = jest.fn();
  render(<ChooseImageModal {...{ onChooseGalleryPress, onChooseFilePress, handleClose }} />);
  // No onCameraPress was passed, so the camera row must be missing.
  expect(screen.queryByText('Take a photo')).toBeNull();
  fireEvent.press(screen.getByText('Choose from gallery'));
  fireEvent.press(screen.getByText('Choose from files'));
  expect(onChooseGalleryPress).toHaveBeenCalledTimes(1);
  expect(onChooseFilePress).toHaveBeenCalledTimes(1);
  // Picking a row must not close the sheet as a side effect.
  expect(handleClose).not.toHaveBeenCalled();
});
