import { Linking } from 'react-native';

export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** The address that started the app, if one did. */
export const initialUrl = (): Promise<string | null> => Linking.getInitialURL();

/** Addresses that reach the app while it runs. */
export function onUrl(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
