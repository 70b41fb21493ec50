/*
 * Takes a proof of address, either a voter id or a visit to the Aadhaar page, and brings it to
 * verified or refused. Beginning a document passes a guard first, then notes its kind as the last
 * one sent and resets its status. A later check reads that note, marks the document as being
 * checked and lets the world's clock settle the result. The note also helps decide which document
 * the app is shown, so the order of sending and checking matters.
 */
import type { Call } from '../http/routes';
import { update } from '../records';
import { type Account, nameOf } from '../world/accounts';
import { documentStatus, isBeingChecked, isVerified } from '../world/kyc';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';
import { beginVisit, consentOf } from './aadhaarSite';
import { pictureOf, receivePicture } from './uploadedPictures';

type AddressDocument = 'VOTER_ID' | 'AADHAR';
type Submission = Call<Account>;

const checkTakesMs = 15_000;
/** Somebody compares typed details with the pictures. */
const reviewTakesMs = 60_000;

const lastDigits = '1234';
/** All documents of a player tell the same. */
const birthOf = ({ kyc }: Pick<Account, 'kyc'>): string =>
  (kyc.panDob || '1990-01-31').split('-').reverse().join('/');

/**
 * Leads from the kind of document to the field that holds its status, so that noting and checking
 * need no branch for each kind.
 */
const statusFields = { VOTER_ID: 'voterIdStatus', AADHAR: 'aadharStatus' } as const;

/** What each player has sent last. */
const sentIn = keep(() => new Map<number, { kind: AddressDocument }>());

/** What is verified, or looked at right now, stays as it is: a new document must not lift a bar. */
function requireOpen({ kyc: { voterIdStatus, aadharStatus } }: Account) {
  // Both documents count, whichever is being sent: a verified Aadhaar also shuts out a voter id.
  const statuses = [voterIdStatus, aadharStatus];
  if (statuses.some(isVerified)) throw new Refusal('1026', 'Your address is verified already');
  if (statuses.some(isBeingChecked)) throw new Refusal('2045', 'Your address is being verified');
}

/**
 * Resetting the status to missing is what makes a new check possible, since checkAddress starts
 * only from there. Without it, a refused document could not be tried again.
 */
function noteSent(world: World, { userId, kyc }: Account, kind: AddressDocument) {
  sentIn(world).set(userId, { kind });
  kyc[statusFields[kind]] = documentStatus.missing;
}

export function receiveVoterId(call: Submission) {
  if (call.input.files.length !== 2) throw new Refusal('400', 'Please send both sides of the card');
  return receivePicture(call);
}

/** The sandbox reads no pictures: every voter id is the player's own. */
export function readVoterId(world: World, player: Account) {
  if (!pictureOf(world, player, 'VOTER_ID')) {
    throw new Refusal('1023', 'Please upload the document first');
  }
  return {
    name: nameOf(player),
    voterId: 'ABC1234567',
    state: player.homeState,
    dob: birthOf(player),
  };
}

export function submitVoterId({ world, player, input }: Submission) {
  requireOpen(player);
  // Called only for its refusal when no picture has been uploaded; the result is not used.
  readVoterId(world, player);
  const voterId = input.text('voterId', { pattern: /^[A-Za-z0-9]{10}$/ });
  const name = input.text('name');
  const state = input.text('state');
  // Comes after all fields are read, so a field that is refused leaves the earlier document and
  // its status alone.
  noteSent(world, player, 'VOTER_ID');
  update(player.kyc, {
    voterId,
    voterIdName: name,
    voterIdGeoState: state,
    voterIdError: null,
  });
  return { name, state, dob: birthOf(player) };
}

export function openAadhaarSite({ world, player }: Submission) {
  requireOpen(player);
  noteSent(world, player, 'AADHAR');
  // A new visit replaces the earlier one together with its answer, so consent given on an old link
  // does not count for this document.
  return { link: beginVisit(world, player) };
}

