import * as animation from './slices/animation';
import * as appConfig from './slices/appConfig';
import * as kyc from './slices/kyc';
import * as lobby from './slices/lobby';
import * as login from './slices/login';
import * as overlays from './slices/overlays';
import * as payment from './slices/payment';
import * as players from './slices/players';
import * as referral from './slices/referral';
import * as rewards from './slices/rewards';
import * as user from './slices/user';
import * as wallet from './slices/wallet';
import * as wow from './slices/wow';

/** All slices of the app, by their names: these files export nothing else. */
export const appReducers = {
  ...animation,
  ...appConfig,
  ...kyc,
  ...lobby,
  ...login,
  ...overlays,
  ...payment,
  ...players,
  ...referral,
  ...rewards,
  ...user,
  ...wallet,
  ...wow,
};
