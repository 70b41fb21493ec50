import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { store } from '.';

/** The component with the store around it: the first screen, which draws it, has none. */
export function withStore<Props extends object>(Wrapped: ComponentType<Props>) {
  return function WithStore(props: Props) {
    return (
      <Provider store={store}>
        <Wrapped {...props} />
      </Provider>
    );
  };
}
