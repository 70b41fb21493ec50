/*
 * Gathers calls to several platform modules behind one object, so that callers depend on this
 * object and not on those modules. Most members pass their arguments straight on, and a failure
 * then reaches the caller as a rejected promise. Setting the user and logging a purchase are
 * different: they log the failure and resolve all the same.
 */
import { addCrashLine, crashScope } from '@/platform/crashService';
import { readDeviceInfo } from '@/platform/device';
import {
  buildShortLink,
  type DynamicLink,
  initialDynamicLink,
  onDynamicLink,
} from '@/platform/dynamicLinks';
import { startTrace, type Trace } from '@/platform/performance';
import { onBackgroundPush, readPushToken } from '@/platform/push';
import {
  fetchAndActivate,
  type RemoteValue,
  readRemoteValue,
  setRemoteDefaults,
} from '@/platform/remoteConfigService';
import { usageAnalytics } from '@/platform/usageAnalytics';
import { Logger } from '../logger';

export type { DynamicLink, RemoteValue, Trace };

/**
 * Device info calls it the bundle id; the tags and short links below pass it on as the package
 * name.
 */
const readPackageName = async () => (await readDeviceInfo()).bundleId;

/** The one way to push messages, crash log, remote configuration, links and traces. */
export const firebaseService = {
  messagingGetToken: (): Promise<string> => readPushToken(),

  // The handler only writes the message to the log; what comes back is a function without
  // arguments or result.
  messagingSetBackgroundMessageHandler: (): (() => void) =>
    onBackgroundPush((message) => Logger.write('Background message ', message)),

  async firebaseSetUserDetailsAndAttributes({ userId }: { userId: number }): Promise<void> {
    try {
      const id = `${userId}`;
      // Set before anything is awaited, so crash reports know the user even if one of the steps
      // below fails.
      crashScope.setUser({ id });
      // The two run side by side. The first to fail ends the wait and is logged, but the other is
      // not stopped.
      await Promise.all([
        usageAnalytics.setUserId(id),
        readPackageName().then((packageName) => crashScope.setTags({ packageName })),
      ]);
    } catch (error) {
      Logger.write('firebaseSetUserDetails', error);
    }
  },

  /** A line that later crash reports carry, to show what came before. */
  crashlyticsLog: (text: string): void => addCrashLine(text),

  remoteConfigSetDefaults: (defaults: Record<string, string | number | boolean>): Promise<void> =>
    setRemoteDefaults(defaults),

  /** Tells whether new values came into use. */
  remoteConfigFetchAndActivate: (): Promise<boolean> => fetchAndActivate(),

  // Answers at once, without a promise. The value's source tells the caller whether it is worth
  // using.
  remoteConfigGetValue: (key: string): RemoteValue => readRemoteValue(key),

  async dynamicLinksBuildShortLink(
    link: string,
    domainUriPrefix: string,
    fallbackUrl: string,
  ): Promise<string> {
    // The link can't be built without the package name, so a failure to read it rejects the whole
    // call.
    const packageName = await readPackageName();
    Logger.write(`dynamicLinksBuildShortLink: ${packageName}`);
    return buildShortLink({ link, domainUriPrefix, packageName, fallbackUrl });
  },

  dynamicLinksGetInitialLink: (): Promise<DynamicLink | null> => initialDynamicLink(),

  /** Returns the function that removes the handler. */
  dynamicLinksOnLink: (handler: (link: DynamicLink) => void): (() => void) =>
    onDynamicLink(handler),

  async analyticsLogPurchase(amount: number): Promise<void> {
    try {
      await usageAnalytics.logPurchase({ currency: 'INR', value: amount });
    } catch (error) {
      // Whoever reports a purchase may await this without handling an error.
      Logger.write('analyticsLogPurchase', error);
    }
  },

  startCustomTrace: (name: string): Promise<Trace> => startTrace(name),

  stopCustomTrace: (trace: Trace): Promise<void> => trace.stop(),

  analyticsLogScreenView: (screen_name: string, screen_class: string): Promise<void> =>
    usageAnalytics.logScreenView({ screen_name, screen_class }),
};
