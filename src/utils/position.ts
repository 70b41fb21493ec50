import {
  LOCATION_FLOW_FOR_BRIVO,
  LOCATION_PERMISSION_ERROR_MESSAGES,
  LOCATION_PERMISSION_POP_UP_TYPE,
  type LocationPrompt,
} from '@/constants/location';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { SET_PERMISSION_TYPE_POP_UP } from '@/core/actionTypes';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { dispatchToStore } from '@/core/storeHolder';
import { type Position, type PositionOptions, readPosition } from '@/platform/position';
import { getAppLocationConfigFromStore } from '@/store/selectors';

/** The server writes null for what it leaves open. */
type ConfiguredOptions = { [Option in keyof PositionOptions]?: PositionOptions[Option] | null };

const toPositionOptions = (options: ConfiguredOptions): PositionOptions => ({
  enableHighAccuracy: options.enableHighAccuracy ?? true,
  forceLocationManager: options.forceLocationManager ?? false,
  timeout: options.timeout || undefined,
  maximumAge: typeof options.maximumAge === 'number' ? options.maximumAge : undefined,
});

/** Finds out where the phone is; a second try may go about it in another way than the first. */
export async function GetLocation(
  isRetry = false,
  flowId: (typeof LOCATION_FLOW_FOR_BRIVO)[keyof typeof LOCATION_FLOW_FOR_BRIVO] = LOCATION_FLOW_FOR_BRIVO.default,
): Promise<Position> {
  const { recursionFlowConfig, ...config } = getAppLocationConfigFromStore();
  try {
    return await readPosition(toPositionOptions((isRetry && recursionFlowConfig) || config));
  } catch (error) {
    gressoClient.getLocationFailed(flowId);
    Logger.writeToELK(ELK_LOG_TYPES.getLocation, 'getLocationFailed: location', error);
    throw error;
  }
}

let rejectPending: ((reason?: string) => void) | undefined;

/** Opens the app's location popup. Its buttons resolve the promise, closing it rejects. */
export function getUserLocationPermissionResponse(
  locationPermissionData: LocationPrompt,
): Promise<true> {
  const { locationModalClosed } = LOCATION_PERMISSION_ERROR_MESSAGES;
  if (locationPermissionData.type === LOCATION_PERMISSION_POP_UP_TYPE.emptyState) {
    // Nothing would show that the player could answer.
    return Promise.reject(new Error(locationModalClosed));
  }
  // There is one popup: whoever waits for an earlier one would wait for ever.
  rejectPending?.(locationModalClosed);
  return new Promise((resolve, reject) => {
    rejectPending = (reason = '') => reject(new Error(reason));
    dispatchToStore(SET_PERMISSION_TYPE_POP_UP, {
      resolveLocationPermission: () => resolve(true),
      rejectLocationPermission: rejectPending,
      visiblity: true,
      locationPermissionData,
    });
  });
}
