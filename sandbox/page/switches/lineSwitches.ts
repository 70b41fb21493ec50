/*
 * Turns what a tester sends into faults on chosen paths, or cuts connections that are open right
 * now. Except for clearing and cutting, a switch here takes the path and the count from
 * faultyPath, adds one kind of disturbance to them and registers the result in world.faults. It
 * then answers with all faults as they now stand. Cutting connections registers no fault and acts
 * once, on the lines open at that moment.
 */
import type { Input } from '../../http/input';
import { accountOf, type Switches } from './switch';

/** What can go wrong between the app and its servers. */
export const lineSwitches: Switches = {
  fail: {
    title: 'Fail a path',
    what: 'Breaks a path with an HTTP status, or refuses with a code. The app knows "2039" on /api/user/session (this build is blocked) and "1016" on /api/auth/otpLogin (too old to log in).',
    fields: { path: '/api/user/summary', times: 1, status: 500, code: '', message: '' },
    turn: (world, input) => {
      const code = input.optionalText('code') || undefined;
      // An empty status stays undefined, so that the code can decide below. With code "2039" and
      // no status the answer goes out with 200, with neither it goes out with 500, and a status
      // that is given wins over both.
      const status = input.optionalText('status') ? input.number('status') : undefined;
      world.faults.add({
        ...faultyPath(input),
        code,
        status: status ?? (code ? 200 : 500),
        message: input.optionalText('message') || undefined,
      });
      return world.faults.all();
    },
  },
  delay: {
    title: 'Answer late',
    what: 'Answers a path late.',
    fields: { path: '/api/*', ms: 3000, times: '' },
    turn: (world, input) => {
      world.faults.add({ ...faultyPath(input), delayMs: input.number('ms') });
      return world.faults.all();
    },
  },
  'hold-answer': {
    title: 'Hold the answer back',
    what: 'Does at once what a path asks for, and answers late. At the tables a path is "/table/joinTable".',
    fields: { path: '/table/joinTable', ms: 15_000, times: 1 },
    turn: (world, input) => {
      world.faults.add({ ...faultyPath(input), holdMs: input.number('ms') });
      return world.faults.all();
    },
  },
  drop: {
    title: 'Break the line',
    what: 'Breaks the line when a path is asked for, as a lost network does.',
    fields: { path: '/api/user/session', times: 1 },
    turn: (world, input) => {
      world.faults.add({ ...faultyPath(input), drop: true });
      return world.faults.all();
    },
  },
  'lose-answer': {
    title: 'Lose the answer',
    what: 'Does what a path asks for and breaks the line before the answer, so that the app cannot know.',
    fields: { path: '/api/claimReward', times: 1 },
    turn: (world, input) => {
      world.faults.add({ ...faultyPath(input), loseAnswer: true });
      return world.faults.all();
    },
  },
  'clear-faults': {
    title: 'Clear all faults',
    what: 'Everything answers as it should again.',
    fields: {},
    turn: (world) => {
      world.faults.clear();
      return world.faults.all();
    },
  },
  disconnect: {
    title: 'Cut connections',
    what: 'Cuts open connections of one player, or of everybody: "lobby", "table", "room" or all of them.',
    fields: { mobile: '', to: '' },
    turn: (world, input) => {
      const mobile = input.optionalText('mobile');
      // The account is looked up only when a number is given, and an unknown number ends in a 404
      // before a line is cut.
      const userId = mobile ? accountOf(world, input).userId : undefined;
      const to = input.optionalText('to');
      // An empty filter matches every line, and two filled ones must both match. The filtered list
      // is an array of its own, so cutting lines cannot disturb the loop or the count.
      const hit = world.connections
        .all()
        .filter((line) => (!userId || line.userId === userId) && (!to || line.to === to));
      for (const line of hit) line.cut();
      return { cut: hit.length };
    },
  },
};

function faultyPath(input: Input) {
  const times = input.optionalText('times') ? input.number('times') : undefined;
  return { path: input.text('path', { pattern: /^\// }), times };
}
