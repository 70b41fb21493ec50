import { KYC_STATUS, KYC_UI_STATUS } from '@/constants/serverCodes';
import { getKYCUIStatus, isKycVerified } from './kycStatusHelpers';

type Status = keyof typeof KYC_STATUS;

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
