/** An address is proved by one of two documents, and each has its own words for everything. */
const wordsFor = <Kind extends 'VoterId' | 'Aadhar'>(kind: Kind) =>
  ({
    header: `AddressVerification.Status.${kind}Header`,
    inProgress: `AddressVerification.Status.${kind}InProgress`,
    failed: `AddressVerification.Status.${kind}Failed`,
    verified: `AddressVerification.Status.${kind}Verified`,
    card: `AddressVerification.Status.${kind}TabTitle`,
    number: `AddressVerification.Status.${kind}Number`,
  }) as const;

export const voterIdTexts = wordsFor('VoterId');
export const aadhaarTexts = wordsFor('Aadhar');
