/*
 * Changes a player's account and sessions and hands out rewards, tickets, surprises and free
 * games. Apart from the switch for the phone's owner, each one finds the player by mobile number
 * through accountOf, so an unknown number ends in a 404 before anything is given. The gifts
 * themselves are made by the modules for each kind. Here the input is turned into their units:
 * rupees into paise, and minutes into moments on the world's clock.
 */
import { toPaise } from '@money';
import { offerReward } from '../../api/rewards';
import { change } from '../../records';
import { prizes, type SurpriseKind, surpriseKinds } from '../../surprises/prizes';
import { giveSurprise } from '../../surprises/surprises';
import { minute } from '../../world/clock';
import { giveFreeGame } from '../../world/freeGames';
import { giveTicket } from '../../world/tickets';
import { accountOf, type Switches } from './switch';

/** Who a player is, and what they are given. */
export const playerSwitches: Switches = {
  account: {
    title: 'Change a player',
    what: 'Sets fields of a player, also inside "kyc" and "appConfig".',
    fields: { mobile: '9000000001', fields: { userType: 20 } },
    turn: (world, input) => {
      const account = accountOf(world, input);
      // Writes into the stored account itself, which is then returned with its new values.
      change(account, input.record('fields'));
      return account;
    },
  },
  'end-sessions': {
    title: 'End sessions',
    what: 'Ends all sessions of a player on the server.',
    fields: { mobile: '9000000001' },
    turn: (world, input) => {
      world.sessions.endAllOf(accountOf(world, input));
      return {};
    },
  },
  'phone-owner': {
    title: 'Say whose phone this is',
    what: 'The caller identity service vouches for this number at the next login, once. The app asks it when "enable_truecaller_v1" is on.',
    fields: { mobile: '9000000001', firstName: 'Asha' },
    turn: (world, input) => {
      // Ten digits are asked for and the country code is put in front: 9000000001 becomes
      // +919000000001. No account is looked up, so a number that has not registered yet can be
      // used for a first login.
      const phoneNumber = `+91${input.text('mobile', { pattern: /^[0-9]{10}$/ })}`;
      world.signedProfiles.setPhoneOwner({
        phoneNumber,
        firstName: input.optionalText('firstName'),
      });
      return { phoneNumber };
    },
  },
  reward: {
    title: 'Offer a reward',
    what: 'Lets a player claim a reward under an id.',
    fields: { mobile: '9000000001', id: 'reward-1', title: 'A reward', cash: 10, bonus: 20 },
    turn: (world, input) => {
      // The id is the tester's choice and names the reward. Cash and bonus fall back to 0 when
      // they are left out, so a reward can hold just one of them.
      offerReward(world, accountOf(world, input), input.text('id'), {
        title: input.text('title'),
        cash: toPaise(input.number('cash', 0)),
        bonus: toPaise(input.number('bonus', 0)),
      });
      return {};
    },
  },
  ticket: {
    title: 'Give a ticket',
    what: 'Gives a player a ticket for a tournament.',
    fields: { mobile: '9000000001', tournament: 'Evening Cup', worth: 10 },
    turn: (world, input) => {
      giveTicket(world, accountOf(world, input), input.text('tournament'), input.number('worth'));
      return {};
    },
  },
  surprise: {
    title: 'Give a surprise',
    what: 'Gives a player a scratchCard or a spin of the wheel. It holds one of six prizes, counted from 1: the first is cash, for which the player answers a question, the second a bonus without one.',
    fields: { mobile: '9000000001', kind: 'scratchCard', prize: 1, minutes: 60 },
    turn: (world, input) => {
      const kind = input.oneOf('kind', Object.keys(surpriseKinds) as SurpriseKind[]);
      // Testers count prizes from 1 and the list counts from 0, so prize 1 reads index 0 and prize
      // 6 reads index 5.
      const prize = prizes[kind][input.number('prize') - 1];
      // Reckoned on the world's clock, not the machine's, so moving the clock also brings the end
      // nearer. Without a number the surprise lasts 60 minutes.
      const endsAt = world.clock.now() + input.number('minutes', 60) * minute;
      return giveSurprise(world, accountOf(world, input), kind, { prize, endsAt });
    },
  },
  'free-game': {
    title: 'Give a free game',
    what: 'Makes a seat free for a player, from a moment on and for some minutes; with 0 until they take it.',
    fields: { mobile: '9000000001', variantId: 79, inMinutes: 0, minutes: 60 },
    turn: (world, input) => {
      const startTime = world.clock.now() + input.number('inMinutes', 0) * minute;
      // Zero minutes make the product 0, which falls through to Infinity, so the game has no end.
      // With inMinutes 30 and minutes 60 it starts half an hour from now and ends 90 minutes from
      // now.
      const endTime = startTime + (input.number('minutes', 60) * minute || Infinity);
      const variantId = input.number('variantId');
      giveFreeGame(world, accountOf(world, input), { variantId, startTime, endTime });
      return {};
    },
  },
};
