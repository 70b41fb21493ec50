/**
 * Names of events and states that come from the platform; they are matched as exact text, so a
 * changed letter means that nothing is heard.
 */
export const HARDWARE_BACK_PRESS = 'hardwareBackPress';

export const ACTIVITY_DESTROYED_EVENT = 'VQMainActivityDestroyed';

export const OTP_RECEIVED_NATIVE_EVENT_NAME = 'com.RNSmsRetriever:otpReceived';

export const INCOMING_CALL_PROPERTIES = {
  EVENT: 'VQIncomingCallState',
  STATE: 'EXTRA_STATE_RINGING',
} as const;

export const APP_STATE = { active: 'active', background: 'background' } as const;
