import { once } from 'node:events';
import { copyFileSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { AndroidConfig } from 'expo/config-plugins';
import {
  BuildReferralShortLinkParams,
  PRACTICE_APP_REDIRECT_WEBSITE_URL,
  VELQUARON_WEBSITE_URL as website,
} from '@/constants/webAddresses';
import localHosts from '@/platform/build/localHosts.json';
import { root, runExpo } from './expo';

const { getMainApplicationOrThrow, getMainActivityOrThrow, readAndroidManifestAsync } =
  AndroidConfig.Manifest;

const folders: string[] = [];
afterAll(() => {
  for (const folder of folders) rmSync(folder, { recursive: true });
});

/** Generates the project that becomes the package of a phone. */
async function generate(settings: object) {
  const folder = mkdtempSync(join(tmpdir(), 'velquaron-android-'));
  folders.push(folder);
  for (const file of ['package.json', 'app.json', 'app.config.js']) {
    copyFileSync(join(root, file), join(folder, file));
  }
  for (const name of ['node_modules', 'public', 'src']) {
    symlinkSync(join(root, name), join(folder, name), 'junction');
  }
  const words = ['prebuild', '--platform', 'android', '--no-install'];
  const env = { EXPO_PUBLIC_BUILD: JSON.stringify(settings) };
  const [status] = await once(runExpo(words, { cwd: folder, env, stdio: 'ignore' }), 'exit');
  expect(status).toBe(0);

  const read = (path: string) => readFileSync(join(folder, 'android', path), 'utf8');
  const manifest = await readAndroidManifestAsync(
    join(folder, 'android/app/src/main/AndroidManifest.xml'),
  );
  return {
    manifest,
    activity: (await AndroidConfig.Paths.getMainActivityAsync(folder)).contents,
    build: read('app/build.gradle'),
    properties: read('gradle.properties'),
    styles: read('app/src/main/res/values/styles.xml'),
  };
}

type Project = Awaited<ReturnType<typeof generate>>;

/** Whether the app claims an address. The system compares paths as they stand: without one, there is nothing. */
function opensApp({ manifest }: Project, address: string): boolean {
  const [, origin, path = ''] = /^([a-z]+:\/\/[^/?]+)([^?]*)/.exec(address) ?? [];
  const claims = getMainActivityOrThrow(manifest)['intent-filter']?.flatMap(
    ({ data }) => data ?? [],
  );
  return !!claims?.some(({ $: claim }) => {
    const site = `${claim['android:scheme']}://${claim['android:host']}`;
    const prefix = claim['android:pathPrefix'];
    return site === origin && (prefix ? path.startsWith(prefix) : claim['android:path'] === path);
  });
}

jest.mock('@/platform/build', () => ({
  buildConfig: { hosts: { app: 'https://velquaron.example' } },
}));

const ownPages = {
  invitation: `${BuildReferralShortLinkParams.LINK}ASHA22`,
  place: `${website}/dl/lobby?tab=1`,
};
const otherPages = {
  website,
  practiceApp: PRACTICE_APP_REDIRECT_WEBSITE_URL,
};

const encrypted = Object.fromEntries(Object.keys(localHosts).map((name) => [name, website]));

it.each([
  ['cash', 'com.velquaron.app', encrypted, 'false'],
  ['practice', 'com.velquaron.practice', { app: website }, 'true'],
])('makes the %s app for phones', async (FLAVOR, id, hosts, mayBePlain) => {
  const project = await generate({ FLAVOR, hosts });
  const application = getMainApplicationOrThrow(project.manifest);
  expect(application.$).toMatchObject({
    'android:usesCleartextTraffic': mayBePlain,
    'android:taskAffinity': '',
    'android:appCategory': 'game',
  });

  const addresses = Object.entries({ ...ownPages, ...otherPages });
  const opened = addresses.filter(([, address]) => opensApp(project, address));
  expect(Object.fromEntries(opened)).toEqual(ownPages);

  expect(project.build).toContain(`applicationId '${id}'`);
  expect(project.build).toContain("apply from: '../../scripts/releaseKey.gradle'");
  expect(project.build).toMatch(/release {[^}]*signingConfig signingConfigs.release/);
  expect(project.activity).toMatch(/if \(isBack\) intent.data = null.*setIntent\(intent\)/s);
  expect(project.styles).toMatch(/"AppTheme".*?windowBackground">@color\/splash.*?<\/style>/s);
  expect(project.properties).toMatch(/^reactNativeArchitectures=armeabi-v7a,arm64-v8a$/m);
});
