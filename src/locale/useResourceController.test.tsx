import { act, renderHook } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { holdStore } from '@/core/storeHolder';
import { ResourceController } from './instance';
import { ResourceControllerClass } from './ResourceControllerClass';
import { addTextSource, useResourceController } from './useResourceController';

jest.mock('@/core/http/httpRequest');

const keys = { title: 'A.Title' };

it('reads the texts again when the language of their source changes', async () => {
  jest.mocked(httpRequest).mockRejectedValue(new Error('Network Error'));
  holdStore({ dispatch: jest.fn(), getState: () => ({}) });
  const helpCenter = new ResourceControllerClass();
  addTextSource('helpCenter', helpCenter);
  const speak = (texts: ResourceControllerClass, title: string) => {
    texts.languages = { [title]: async () => ({ 'A.Title': title }) };
    return act(() => texts.load(title));
  };
  const { result } = renderHook(() => [
    useResourceController(keys).title,
    useResourceController(keys, 'helpCenter').title,
  ]);

  await speak(ResourceController, 'Hindi');
  expect(result.current).toEqual(['Hindi', 'A.Title']);
  await speak(helpCenter, 'Tamil');
  expect(result.current).toEqual(['Hindi', 'Tamil']);
});
