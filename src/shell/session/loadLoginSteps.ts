import { loadable } from './loadable';

/** What follows the mobile number. The first screen comes without it, to be there sooner. */
export const loadLoginSteps = loadable(() => import('../login/loginSteps'));