/** How the player's visit to the government's site has ended. */
export function taskStatusOf(world: World, player: Account) {
  const consent = consentOf(world, player);
  // Until the player has answered, the reply is empty.
  if (!consent) return {};
  if (consent === 'refused') {
    return {
      userDocument: {
        documentStatus: documentStatus.refused,
        registeredDetails: null,
        rejectionMessage: 'You have not allowed us to see your address',
      },
    };
  }
  const { homeState: state } = player;
  const name = nameOf(player);
  // Only the details are stored here. The reply already says that the document is in check, but
  // the stored status stays missing until checkAddress is called.
  update(player.kyc, { aadharName: name, aadharId: lastDigits, aadharGeoState: state });
  return {
    userDocument: {
      documentStatus: documentStatus.inCheck,
      registeredDetails: { name, aadharId: lastDigits, dob: birthOf(player), state },
    },
  };
}

/** Looks at what the player has sent last. What the app says about it counts for nothing. */
export function checkAddress(world: World, player: Account) {
  const sent = sentIn(world).get(player.userId);
  // A voter id can be checked once it is sent, while an Aadhaar also needs the player's consent
  // from the visit.
  if (!sent || (sent.kind === 'AADHAR' && consentOf(world, player) !== 'allowed')) {
    throw new Refusal('400', 'Please send a document first');
  }
  const { kyc, homeState } = player;
  const field = statusFields[sent.kind];
  // Asking again during a check or after its result changes nothing and starts no second timer.
  if (kyc[field] !== documentStatus.missing) return {};
  // Aadhaar details are filled in from the home state, so they can't disagree with it. For a voter
  // id the typed state decides.
  const isFromHome = sent.kind === 'AADHAR' || kyc.voterIdGeoState === homeState;
  kyc[field] = documentStatus.inCheck;
  // The delay is chosen now, not when the time is up. The comparison is exact: abc1234567 fits the
  // pattern for a voter id but differs from ABC1234567, so it takes 60 seconds instead of 15.
  world.clock.after(isAsRead(world, player, sent.kind) ? checkTakesMs : reviewTakesMs, () => {
    // If the status was changed while the timer ran, that change stands and the result is dropped.
    if (kyc[field] !== documentStatus.inCheck) return;
    kyc[field] = isFromHome ? documentStatus.verified : documentStatus.refused;
    if (!isFromHome) {
      kyc.voterIdError = { code: '2090', message: 'Your card names another state' };
    }
  });
  return {};
}

function isAsRead(world: World, player: Account, kind: AddressDocument): boolean {
  if (kind === 'AADHAR') return true;
  const { name, voterId } = readVoterId(world, player);
  return player.kyc.voterIdName === name && player.kyc.voterId === voterId;
}

/** The address as the app reads it: from the document that was sent last, or that a tester has set. */
export function addressOf(world: World, { userId, kyc }: Account) {
  // A voter id is shown only while no Aadhaar is verified or was sent last. After a refused voter
  // id, opening the Aadhaar site hides the card, and the answer is null until the Aadhaar gets a
  // status.
  const isVoterId =
    kyc.voterIdStatus !== documentStatus.missing &&
    !isVerified(kyc.aadharStatus) &&
    sentIn(world).get(userId)?.kind !== 'AADHAR';
  if (isVoterId) {
    return {
      docType: 'VOTER_ID',
      status: kyc.voterIdStatus,
      geoState: kyc.voterIdGeoState,
      name: kyc.voterIdName,
      id: kyc.voterId,
      dob: birthOf({ kyc }),
      error: kyc.voterIdError,
    };
  }
  if (kyc.aadharStatus === documentStatus.missing) return null;
  return {
    docType: 'AADHAR',
    status: kyc.aadharStatus,
    geoState: kyc.aadharGeoState,
    name: kyc.aadharName,
    id: kyc.aadharId,
    dob: birthOf({ kyc }),
    error: kyc.aadharError,
  };
}
