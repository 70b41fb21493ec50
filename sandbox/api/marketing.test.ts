import { createPhone, startTestSandbox } from '../testing';

interface Promotion {
  id: number;
  type: number;
  templateId?: number;
}

test.each([
  ['practice-player', [1, 2, 4, 6, 6]],
  ['returning-player', [1, 2, 4]],
] as const)('every offer to a %s has terms', async (situation, types) => {
  const sandbox = await startTestSandbox(situation);
  const phone = createPhone(sandbox);
  await phone.logIn('9000000001');
  const read = async (list: string) => {
    const { data } = await phone.ask(`GET /v7/marketing/promotions?type=${list}`);
    return (data.data as Record<string, Promotion[]>)[list] ?? [];
  };
  const offers = (await read('lobby')).filter(({ type }) => type > 0);
  expect(offers.map(({ type }) => type).sort()).toEqual(types);
  const widgets = await read('widgets');
  for (const { id, type } of offers) {
    expect(widgets).toContainEqual(
      expect.objectContaining({ id, type, tnc: expect.stringContaining('<li>') }),
    );
  }
  await sandbox.stop();
});
