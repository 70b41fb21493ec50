/*
 * Reads the PAN card that a player has sent and decides whether typed details are accepted. Both
 * entry points begin with sentCard, which throws when nothing was uploaded and returns undefined
 * when the picture can't be read. Reading treats an unreadable card as an error, whereas
 * submitting accepts it and leaves the decision to a timed check. The outcome is kept in
 * player.kyc, whose statuses also decide whether a further attempt is allowed. Objections are
 * plain values until refuse turns them into a Refusal, so they can be stored or shown first.
 */
import type { Call } from '../http/routes';
import { update } from '../records';
import type { Account } from '../world/accounts';
import { documentStatus, isBeingChecked, isVerified } from '../world/kyc';
import { cardIn, isMinor, isPersonal, type PanCard } from '../world/panCards';
import { Refusal } from '../world/refusal';
import type { World } from '../world/world';
import { payKycReward } from './kycReward';
import { pictureOf } from './uploadedPictures';

/**
 * The code and message go to the client in a refusal, while the reason is kept apart as
 * panStatusReason.
 */
interface Objection {
  code: string;
  message: string;
  /** As the app numbers it. */
  reason: number;
}

/**
 * Counted on the clock of the world, so moving that clock ends the wait.
 */
const reviewTakesMs = 15_000;

const notPersonal = {
  code: '2083',
  message: 'Please use your personal PAN card, not that of a business',
  reason: 4,
};
const notAdult = {
  code: '2084',
  message: 'You need to be at least 18 years old to play here',
  reason: 4,
};
const otherNumber = { code: '6085', message: 'The PAN differs from that on your card', reason: 3 };
const otherDob = {
  code: '6086',
  message: 'The date of birth differs from that on your card',
  reason: 20,
};
const otherDetails = { code: '6087', message: 'The details differ from your card', reason: 33 };
const taken = { code: '1024', message: 'This PAN belongs to another account', reason: 4 };

const refuse = ({ code, message }: Omit<Objection, 'reason'>) =>
  new Refusal(code, message, { errorCode: code });

/** Nothing for one that nobody can read. */
function sentCard(world: World, player: Account): PanCard | undefined {
  // A missing file name means that nothing was uploaded and is refused here. A file that cardIn
  // can't place comes back as undefined, and each caller decides what that means.
  const fileName = pictureOf(world, player, 'PAN');
  if (fileName !== undefined) return cardIn(fileName);
  throw refuse({ code: '1023', message: 'Please upload the card first' });
}

/** What stands on the card that the player has sent, and what speaks against it. */
export function readPanCard(world: World, player: Account) {
  const card = sentCard(world, player);
  if (!card)
    throw refuse({ code: '2086', message: 'We could not read your card. Please try again.' });
  const { name, panNumber, dob } = card;
  // An objection doesn't throw here: the reply succeeds and carries it beside the fields of the
  // card.
  const objection = objectionTo(world, card);
  const errorDetails = objection && {
    code: objection.code,
    message: objection.message,
    beErrorCode: objection.code,
  };
  return { name, panNumber, dob, errorDetails: errorDetails ?? null };
}

/** Details that match the card are verified at once; those of a card that nobody could read, by hand. */
export function submitPan({ world, player, input }: Call<Account>) {
  // Upper case gives the later comparisons one form to work with: abcpr1234f becomes ABCPR1234F.
  const details = {
    panNumber: input.text('panNumber', { pattern: /^[A-Za-z]{5}[0-9]{4}[A-Za-z]$/ }).toUpperCase(),
    name: input.text('panUserName', { max: 60 }),
    dob: input.text('dob', { pattern: /^\d{4}-\d{2}-\d{2}$/ }),
  };
  // Has to come before the update below, or a new attempt could overwrite a verified PAN with a
  // refusal.
  requireOpen(player);
  const card = sentCard(world, player);
  // The first objection found wins, from the details alone, through the comparison with the card,
  // to other accounts. Without a readable card the comparison is passed over, but the other two
  // still apply.
  const objection =
    objectionTo(world, details) ??
    (card && differenceBetween(card, details)) ??
    (isTaken(world, player, details.panNumber) ? taken : undefined);

  const { refused, verified, inCheck } = documentStatus;
  // Written before the refusal is thrown, so that a player who asks for the KYC state afterwards
  // finds the status and the error. An accepted attempt also clears the error of an earlier one.
  update(player.kyc, {
    panNumber: details.panNumber,
    panUserName: details.name,
    panDob: details.dob,
    panStatus: objection ? refused : card ? verified : inCheck,
    panStatusReason: objection?.reason ?? 0,
    panError: objection ? { code: objection.code, message: objection.message } : null,
    panUpdatedAt: new Date(world.clock.now()).toISOString(),
  });
  if (objection) throw refuse(objection);
  // Just the unreadable card leaves the PAN in check, and this timer is what brings it to an end.
  if (!card) world.clock.after(reviewTakesMs, () => endReview(world, player));
  payKycReward(world, player);
}

function endReview(world: World, player: Account) {
  // The status may have changed while the timer ran; then there is nothing left to decide.
  if (!isBeingChecked(player.kyc.panStatus)) return;
  player.kyc.panStatus = documentStatus.verified;
  payKycReward(world, player);
}

/** What is verified, or looked at right now, stays as it is. */
function requireOpen({ kyc }: Account) {
  if (isVerified(kyc.panStatus))
    throw refuse({ code: '1025', message: 'Your PAN is verified already' });
  if (isBeingChecked(kyc.panStatus)) {
    throw refuse({ code: '2046', message: 'Your PAN is being verified' });
  }
  // An address document under check holds up the PAN as well. A PAN refused earlier passes all
  // these conditions and may be sent again.
  if (isBeingChecked(kyc.voterIdStatus) || isBeingChecked(kyc.aadharStatus)) {
    throw refuse({
      code: '2045',
      message: 'Your address is being verified. Please try again later.',
    });
  }
}

type Details = Omit<PanCard, 'what'>;

/**
 * The kind of number is judged before the age, so a card that fails on both gets 2083. Age is
 * taken at the time of the world's clock.
 */
function objectionTo({ clock }: World, { panNumber, dob }: Details): Objection | undefined {
  if (!isPersonal(panNumber)) return notPersonal;
  return isMinor(dob, clock.now()) ? notAdult : undefined;
}

/**
 * Names are compared without regard to case, number and date exactly. A wrong number alone gives
 * 6085 and a wrong date alone 6086; a wrong name, or two wrong fields, gives 6087.
 */
function differenceBetween(card: Details, typed: Details): Objection | undefined {
  const isNumberRight = card.panNumber === typed.panNumber;
  const isDobRight = card.dob === typed.dob;
  const isNameRight = card.name.toLowerCase() === typed.name.toLowerCase();
  if (isNumberRight && isDobRight && isNameRight) return undefined;
  if (isNameRight && isDobRight) return otherNumber;
  return isNameRight && isNumberRight ? otherDob : otherDetails;
}

/**
 * A number counts as taken while another account has it verified or in check, so two players can't
 * both wait with the same one. A refused attempt doesn't hold it, nor does the player's own
 * record.
 */
const isTaken = ({ accounts }: World, player: Account, panNumber: string): boolean =>
  accounts
    .all()
    .some(
      ({ userId, kyc }) =>
        userId !== player.userId &&
        kyc.panNumber === panNumber &&
        (isVerified(kyc.panStatus) || isBeingChecked(kyc.panStatus)),
    );
