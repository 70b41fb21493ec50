/** Where a document stands. A second check may follow the first. */
export const documentStatus = {
  missing: 1,
  inCheck: 2,
  inSecondCheck: 3,
  verified: 4,
  refused: 5,
} as const;

export type DocumentStatus = (typeof documentStatus)[keyof typeof documentStatus];

/** Why a document was refused. */
interface DocumentError {
  code: string;
  message: string;
}

export const isVerified = (status: DocumentStatus): boolean => status === documentStatus.verified;
export const isBeingChecked = (status: DocumentStatus): boolean =>
  status === documentStatus.inCheck || status === documentStatus.inSecondCheck;

/** Who may be paid in money: a tax number and one account of the player's own are verified. */
export const isKycComplete = ({ panStatus, bankStatus, upiStatus }: KycRecord): boolean =>
  isVerified(panStatus) && (isVerified(bankStatus) || isVerified(upiStatus));

export type KycRecord = ReturnType<typeof emptyKyc>;

/** The record as the app reads it, field by field. */
export function emptyKyc() {
  return {
    panStatus: documentStatus.missing as DocumentStatus,
    bankStatus: documentStatus.missing as DocumentStatus,
    upiStatus: documentStatus.missing as DocumentStatus,
    voterIdStatus: documentStatus.missing as DocumentStatus,
    aadharStatus: documentStatus.missing as DocumentStatus,
    panUpdatedAt: '',
    panNumber: '',
    panUserName: '',
    panStatusReason: 0,
    panError: null as DocumentError | null,
    panDob: '',
    bankUpdatedAt: '',
    bankAccountNumber: '',
    bankIFSC: '',
    bankUserName: '',
    bankStatusReason: 0,
    bankError: null as DocumentError | null,
    upiId: '',
    upiName: '',
    upiRejectionReason: '',
    upiError: null as DocumentError | null,
    upiUpdatedAt: '',
    voterIdName: '',
    voterId: '',
    voterIdGeoState: '',
    voterIdError: null as DocumentError | null,
    voterIdRejectionReason: '',
    voterIdUpdatedAt: '',
    aadharName: '',
    aadharId: '',
    aadharGeoState: '',
    aadharError: null as DocumentError | null,
    aadharRejectionReason: '',
    aadharUpdatedAt: '',
  };
}
