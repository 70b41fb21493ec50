import { renderHook } from '@testing-library/react-native';
import { unknownUser } from './unknownUser';
import { useCashFirst } from './useCashFirst';

const whoAdded = (addCashCount: number) => ({ realChips: { addCashCount } });

it.each([
  ['a first deposit brings the paid tables to the top', whoAdded(0), false, whoAdded(1), true],
  ['they stay there for a player of whom nothing was known', unknownUser, true, whoAdded(0), true],
])('%s', (_what, first, wereFirst, later, areFirst) => {
  const { result, rerender } = renderHook(useCashFirst, { initialProps: first });
  expect(result.current).toBe(wereFirst);
  rerender(later);
  expect(result.current).toBe(areFirst);
});
