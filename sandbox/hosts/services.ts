import { randomBytes } from 'node:crypto';
import { answerAadhaarSite } from '../api/aadhaarSite';
import { settlePayment } from '../api/payments';
import { noteEventReminder } from '../event/eventReminder';
import { answerFrom } from '../http/api';
import { openEventStream } from '../http/eventStream';
import { createInput, type Input } from '../http/input';
import { forEverybody } from '../http/routes';
import type { Answer } from '../http/server';
import { countLogins } from '../quests/dailyLogin';
import { noteReminder } from '../tournaments/reminders';
import { documentOf } from '../world/documents';
import { verifyEmail } from '../world/emails';
import { type Instrument, instrumentKinds } from '../world/instruments';
import { Refusal } from '../world/refusal';
import { keep, type World } from '../world/world';

const linksIn = keep(() => new Map<string, string>());

/** A short link stands for a page of the website, which opens the app at the same place. */
function readAppLink({ hosts }: World, link: string): string {
  const url = URL.canParse(link, hosts.app) ? new URL(link, hosts.app) : undefined;
  if (url?.origin === new URL(hosts.app).origin) return url.href;
  throw new Refusal('400', 'This is no link to the app');
}

const maskedNumber = /^\d{6}X+\d{4}$/;

function readInstrument(input: Input): Instrument | undefined {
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
  const { name, properties = {}, user = null } = event.values;
  world.journal.write('event', { service, name, properties, user });
  if (service === 'engagement') noteReminder(world, event);
  if (service === 'productAnalytics') noteEventReminder(world, event);
}

/** The outside companies that the app works with: their clients live in the app's `src/platform`. */
const answerRequest = answerFrom(
  forEverybody({
    'POST /events/:service': ({ world, input, part }) => {
      for (const event of input.records('events')) {
        noteEvent(world, part('service'), createInput(event));
      }
      return {};
    },

    'POST /crash-reports': ({ world, input }) => {
      world.journal.write('crash', input.values);
      return {};
    },

    'GET /app-update': ({ world: { configuration, hosts } }) => {
      const { appUpdate } = configuration;
      if (!appUpdate.versionCode) throw new Refusal('404', 'There is no newer package');
      const { host } = new URL(hosts.static);
      return { downloadUrl: `https://${host}/app/downloads/Velquaron.apk`, ...appUpdate };
    },

    'GET /remote-config': ({ world }) => {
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

    'POST /links': ({ world, input }) => {
      const id = randomBytes(4).toString('hex');
      linksIn(world).set(id, readAppLink(world, input.text('link', { max: 2000 })));
      return { shortLink: `${world.hosts.services}/l/${id}` };
    },

    // The payment gateway shows a sheet; what the player chooses there is what the server believes.
    'POST /payments/:token': ({ world, input, part }) => {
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

export const answerServices: Answer = (exchange) => {
  const { world, response, url } = exchange;
  if (url.pathname === '/live') {
    openEventStream(response, (write) => world.phones.connect(write));
    return;
  }
  const [, token] = /^\/documents\/(\w+)$/.exec(url.pathname) ?? [];
  if (token) {
    const content = documentOf(world, token);
    if (!content) throw new Refusal('404', 'This link has expired', null, 404);
    response.writeHead(200, { 'content-type': 'application/pdf' }).end(content);
    return;
  }
  if (url.pathname.startsWith('/aadhaar/')) {
    response
      .writeHead(200, { 'content-type': 'text/html' })
      .end(answerAadhaarSite(world, url.pathname));
    return;
  }
  const [, proof] = /^\/verify-email\/(\w+)$/.exec(url.pathname) ?? [];
  if (proof) {
    if (!verifyEmail(world, proof)) throw new Refusal('404', 'This link has expired', null, 404);
    response.writeHead(200, { 'content-type': 'text/plain; charset=utf-8' });
    response.end('Thank you, your email address is verified. You can go back to the app.');
    return;
  }
  const longLink = url.pathname === '/l' ? url.searchParams.get('link') : null;
  const [, linkId] = /^\/l\/(\w+)$/.exec(url.pathname) ?? [];
  if (!linkId && !longLink) return answerRequest(exchange);

  const link = longLink ? readAppLink(world, longLink) : linksIn(world).get(linkId ?? '');
  if (!link) throw new Refusal('404', 'There is no such link', null, 404);
  response.writeHead(302, { location: link }).end();
};
