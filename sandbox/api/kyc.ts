import { type Call, type Route, signedIn } from '../http/routes';
import { update } from '../records';
import { type Account, nameOf } from '../world/accounts';
import { documentStatus, isVerified, type KycRecord } from '../world/kyc';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';
import { readPanCard, submitPan } from './pan';
import { submitBankAccount } from './payoutAccounts';
import { pictureOf, receivePicture } from './uploadedPictures';

type StatusField = 'voterIdStatus' | 'aadharStatus';
type Upload = Call<Account>;

const checkTakesMs = 15_000;

/** What stops a running check, by player and status. */
const checksIn = keep(() => new Map<string, () => void>());

export const kycRoutes: Route[] = signedIn({
  'GET /user/kyc': ({ player: { kyc } }) => ({ ...kyc, addressData: addressIn(kyc) }),

  'POST /_uploads/api/user/kyc': receivePicture,
  'POST /_uploads/api/user/uploadAddressDoc': receivePicture,

  'GET /user/extractPanDetails': ({ world, player, input }) => {
    const kind = input.text('docType');
    if (kind === 'PAN') return readPanCard(world, player);
    if (!pictureOf(world, player, kind)) {
      throw new Refusal('1023', 'Please upload the document first');
    }
    return { name: nameOf(player), voterId: 'ABC1234567', state: player.state ?? 'Goa' };
  },

  'POST /user/kyc/document': (call) => {
    const kind = call.input.text('docType');
    const submit = Object.hasOwn(documents, kind) ? documents[kind] : undefined;
    if (!submit) throw new Refusal('400', `"${kind}" is not a document`);
    return submit(call);
  },

  'POST /user/persistDocument': ({ world, player }) => {
    check(world, player, player.kyc.voterId ? 'voterIdStatus' : 'aadharStatus');
    return {};
  },

  'GET /user/getTaskStatus': ({ player }) => {
    const { aadharStatus, aadharName, aadharId, aadharGeoState } = player.kyc;
    if (aadharStatus !== documentStatus.verified && aadharStatus !== documentStatus.refused) {
      return {};
    }
    return {
      userDocument: {
        documentStatus: aadharStatus,
        registeredDetails: { name: aadharName, aadharId, state: aadharGeoState },
        rejectionMessage: player.kyc.aadharRejectionReason,
      },
    };
  },
});

// A refused field leaves the record as it is: what was verified before must not be half replaced.
const documents: Record<string, ((call: Upload) => unknown) | undefined> = {
  PAN: submitPan,
  BANK: submitBankAccount,
  VOTER_ID: ({ world, player, input }) => {
    const voterId = input.text('voterId');
    const name = input.optionalText('name') || nameOf(player);
    const state = input.optionalText('state');
    stopCheck(world, player, 'voterIdStatus');
    const voterIdStatus = documentStatus.missing;
    update(player.kyc, { voterId, voterIdName: name, voterIdGeoState: state, voterIdStatus });
    return { voterId, name, state };
  },
  AADHAR: ({ world, player, input }) => {
    update(player.kyc, {
      aadharGeoState: input.optionalText('state'),
      aadharName: nameOf(player),
      aadharId: 'XXXXXXXX1234',
    });
    check(world, player, 'aadharStatus');
    return { link: `${world.hosts.static}/app/kyc/aadhaar.html` };
  },
};

/** A document is looked at for a while, then found good; a tester sets the status to see the rest. */
function check(world: World, player: Account, field: StatusField) {
  const { kyc } = player;
  stopCheck(world, player, field);
  kyc[field] = documentStatus.inCheck;
  const stop = world.clock.after(checkTakesMs, () => {
    if (kyc[field] === documentStatus.inCheck) kyc[field] = documentStatus.verified;
  });
  checksIn(world).set(`${player.userId} ${field}`, stop);
  return {};
}

/** The check of one document says nothing about the next. */
const stopCheck = (world: World, { userId }: Account, field: StatusField) =>
  checksIn(world).get(`${userId} ${field}`)?.();

/** The address as the app reads it: the Aadhaar speaks for it once that is verified. */
function addressIn(kyc: KycRecord) {
  const { voterIdStatus, aadharStatus } = kyc;
  if (voterIdStatus !== documentStatus.missing && !isVerified(aadharStatus)) {
    return {
      docType: 'VOTER_ID',
      status: voterIdStatus,
      geoState: kyc.voterIdGeoState,
      name: kyc.voterIdName,
      id: kyc.voterId,
      error: kyc.voterIdError,
    };
  }
  if (aadharStatus === documentStatus.missing) return null;
  return {
    docType: 'AADHAR',
    status: aadharStatus,
    geoState: kyc.aadharGeoState,
    name: kyc.aadharName,
    id: kyc.aadharId,
    error: kyc.aadharError,
  };
}
