/*
 * Tests the hook with real controllers whose language tables are replaced by small ones. Each test
 * sets a controller's languages, loads one inside act, and then looks at what the hook returned or
 * how often it rendered.
 */
import { act, renderHook } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { holdStore } from '@/core/storeHolder';
import { ResourceController } from './instance';
import { textsOf } from './localeTable';
import { ResourceControllerClass } from './ResourceControllerClass';
import { addTextSource, useResourceController } from './useResourceController';

jest.mock('@/core/http/httpRequest');

const keys = { title: 'A.Title' };

beforeEach(() => {
  // Requests through the mock fail, so the tables set in the tests are what the texts come from.
  jest.mocked(httpRequest).mockRejectedValue(new Error('Network Error'));
  holdStore({ dispatch: jest.fn(), getState: () => ({}) });
});

it('reads the texts again when the language of their source changes', async () => {
  const helpCenter = new ResourceControllerClass();
  addTextSource('helpCenter', helpCenter);
  // One word serves as both language name and text, so the result shows which language was loaded.
  const speak = (texts: ResourceControllerClass, title: string) => {
    texts.languages = { [title]: async () => textsOf({ 'A.Title': title }) };
    return act(() => texts.load(title));
  };
  const { result } = renderHook(() => [
    useResourceController(keys).title,
    useResourceController(keys, 'helpCenter').title,
  ]);

  await speak(ResourceController, 'Hindi');
  // The help center has loaded nothing yet, so its controller hands back the key itself.
  expect(result.current).toEqual(['Hindi', 'A.Title']);
  await speak(helpCenter, 'Tamil');
  expect(result.current).toEqual(['Hindi', 'Tamil']);
});

it('draws a screen anew only for texts of its own', async () => {
  const controller = new ResourceControllerClass();
  addTextSource('other', controller);
  const draw = jest.fn(() => useResourceController(keys, 'other'));
  renderHook(draw);
  const speak = (table: Record<string, string>) => {
    controller.languages = { any: async () => textsOf(table) };
    return act(() => controller.load('any'));
  };

  await speak({ 'A.Title': 'Rummy' });
  // Forgets the renders up to here, the one for the first table included, so that only the second
  // load counts.
  draw.mockClear();
  // The new row is not among the hook's keys, so its joined texts stay equal and React has no
  // reason to render.
  await speak({ 'A.Title': 'Rummy', 'B.Title': 'Wallet' });
  expect(draw).not.toHaveBeenCalled();
});
