/** @jest-environment jsdom */
import { loadSound } from './index.web';
import { packagedSounds } from './packaged';

it('is heard from the next tap on, where a browser plays only what a tap has loaded', () => {
  let isAllowed = false;
  const heard = jest.fn();
  const element = HTMLMediaElement.prototype;
  jest.spyOn(element, 'load').mockImplementation(() => {
    isAllowed = window.event?.type === 'click';
  });
  jest.spyOn(element, 'play').mockImplementation(async () => {
    if (isAllowed) heard();
  });

  const sound = loadSound(packagedSounds['myplayer_turn.mp3']);
  sound.play();
  expect(heard).not.toHaveBeenCalled();
  document.body.click();
  sound.play();
  expect(heard).toHaveBeenCalledTimes(1);
});
