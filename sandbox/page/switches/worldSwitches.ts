/*
 * Changes what all players share: the clock, the configuration and the states where playing for
 * money is barred. Each switch takes its part out of the world, alters it in place and answers
 * with the new state.
 */
import { change } from '../../records';
import { minute } from '../../world/clock';
import { states } from '../../world/places';
import type { Switches } from './switch';

/** What holds for everybody. */
export const worldSwitches: Switches = {
  clock: {
    title: 'Move the clock',
    what: 'Moves the clock of all servers. What falls due on the way happens at once. The app follows with the next answer that it gets.',
    fields: { minutes: 60 },
    turn: ({ clock }, input) => {
      const ms = input.number('minutes') * minute;
      // Fails before the clock has moved out of the calendar.
      const now = new Date(clock.now() + ms).toISOString();
      // The new time is worked out before this move, since things that fall due on the way may
      // happen during it.
      clock.move(ms);
      return { now };
    },
  },
  configuration: {
    title: 'Change the configuration',
    what: 'Sets fields of a configuration record: app, highlightFlags, location, kyc, gamePlay, event, appUpdate or remote.',
    fields: { record: 'remote', fields: { add_cash_min_amount: 50 } },
    turn: ({ configuration }, input) => {
      // The names come from the configuration itself, so a new record can be chosen without a
      // change here.
      const names = Object.keys(configuration) as (keyof typeof configuration)[];
      const record = configuration[input.oneOf('record', names)];
      change(record, input.record('fields'));
      return record;
    },
  },
  'ban-state': {
    title: 'Ban a state',
    what: 'Bars playing for money in a state, or allows it again.',
    fields: { state: 'Karnataka', isBanned: true },
    turn: ({ bannedStates }, input) => {
      const state = input.oneOf('state', states);
      // Repeating a ban or lifting one that is not there changes nothing.
      if (input.flag('isBanned')) bannedStates.add(state);
      else bannedStates.delete(state);
      return [...bannedStates];
    },
  },
};
