import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { ResourceController } from './instance';
import { ResourceControllerClass } from './ResourceControllerClass';
import { addTextSource, useResourceController } from './useResourceController';

const keys = { title: 'A.Title' };

const store = configureStore({
  reducer: {
    langReducer: (
      state = { appLanguage: 'en', helpCenterLanguage: null },
      { languages }: UnknownAction,
    ) => ({ ...state, ...(languages as object | undefined) }),
  },
});

const speak = (texts: ResourceControllerClass, title: string, languages: object) => {
  texts.rss = { 'A.Title': title };
  act(() => {
    store.dispatch({ type: 'languages', languages });
  });
};

it('reads the texts again when the language of their source changes', () => {
  const helpCenter = new ResourceControllerClass();
  addTextSource('helpCenter', {
    controller: helpCenter,
    language: (state) => state.langReducer.helpCenterLanguage,
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(
    () => [useResourceController(keys).title, useResourceController(keys, 'helpCenter').title],
    { wrapper },
  );

  speak(ResourceController, 'Hindi', { appLanguage: 'hi' });
  expect(result.current).toEqual(['Hindi', 'A.Title']);
  speak(helpCenter, 'Tamil', { helpCenterLanguage: 'ta' });
  expect(result.current).toEqual(['Hindi', 'Tamil']);
});
