import { Logger } from '@/core/logger';
import { HyperSdkCreateServices, isHyperServicesNull, sdkPrefetch } from './payment/hyperSdkBridge';

/** Gets the payment gateway ready, long before the player pays. */
export function warmUpPayments(): void {
  try {
    sdkPrefetch();
    if (isHyperServicesNull()) HyperSdkCreateServices();
  } catch (error) {
    Logger.write('Payment gateway not prepared', error);
  }
}
