import { signedIn } from '../http/routes';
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

export const kycRoutes = signedIn({
  'GET /user/kyc': ({ world, player }) => ({
    ...player.kyc,
    addressData: addressOf(world, player),
  }),

  'POST /_uploads/api/user/kyc': receivePicture,
  'POST /_uploads/api/user/uploadAddressDoc': receiveVoterId,

  'GET /user/extractPanDetails': ({ world, player, input }) =>
    input.text('docType') === 'PAN' ? readPanCard(world, player) : readVoterId(world, player),

  'POST /user/kyc/document': (call) => {
    const kind = call.input.oneOf('docType', ['PAN', 'BANK', 'VOTER_ID', 'AADHAR']);
    return documents[kind](call);
  },

  'POST /user/persistDocument': ({ world, player }) => checkAddress(world, player),
  'GET /user/getTaskStatus': ({ world, player }) => taskStatusOf(world, player),
});

// A refused field leaves the record as it is: what was verified before must not be half replaced.
const documents = {
  PAN: submitPan,
  BANK: submitBankAccount,
  VOTER_ID: submitVoterId,
  AADHAR: openAadhaarSite,
};
