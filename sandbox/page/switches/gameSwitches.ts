/*
 * Lets a tester steer games and tournaments: fix cards, seat or move a player, stretch the
 * thinking time, announce a tournament or call it off. Each entry pairs the description of a form
 * with a turn function, which reads the input and passes the work to the games or tournament code.
 * The account helper and the type of the table are shared with other groups of switches.
 */
import { leisureIn } from '../../games/runningTable';
import { organiserOf } from '../../tournaments/organiser';
import { callOff } from '../../tournaments/registration';
import { timetable } from '../../tournaments/timetable';
import { minute } from '../../world/clock';
import { Refusal } from '../../world/refusal';
import { findVariant } from '../../world/variants';
import { accountOf, type Switches } from './switch';

/**
 * Serves as the prefilled value of two forms, so it must stay a complete deal that can be sent
 * unchanged.
 */
const exampleDeal = {
  hand: '1s 2s 3s 5h 6h 7h 4c 4d 4h 10c 10d 10h 13d',
  joker: '2c',
  open: '9d',
  closed: '10s',
};
/** What happens at the tables and in tournaments. */
export const gameSwitches: Switches = {
  'next-deal': {
    title: 'Fix the next deal',
    what: 'Fixes cards of the next deal at a table with a player: their hand, the joker, the open card and the first of the closed deck. The player begins, unless "first" is false.',
    fields: { deal: exampleDeal },
    turn: ({ games }, input) => {
      // Nothing is dealt at this moment; the cards are set aside for the next deal.
      games.fixNextDeal(input.record('deal'));
      return {};
    },
  },
  'your-turn': {
    title: 'Seat a player on turn',
    what: 'Opens a table where it is the player’s turn, with these cards. Resume the game to see it. Scores of a Pool game, the player’s first, bring it near its end: a drop ends the deal.',
    fields: { mobile: '9000000001', variantId: 81, deal: exampleDeal, scores: '' },
    turn: (world, input) => {
      // An unknown id gives no variant, and it is refused with the same message as a private one.
      const variant = findVariant(input.number('variantId'));
      // Friends begin a private game themselves.
      if (!variant || variant.isPrivate) throw new Refusal('404', 'There is no such game');
      // Splits at whatever is not a digit, so "90 / 15" becomes [90, 15]; the filter removes the
      // empty pieces that a blank field or outer separators leave.
      const scores = input.optionalText('scores').split(/\D+/).filter(Boolean).map(Number);
      world.games.prepareTable(accountOf(world, input), variant, input.record('deal'), scores);
      return {};
    },
  },
  leisure: {
    title: 'Give more time to think',
    what: 'Turns, declarations and offers between two deals last so many times longer from now on.',
    fields: { times: 4 },
    // Sets the factor and does not multiply the earlier one: turning 4 twice still gives 4, and 1
    // brings back the normal pace.
    turn: (world, input) => Object.assign(leisureIn(world), { times: input.number('times') }),
  },
  reallocate: {
    title: 'Move a player to another table',
    what: 'Does what the server does when too few are left at a Points table. The next game must be counting down.',
    fields: { mobile: '9000000001' },
    turn: (world, input) => {
      // An unknown number throws in accountOf, before any table is touched.
      world.games.reallocate(accountOf(world, input));
      return {};
    },
  },
  tournament: {
    title: 'Announce a tournament',
    what: 'Plans one more tournament of a name that the list knows. It is open at once, and starts in so many minutes.',
    fields: { name: 'Quick Fire', minutes: 2 },
    turn: (world, input) => {
      const name = input.text('name');
      // Only names in the timetable can be announced, since the entry found here describes the
      // tournament.
      const offer = timetable.find((each) => each.name === name);
      if (!offer) throw new Refusal('404', `There is no tournament "${name}"`);
      // The sandbox's own clock counts, so a tester can move it forward instead of waiting.
      const startsAt = world.clock.now() + input.number('minutes') * minute;
      return { tournamentId: organiserOf(world).announce(offer, startsAt).id };
    },
  },
  'call-off': {
    title: 'Call a tournament off',
    what: 'Ends a tournament that has not begun. Everybody gets their entry back.',
    fields: { tournamentId: 501 },
    turn: (world, input) => {
      // Takes the id that announcing a tournament returned.
      callOff(world, organiserOf(world).find(input.number('tournamentId')));
      return {};
    },
  },
};
