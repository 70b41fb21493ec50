import {
  AUTHORIZE_PARTNER,
  GET_GAMEPLAY_CONFIG,
  GET_VEXA_SDK_ACCESS_TOKEN,
} from '../foundation/constants/actionTypes';
import { sdkApiCreator } from '../store/apiCreator';

/** How the host names itself and its player's session. */
export interface Credentials {
  tenantId?: string;
  userToken?: string;
}

/** Exchanges the host's session for the player's profile. */
export const authorizePartner = ({ tenantId, userToken }: Credentials) =>
  sdkApiCreator({
    action: AUTHORIZE_PARTNER,
    url: '/partner/user/auth',
    method: 'post',
    body: { partnerUid: tenantId, userToken },
    extraParams: { withCatch: true },
  });

export const getGamePlayConfig = () =>
  sdkApiCreator({
    action: GET_GAMEPLAY_CONFIG,
    url: '/gamePlay/config',
    retry: true,
    isQuiet: true,
    extraParams: { withCatch: true },
  });

/** For the audio and video rooms of private tables. */
export const getVexaSdkAccessToken = () =>
  sdkApiCreator({
    action: GET_VEXA_SDK_ACCESS_TOKEN,
    url: '/vexaSdk/getAccessToken',
    retry: true,
    isQuiet: true,
    extraParams: { withCatch: true },
  });
