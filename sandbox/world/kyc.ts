/** Where a document stands: 1 not given, 2 and 3 being checked, 4 verified, 5 refused. */
export type DocumentStatus = 1 | 2 | 3 | 4 | 5;

export type KycRecord = ReturnType<typeof emptyKyc>;

/** The record as the app reads it, field by field. */
export function emptyKyc() {
  return {
    panStatus: 1 as DocumentStatus,
    bankStatus: 1 as DocumentStatus,
    upiStatus: 1 as DocumentStatus,
    voterIdStatus: 1 as DocumentStatus,
    aadharStatus: 1 as DocumentStatus,
    panUpdatedAt: '',
    panNumber: '',
    panUserName: '',
    panStatusReason: 0,
    panError: null as string | null,
    panDob: '',
    bankUpdatedAt: '',
    bankAccountNumber: '',
    bankIFSC: '',
    bankUserName: '',
    bankStatusReason: 0,
    bankError: null as string | null,
    upiId: '',
    upiName: '',
    upiRejectionReason: '',
    upiError: null as string | null,
    upiUpdatedAt: '',
    voterIdName: '',
    voterId: '',
    voterIdGeoState: '',
    voterIdError: null as string | null,
    voterIdRejectionReason: '',
    voterIdUpdatedAt: '',
    aadharName: '',
    aadharId: '',
    aadharGeoState: '',
    aadharError: null as string | null,
    aadharRejectionReason: '',
    aadharUpdatedAt: '',
    addressData: null as Record<string, unknown> | null,
  };
}
