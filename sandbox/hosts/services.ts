/*
 * Plays the outside services that the app calls, from event tracking to payments and caller
 * identity. The endpoints need no session; `answerFrom` reads their input and wraps what they
 * return, while their lasting effects go into the world. Browser pages get the first look at each
 * address, and only what they leave reaches these endpoints.
 */
import { settlePayment } from '../api/orders';
import { noteEventReminder } from '../event/eventReminder';
import { answerFrom } from '../http/api';
import { createInput, type Input } from '../http/input';
import { forEverybody } from '../http/routes';
import { countLogins } from '../quests/dailyLogin';
import { noteReminder } from '../tournaments/reminders';
import { type Instrument, instrumentKinds } from '../world/instruments';
import { Refusal } from '../world/refusal';
import type { World } from '../world/world';
import { answerPagesOr, shortenLink } from './servicePages';

/**
 * Fits `123456-XXXXXX-1234`; a card number written out in full does not match and is refused.
 */
const maskedNumber = /^\d{6}-X{6}-\d{4}$/;

function readInstrument(input: Input): Instrument | undefined {
  // A payment without a kind names no instrument, and its other fields are not read. A kind that
  // is given but unknown is refused by `oneOf`.
  if (!input.optionalText('kind')) return undefined;
  const kind = input.oneOf('kind', instrumentKinds);
  return {
    kind,
    name: input.text('name', kind === 'card' ? { pattern: maskedNumber } : undefined),
    isToBeSaved: input.flag('isToBeSaved'),
    cardToken: input.optionalText('cardToken'),
  };
}

function noteEvent(world: World, service: string, event: Input) {
  // The defaults replace only absent fields; a `null` that the app sends is written as it is.
  const { name, properties = {}, user = null } = event.values;
  world.journal.write('events', { service, name, properties, user });
  if (service === 'engagement') noteReminder(world, event);
  if (service === 'productAnalytics') noteEventReminder(world, event);
}

/** The outside companies that the app works with: their clients live in the app's `src/platform`. */
const answerRequest = answerFrom(
  forEverybody({
    'POST /events/:service': ({ world, input, part }) => {
      // `records` checks the whole list first, so one entry that is no record refuses the batch
      // before any event is written.
      for (const event of input.records('events')) {
        noteEvent(world, part('service'), createInput(event));
      }
      return {};
    },

    'POST /crash-reports': ({ world, input }) => {
      world.journal.write('crashes', input.values);
      return {};
    },

    'GET /app-update': ({ world: { configuration, hosts } }) => {
      const { appUpdate } = configuration;
      if (!appUpdate.versionCode) throw new Refusal('404', 'There is no newer package');
      const { host } = new URL(hosts.static);
      // Only host and port come from the static address; the scheme is fixed. The configuration is
      // spread last, so a `downloadUrl` of its own would win.
      return { downloadUrl: `https://${host}/app/downloads/Velquaron.apk`, ...appUpdate };
    },

    'GET /remote-config': ({ world }) => {
      // Seven claimed logins give the limits 7 and 8. These values travel as JSON text inside the
      // reply, and a configured entry of the same name replaces them.
      const { claimed, opened } = countLogins(world);
      return {
        // The upper limit is not reached, which leaves one number.
        dlc_social_proofing_limits: JSON.stringify({
          inprogress_lower_limit: claimed,
          inprogress_upper_limit: claimed + 1,
          pre_addcash_lower_limit: opened,
          pre_addcash_upper_limit: opened + 1,
        }),
        ...world.configuration.remote,
      };
    },

    'POST /links': ({ world, input }) => ({
      shortLink: shortenLink(world, input.text('link', { max: 2000 })),
    }),

    // The payment gateway shows a sheet; what the player chooses there is what the server believes.
    'POST /payments/:token': ({ world, input, part }) => {
      // State and instrument are read before `settlePayment` runs, so a wrong field throws while
      // the payment is still untouched.
      const state = input.oneOf('state', ['CHARGED', 'AUTHENTICATION_FAILED', 'ABANDONED']);
      const instrument = readInstrument(input);
      const order = settlePayment(world, part('token'), { state, instrument });
      return { orderId: order.orderId, status: order.state };
    },

    'GET /caller-identity/phone': ({ world }) => ({
      phoneNumber: world.signedProfiles.phoneOwner()?.phoneNumber,
    }),

    'POST /caller-identity/profile': ({ world }) => {
      const profile = world.signedProfiles.sign();
      if (!profile) throw new Refusal('404', 'The service does not know this phone');
      return profile;
    },
  }),
);

export const answerServices = answerPagesOr(answerRequest);
