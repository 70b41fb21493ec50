/*
 * Checks how the statuses of PAN, bank and UPI are merged into one state, which way to be paid is
 * shown, and what reports carry. The first two tables pass statuses straight to the helpers, while
 * the last test goes through the real store, from which the report helpers read.
 */
import { KYC_STATUS, KYC_UI_STATUS } from '@/constants/serverCodes';
import { store } from '@/store';
import {
  getKYCBankAccountVerifyStatus,
  getKYCUIStatus,
  getKycPropertiesForMixpanelEvents,
  getUIBankAccountVerifyMethod,
  isKycVerified,
} from './kycStatusHelpers';

type Status = keyof typeof KYC_STATUS;

// The rows depend on the order of the checks in `getKYCUIStatus`. A PAN in its second process wins
// over a rejected bank and a verified UPI. With PAN and bank verified and UPI in process, the
// state is still in progress, yet `isKycVerified` is true, since one verified way to be paid is
// enough for it.
it.each<[Status, Status, Status, keyof typeof KYC_UI_STATUS, boolean]>([
  ['pending', 'pending', 'pending', 'notStarted', false],
  ['verified', 'pending', 'pending', 'bankPending', false],
  ['inProcess', 'pending', 'pending', 'panInProgress', false],
  ['inSecondProcess', 'rejected', 'verified', 'panInProgress', false],
  ['verified', 'inProcess', 'pending', 'bankInProgress', false],
  ['verified', 'verified', 'inProcess', 'bankInProgress', true],
  ['verified', 'rejected', 'verified', 'verified', true],
  ['rejected', 'verified', 'pending', 'panRejected', false],
  ['verified', 'rejected', 'pending', 'bankRejected', false],
])('PAN %s, bank %s and UPI %s are together %s', (pan, bank, upi, together, isVerified) => {
  const kyc = {
    panStatus: KYC_STATUS[pan],
    bankStatus: KYC_STATUS[bank],
    upiStatus: KYC_STATUS[upi],
  };
  expect(getKYCUIStatus(kyc.panStatus, kyc.bankStatus, kyc.upiStatus)).toBe(
    KYC_UI_STATUS[together],
  );
  expect(isKycVerified(kyc)).toBe(isVerified);
});

/**
 * One second apart, to show that the newer of two rejections decides.
 */
const earlier = '2026-01-05T10:00:00.000Z';
const later = '2026-01-05T10:00:01.000Z';

// Dates count only where both ways are rejected. A later UPI date gives UPI; an equal one gives
// IMPS, because the comparison is strict. An empty date parses to NaN, which is greater than
// nothing, so IMPS stays.
it.each<[Status, Status, Status, string, string?]>([
  ['pending', 'pending', 'pending', 'IMPS'],
  ['verified', 'inProcess', 'inProcess', 'IMPS'],
  ['inSecondProcess', 'inProcess', 'inProcess', 'IMPS'],
  ['inProcess', 'verified', 'inProcess', 'UPI'],
  ['rejected', 'verified', 'verified', 'UPI'],
  ['rejected', 'pending', 'rejected', 'IMPS'],
  ['pending', 'rejected', 'rejected', 'UPI'],
  ['rejected', 'rejected', 'rejected', 'UPI', later],
  ['rejected', 'rejected', 'rejected', 'IMPS', earlier],
  ['rejected', 'rejected', 'rejected', 'IMPS', ''],
])('bank %s and UPI %s are %s, told by %s', (bank, upi, together, method, upiUpdatedAt = '') => {
  const statuses = [KYC_STATUS[bank], KYC_STATUS[upi]] as const;
  expect(getKYCBankAccountVerifyStatus(...statuses)).toBe(KYC_STATUS[together]);
  expect(getUIBankAccountVerifyMethod(...statuses, earlier, upiUpdatedAt)).toBe(method);
});

it('reports carry why a step failed, and those about the bank nothing of the PAN', () => {
  // Each payload starts from the result in the store, so the changes of a later call come on top
  // of those of an earlier one.
  const setKyc = (changes: object) => {
    const before = store.getState().userKYCReducer.getUserKYCResult;
    store.dispatch({ type: 'GET_USER_KYC_SUCCEEDED', payload: { ...before, ...changes } } as never);
  };
  setKyc({ panStatus: KYC_STATUS.rejected, panError: { message: 'Blurred' }, panStatusReason: 2 });
  expect(getKycPropertiesForMixpanelEvents()).toEqual({
    kycStatus: 'PAN Failed',
    reuploadCount: 0,
    extractFailureViewCount: 0,
    panVerificationFailureReason: 'Blurred',
    panVerificationFailureErrorCode: 2,
  });
  // The PAN error set above is still in the payload, so its absence from the report shows that it
  // was left out. A null error turns into an empty text, and a missing reason into 0.
  setKyc({ panStatus: KYC_STATUS.verified, upiStatus: KYC_STATUS.rejected, upiError: null });
  expect(getKycPropertiesForMixpanelEvents(false)).toEqual({
    kycStatus: 'Bank Failed',
    reuploadCount: 0,
    bankVerificationFailureReason: '',
    bankVerificationFailureErrorCode: 0,
  });
});
