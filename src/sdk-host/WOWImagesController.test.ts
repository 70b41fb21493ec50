/*
 * Checks which base address a picture type gets after the event's pictures were fetched: the
 * event's own when no prefetch answers false or rejects and the event brings that type, otherwise
 * the local one.
 */
import { Image } from 'react-native';
import { WOWImagesController } from './WOWImagesController';

const local = 'app/';

it.each([
  ['come', 'backface', [true, true, true, true], true],
  ['come to a browser, which says nothing', 'GameplayTable', [undefined], true],
  ['come, and others stay', 'Bonus', [true], false],
  ['do not all come', 'backface', [true, false, true, true], false],
  ['fail', 'backface', [new Error('Offline')], false],
])('pictures of the event that %s', async (_how, type, answers, isFromEvent) => {
  const prefetch = jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  // Queued answers go first and later calls get true, so [true] stands for four pictures that all
  // come.
  for (const answer of answers) {
    if (answer instanceof Error) prefetch.mockRejectedValueOnce(answer);
    else prefetch.mockResolvedValueOnce(answer as boolean);
  }
  const pictures = new WOWImagesController();
  await pictures.fetchGameplayImagesAndSetFlag();
  const base = pictures.getGameplayImagesBaseURIForZodozODE(type, local);
  expect(base).toBe(isFromEvent ? pictures.gamePlayImagesBaseUrl : local);
  prefetch.mockRestore();
});
