import { getMapsForExtraFreeVariant } from './extraFreeVariants';

afterEach(() => jest.useRealTimers());

it('extra free games are sorted by what they do now', () => {
  const now = Date.now();
  jest.useFakeTimers({ now });
  const at = (minutes: number) => now + minutes * 60_000;
  const variant = (variantId: number, pre: number, start: number, end: number) => ({
    variantId,
    preStartTime: at(pre),
    startTime: at(start),
    endTime: at(end),
  });
  const upcoming = variant(1, -5, 5, 65);
  const running = variant(2, -65, 0, 60);
  const maps = getMapsForExtraFreeVariant([
    upcoming,
    running,
    variant(3, 5, 10, 70),
    variant(4, -65, -60, 0),
  ]);
  expect(maps.tempExtraFreeVariantsIdsDataBeforeTimeRange).toEqual({ 1: upcoming });
  expect(maps.tempExtraFreeVariantsIdsDataInTimeRange).toEqual({ 2: running });
});
