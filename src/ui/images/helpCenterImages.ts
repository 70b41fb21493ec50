import { pictures } from './pictures';

/** The help center. */
export const helpCenterImages = pictures({
  customerSupport: require('@/assets/help-center/customer-support.png'),
  callIncoming: require('@/assets/help-center/call-incoming.png'),
  callOutgoing: require('@/assets/help-center/call-outgoing.png'),
  hcHeaderBackground: require('@/assets/help-center/hc-header-bg.png'),
});
