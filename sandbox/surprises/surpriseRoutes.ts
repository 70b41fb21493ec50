/*
 * Translates the app's requests about surprises into calls on the surprise store and describes the
 * outcome. Listing has a side effect: looking up a player's surprises first gives them today's
 * card and spin and tomorrow's card. Claiming and disbursing search only what has already been
 * given. A claim returns the claimId that a later disburse must repeat before a held prize is paid
 * or given up.
 */
import type { Input } from '../http/input';
import { type Call, signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { requirePermissionHere } from '../world/positions';
import type { World } from '../world/world';
import { surpriseKinds } from './prizes';
import { pickQuestions } from './questions';
import {
  claimSurprise,
  decideSurprise,
  describeClaim,
  describeSurprise,
  endedAt,
  findSurprise,
  isWorthShowing,
  type Surprise,
  stateOf,
  surpriseStates,
  surprisesOf,
  wheelSegments,
} from './surprises';

const { active, claimed, locked, missed } = surpriseStates;

export const surpriseRoutes = signedIn({
  'GET /variableRewards': ({ world, player, input }) => ({
    variableRewards: pageOf(listFor(world, player, input), input).map((surprise) =>
      describeSurprise(world, surprise),
    ),
    rewardPool: input.flag('rewardPool') ? wheelSegments : {},
  }),

  'GET /variableRewards/allocated': ({ world, player, input }) => ({
    variableRewards: ownOfKind(world, player, input)
      .filter((surprise) => surprise.reference === input.text('referenceId') && !surprise.decision)
      .map((surprise) => describeSurprise(world, surprise)),
  }),

  'GET /variableRewards/questions': ({ input }) => ({
    questions: pickQuestions(input.number('count', 1)),
  }),

  'POST /variableReward/claim': (call) => {
    // Looked up before the position is checked, so an id that is not the player's is refused as
    // unknown wherever they are.
    const surprise = surpriseOf(call);
    // Cards of a deposit are opened on the spot, where the deposit has told the position.
    requirePermissionHere(call.world, call.player, 'surprises', 'addCash');
    claimSurprise(call.world, call.player, surprise);
    // Described after claiming, so a prize that needs no answer already reads as paid, while cash
    // or a ticket reads as held.
    return { variableReward: describeClaim(call.world, surprise) };
  },

  'POST /variableReward/disburse': (call) => {
    const { world, player, input } = call;
    const surprise = surpriseOf(call);
    const decision = { claimId: input.optionalText('claimId'), isWanted: input.flag('disburse') };
    // A wrong claimId or a late answer changes nothing and raises no error; the reply shows the
    // state that stands.
    decideSurprise(world, player, surprise, decision);
    return { variableReward: describeClaim(world, surprise) };
  },
});

const surpriseOf = ({ world, player, input }: Call<Account>) =>
  findSurprise(world, player, input.number('allocationId'));

const ownOfKind = (world: World, player: Account, input: Input) =>
  surprisesOf(world, player).filter(
    ({ kind }) => surpriseKinds[kind] === input.number('interactionType'),
  );

function listFor(world: World, player: Account, input: Input): Surprise[] {
  const all = ownOfKind(world, player, input);
  const inState = (...states: number[]) =>
    all.filter((surprise) => states.includes(stateOf(world, surprise)));
  // The first flag that is set wins, in the order active, upcoming, claimed. With none set the
  // list is empty.
  if (input.flag('active')) return inState(active);
  if (input.flag('upcoming')) return inState(locked);
  if (!input.flag('claimed')) return [];
  // A spin that nobody took has no picture.
  const isWheel = input.number('interactionType') === surpriseKinds.wheel;
  // Latest ending first. Filtering has made a new array, so sorting leaves the order of the stored
  // surprises alone.
  return (isWheel ? inState(claimed) : inState(claimed, missed))
    .filter(isWorthShowing)
    .sort((a, b) => endedAt(b) - endedAt(a));
}

function pageOf<Item>(items: readonly Item[], input: Input): Item[] {
  const size = input.number('size', 10);
  // Pages count from 1: page 2 of size 10 starts at index 10. A page past the end comes back
  // empty.
  const start = (input.number('page', 1) - 1) * size;
  return items.slice(start, start + size);
}
