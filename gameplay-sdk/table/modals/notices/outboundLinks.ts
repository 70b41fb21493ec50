import { ConfigController } from '../../../foundation/config/ConfigController';
import { GET_APP_CONFIG } from '../../../foundation/constants/actionTypes';
import { httpRequest } from '../../../foundation/http/httpRequest';
import type { ApiResponse } from '../../../foundation/http/types';

/** How much the practice app may tell of the cash app, which the app store has a say in. */
export interface OutboundLinks {
  areOff: boolean;
  isContactHidden: boolean;
}

interface AppConfig {
  practiceAppDisableOutboundLinks?: boolean;
  practiceAppVersionCodeInReview?: number;
  practiceAppDisableOutboundLinksMinVersion?: number;
  practiceAppDisableOutboundLinksMaxVersion?: number;
  practiceAppHideCashBrandNudge?: boolean;
}

export const getAppConfig = (): Promise<ApiResponse<AppConfig>> =>
  httpRequest({ url: '/app/config', retry: true, action: GET_APP_CONFIG });

export function judgeLinks({
  practiceAppDisableOutboundLinks,
  practiceAppVersionCodeInReview,
  practiceAppDisableOutboundLinksMinVersion: from = Number.POSITIVE_INFINITY,
  practiceAppDisableOutboundLinksMaxVersion: to = 0,
  practiceAppHideCashBrandNudge,
}: AppConfig): OutboundLinks {
  const bundle = ConfigController.getDistributionName();
  const areOff =
    !!practiceAppDisableOutboundLinks ||
    practiceAppVersionCodeInReview === ConfigController.getAppVersionCode() ||
    (bundle >= from && bundle <= to);
  return { areOff, isContactHidden: areOff && !!practiceAppHideCashBrandNudge };
}
