import { type Call, type Route, signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { Refusal } from '../world/refusal';
import {
  addressOf,
  checkAddress,
  openAadhaarSite,
  readVoterId,
  receiveVoterId,
  submitVoterId,
  taskStatusOf,
} from './address';
import { readPanCard, submitPan } from './pan';
import { submitBankAccount } from './payoutAccounts';
import { receivePicture } from './uploadedPictures';

export const kycRoutes: Route[] = signedIn({
  'GET /user/kyc': ({ world, player }) => ({
    ...player.kyc,
    addressData: addressOf(world, player),
  }),

  'POST /_uploads/api/user/kyc': receivePicture,
  'POST /_uploads/api/user/uploadAddressDoc': receiveVoterId,

  'GET /user/extractPanDetails': ({ world, player, input }) =>
    input.text('docType') === 'PAN' ? readPanCard(world, player) : readVoterId(world, player),

  'POST /user/kyc/document': (call) => {
    const kind = call.input.text('docType');
    const submit = Object.hasOwn(documents, kind) ? documents[kind] : undefined;
    if (!submit) throw new Refusal('400', `"${kind}" is not a document`);
    return submit(call);
  },

  'POST /user/persistDocument': ({ world, player }) => checkAddress(world, player),
  'GET /user/getTaskStatus': ({ world, player }) => taskStatusOf(world, player),
});

// A refused field leaves the record as it is: what was verified before must not be half replaced.
const documents: Record<string, ((call: Call<Account>) => unknown) | undefined> = {
  PAN: submitPan,
  BANK: submitBankAccount,
  VOTER_ID: submitVoterId,
  AADHAR: openAadhaarSite,
};
