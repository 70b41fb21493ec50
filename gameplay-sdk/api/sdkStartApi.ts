import { AUTHORIZE_PARTNER, GET_GAMEPLAY_CONFIG } from '../foundation/constants/actionTypes';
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
    extraParams: { withCatch: true },
  });
