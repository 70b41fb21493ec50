import { type Call, type Route, signedIn } from '../http/routes';
import { update } from '../records';
import { type Account, nameOf } from '../world/accounts';
import { documentStatus, isBeingChecked, isVerified } from '../world/kyc';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';
import { submitBankAccount } from './payoutAccounts';

type StatusField = 'panStatus' | 'voterIdStatus' | 'aadharStatus';
type Upload = Call<Account>;

const checkTakesMs = 15_000;
const panTaken = '1024';

/** The documents whose pictures a player has sent, by kind. */
const uploadsIn = keep(() => new Map<number, Set<string>>());

/** What stops a running check, by player and status. */
const checksIn = keep(() => new Map<string, () => void>());

const panFormat = { pattern: /^[A-Z]{5}[0-9]{4}[A-Z]$/ };

export const kycRoutes: Route[] = signedIn({
  'GET /user/kyc': ({ player }) => player.kyc,

  'POST /_uploads/api/user/kyc': receivePicture,
  'POST /_uploads/api/user/uploadAddressDoc': receivePicture,

  'GET /user/extractPanDetails': ({ world, player, input }) => {
    const kind = input.text('docType');
    if (!uploadsIn(world).get(player.userId)?.has(kind)) {
      throw new Refusal('1023', 'Please upload the document first');
    }
    const name = nameOf(player);
    if (kind === 'VOTER_ID') return { name, voterId: 'ABC1234567', state: player.state ?? 'Goa' };
    const panNumber = `ABCPE${String(player.userId).slice(-4)}F`;
    return { name, panNumber, dob: '1990-01-31', errorDetails: null };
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
  PAN: ({ world, player, input }) => {
    const panNumber = input.text('panNumber', panFormat);
    if (world.accounts.all().some((other) => other !== player && holdsPan(other, panNumber))) {
      throw new Refusal(panTaken, 'This PAN belongs to another account');
    }
    update(player.kyc, {
      panNumber,
      panUserName: input.optionalText('panUserName') || nameOf(player),
      panDob: input.optionalText('dob'),
    });
    return check(world, player, 'panStatus');
  },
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

const holdsPan = ({ kyc }: Account, panNumber: string): boolean =>
  kyc.panNumber === panNumber && (isVerified(kyc.panStatus) || isBeingChecked(kyc.panStatus));

function receivePicture({ world, player, input }: Upload) {
  if (!input.files.some(({ size }) => size > 0)) throw new Refusal('400', 'No file has arrived');
  const uploads = uploadsIn(world);
  uploads.set(
    player.userId,
    new Set([...(uploads.get(player.userId) ?? []), input.text('docType')]),
  );
  return {};
}
