/*
 * Tests how the cash games are cut down to the recommended stakes, and which recommendations
 * belong to which environment. The sample games derive every field from the variant id, so an
 * expected value shows at once which stake it came from.
 */
import { filterGamesByVariant, getGamelistFromEnv } from './recommendedGames';

/**
 * Variant 21 gets the value 5.25, 210 players online and the text badge 21. If one list were cut
 * differently from the others, these would no longer match.
 */
const stakes = (variantIds: Record<string, number[]>) => {
  const each = <T>(make: (id: number) => T) =>
    Object.fromEntries(
      Object.entries(variantIds).map(([players, ids]) => [players, ids.map(make)]),
    );
  return {
    values: each((id) => id / 4),
    sdkParams: each((variantId) => ({ variantId })),
    onlinePlayersCount: each((id) => id * 10),
    badges: each((id) => `badge ${id}`),
  };
};

type Entry = Record<
  'options',
  { [field in 'pointValue' | 'entryFee']?: ReturnType<typeof stakes> }
>;

/**
 * There is no entry for 1005, which is why Pool 61 comes out undefined below.
 */
const games: Record<string, Entry> = {
  1001: { options: { pointValue: stakes({ 2: [22, 21, 23], 6: [30, 31] }) } },
  1002: { options: { entryFee: stakes({ 2: [50], 6: [51] }) } },
  1003: { options: { entryFee: stakes({ 6: [60] }) } },
  1004: { options: { entryFee: stakes({ 2: [70] }) } },
};

it('keeps the recommended stakes with their own badges and players', () => {
  // Variant 21 brings 210 players and variant 50 brings 500, hence the total of 710.
  const result = filterGamesByVariant(games, [{ variantId: 21 }, { variantId: 50 }]);
  expect(result).toMatchObject({
    pointsVariants: ['2'],
    pool101Variants: ['2'],
    pool201Variants: [],
    pool61Variants: [],
    dealsVariants: [],
    totalPlayers: 710,
  });
  expect(result.currentPointsGame?.options.pointValue).toMatchObject({
    values: { 2: [5.25] },
    badges: { 2: ['badge 21'], 6: [] },
  });
  // The values lose a player count that has no stakes left, while the badges keep it with an empty
  // list.
  expect(result.currentPointsGame?.options.pointValue?.values).not.toHaveProperty('6');
  expect(result.currentPool61Game).toBeUndefined();
});

it('shows nothing when nothing is recommended or no list has come yet', () => {
  expect(filterGamesByVariant(games, [])).toMatchObject({ pointsVariants: [], totalPlayers: 0 });
  expect(filterGamesByVariant(null, [])).toEqual({});
  // An entry may come without any values, and must then give no variants instead of throwing.
  const withoutPrices = { options: { entryFee: { sdkParams: {} } } } as unknown as Entry;
  expect(filterGamesByVariant({ 1002: withoutPrices }, [])).toMatchObject({ pool101Variants: [] });
});

it('knows the recommended games of both environments', () => {
  expect(getGamelistFromEnv('production')?.map(({ variantId }) => variantId)).toContain(79);
  expect(getGamelistFromEnv('development')).toHaveLength(5);
  expect(getGamelistFromEnv('staging')).toBeUndefined();
});
