import { Linking } from 'react-native';
import { followedLink } from './followedLink';

export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** The address that started the app, if one did. */
export async function initialUrl(): Promise<string | null> {
  const url = await Linking.getInitialURL();
  return url === (await followedLink()) ? null : url;
}

/** Addresses that reach the app while it runs. */
export function onUrl(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
