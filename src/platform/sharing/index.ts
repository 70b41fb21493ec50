import Share, { type ShareSingleOptions } from 'react-native-share';
import type { ShareContent, ShareOutcome, ShareTarget } from './types';

/** The library takes addresses of pages and pictures alike as its `url`. */
const toOptions = ({ image, url, ...texts }: ShareContent) => ({
  ...texts,
  url: image || url,
  // Without a type nothing would ever be heard of a share to Instagram.
  type: image ? 'image/png' : 'text/plain',
  // Other apps may read no picture that is kept elsewhere.
  useInternalStorage: true,
});

export async function share(content: ShareContent): Promise<ShareOutcome> {
  const { success } = await Share.open({ ...toOptions(content), failOnCancel: false });
  return success ? 'shared' : 'dismissed';
}

/** Past the sheet, straight to the app; fails when the app is missing. */
export async function shareToApp(
  target: ShareTarget,
  content: ShareContent,
): Promise<ShareOutcome> {
  const options = { ...toOptions(content), social: target } as ShareSingleOptions;
  const { success } = await Share.shareSingle(options);
  return success ? 'shared' : 'dismissed';
}

export async function isAppInstalled(packageName: string): Promise<boolean> {
  const { isInstalled } = await Share.isPackageInstalled(packageName);
  return isInstalled;
}
