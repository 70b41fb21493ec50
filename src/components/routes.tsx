import type { ComponentType, ReactElement } from 'react';
import type { RouteName } from '@/constants/routes';
import { Header, type HeaderProps } from './header/Header';

/** A screen that a player can reach from the lobby. */
export interface ScreenRoute {
  name: RouteName;
  screen: ComponentType;
  /** Stands at once, also while the screen's code is still on its way. Screens without one draw their own. */
  header?: ReactElement;
}

/** A screen under the usual title bar. */
export const titled = (
  name: RouteName,
  screen: ComponentType,
  title: string,
  options?: HeaderProps,
): ScreenRoute => ({ name, screen, header: <Header title={title} {...options} /> });
