import { Linking } from 'react-native';
import { storage } from '../storage';

const key = 'velquaron-followed-link';
let followed: Promise<string | null> | undefined;

/** When the app's script starts again, the system still names the link that once opened the app. */
export async function rememberFollowedLink(): Promise<void> {
  try {
    const url = await Linking.getInitialURL();
    if (url) await storage.setItem(key, url);
  } catch {
    // A link that is followed twice does less harm than an app that does not start.
  }
}

async function takeUp(): Promise<string | null> {
  const url = await storage.getItem(key);
  if (url) await storage.removeItem(key);
  return url;
}

/** The link that was followed before the script started again. */
export const followedLink = (): Promise<string | null> => {
  followed ??= takeUp().catch(() => null);
  return followed;
};
