import type { Route } from '../http/routes';
import { loginRoutes } from './login';

export const routes: Route[] = [...loginRoutes];
