import { nativeModule, onNativeEvent } from '../nativeEvents';
import { standInGateway } from './standInGateway';
import type { PaymentGateway } from './types';

/** The gateway of the app's package, or a stand-in on which a tester pays with a tap. */
export const paymentGateway = nativeModule<PaymentGateway>('HyperSdkReact') ?? standInGateway;

/** Each event is a JSON text. */
export const onGatewayEvent = (listener: (text: string) => void): (() => void) =>
  onNativeEvent('HyperEvent', listener);
