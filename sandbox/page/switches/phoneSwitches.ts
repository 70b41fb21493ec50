/*
 * Sends three kinds of outside events to the running apps: push messages, opened links and tapped
 * in-app buttons. Each switch builds the content from the input, hands it on at once and returns
 * what the sender reports as heardBy. Nothing is addressed to a single player.
 */
import { sendPush } from '../../world/messages';
import type { Switches } from './switch';

/** What reaches a phone from outside the app. */
export const phoneSwitches: Switches = {
  push: {
    title: 'Send a push message',
    what: 'Sends a push message to every running app.',
    fields: { channel: 'Promotions', title: 'Hello', body: 'Your table is waiting', data: {} },
    turn: (world, input) => ({
      heardBy: sendPush(world, {
        channel: input.text('channel'),
        title: input.text('title'),
        body: input.optionalText('body'),
        data: input.record('data'),
      }),
    }),
  },
  link: {
    title: 'Open a link',
    what: 'Opens a link in every running app, as a tap on a dynamic link does.',
    fields: { url: '/dl/lobby?gamesTab=1' },
    turn: ({ phones, hosts }, input) => {
      // A path is resolved against the app's host, while a full address keeps its own. Text that
      // cannot be parsed as a URL throws here, before a phone is told.
      const url = new URL(input.text('url', { max: 2000 }), hosts.app).href;
      return { heardBy: phones.send({ kind: 'link', content: { url } }) };
    },
  },
  'in-app-button': {
    title: 'Tap an in-app button',
    what: 'Taps a button of a message that the engagement service shows inside the app.',
    fields: { payload: { screen: '/dl/add-cash/packs' } },
    turn: ({ phones }, input) => {
      const content = input.record('payload');
      return { heardBy: phones.send({ kind: 'inAppButton', content }) };
    },
  },
};
