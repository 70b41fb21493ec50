/** @jest-environment jsdom */
import ImageLoader from 'react-native-web/dist/modules/ImageLoader';
import { retryPictures } from './index.web';

it('asks again for pictures that did not come: later and later, and once the line is back', () => {
  jest.useFakeTimers();
  const picture = new Image();
  // The loader makes its picture with window.Image, so this hands the test the very element that
  // it can make fail.
  jest.spyOn(window, 'Image').mockReturnValue(picture);
  const online = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(true);
  const ask = jest.spyOn(picture, 'setAttribute');
  const onError = jest.fn();
  retryPictures();
  ImageLoader.load('/icon.png', jest.fn(), onError);

  const fail = () => picture.dispatchEvent(new Event('error'));
  fail();
  expect(onError).toHaveBeenCalledTimes(1);
  // The first pause is 2000 ms, so the one timer fires just now.
  jest.advanceTimersByTime(2000);
  expect(ask).toHaveBeenCalledTimes(1);

  online.mockReturnValue(false);
  fail();
  // A failure without a line sets no timer, only a listener for the online event, so even a minute
  // brings no new try.
  jest.advanceTimersByTime(60_000);
  expect(ask).toHaveBeenCalledTimes(1);
  window.dispatchEvent(new Event('online'));
  expect(ask).toHaveBeenCalledTimes(2);
});
