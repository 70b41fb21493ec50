import { type Module, planParts } from './webParts';

/** 1 starts the app. 10 and 20 are screens that it opens; 30 opens from either, 40 from 20 alone. */
const modules: Module[] = [
  { id: 1, needs: [2], asksFor: [10, 20] },
  { id: 2, needs: [], asksFor: [] },
  { id: 10, needs: [2, 5], asksFor: [30] },
  { id: 20, needs: [5, 6], asksFor: [30, 40] },
  { id: 30, needs: [5, 6], asksFor: [] },
  { id: 40, needs: [6, 7, 10], asksFor: [20] },
  { id: 5, needs: [2], asksFor: [] },
  { id: 6, needs: [], asksFor: [] },
  { id: 7, needs: [6], asksFor: [] },
].map((module) => ({ ...module, code: '' }));

it('gives each part what it needs and nobody before it has surely brought', () => {
  const parts = planParts(new Map(modules.map((module) => [module.id, module])), new Set([1, 2]));
  expect(Object.fromEntries(parts)).toEqual({
    10: [10, 5],
    20: [20, 5, 6],
    // Both ways here bring 5; only one of them brings 6.
    30: [30, 6],
    40: [40, 7, 10],
  });
});
