const {
  AndroidConfig: { Styles },
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withMainActivity,
} = require('expo/config-plugins');
const localHosts = require('./src/platform/build/localHosts.json');

// What the app itself reads of them is in src/platform/build/types.ts.
const settings = JSON.parse(process.env.EXPO_PUBLIC_BUILD || '{}');
const hosts = { ...localHosts, ...settings.hosts };

/** Links to the website's pages for players and invitations open the app; its other pages stay with the browser. */
function linksIntoApp() {
  const { protocol, hostname, port } = new URL(hosts.app);
  const website = { scheme: protocol.slice(0, -1), host: hostname, ...(port && { port }) };
  return {
    action: 'VIEW',
    autoVerify: true,
    data: [
      { ...website, pathPrefix: '/dl/' },
      { ...website, path: '/' },
    ],
    category: ['BROWSABLE', 'DEFAULT'],
  };
}

/** Where new scripts come from. The app asks by itself, except for one that ends right after it starts. */
function scriptUpdates() {
  const { updates } = settings;
  if (!updates?.url) return {};
  if (!updates.codeSigningCertificate) {
    throw new Error(
      `Scripts from ${updates.url} need a certificate: without one, anybody's would run.`,
    );
  }
  return {
    updates: { checkAutomatically: 'ON_ERROR_RECOVERY', ...updates },
    runtimeVersion: { policy: 'appVersion' },
  };
}

const withManifest = (config) =>
  withAndroidManifest(config, (change) => {
    const [application] = change.modResults.manifest.application;
    // None of the app's languages runs from right to left: a phone in Urdu must not mirror the table.
    application.$['android:supportsRtl'] = 'false';
    const isPlain = Object.values(hosts).some((host) => host.startsWith('http:'));
    application.$['android:usesCleartextTraffic'] = String(isPlain);
    // Up to Android 10 any app can name the affinity of ours, and lay its own login over it.
    application.$['android:taskAffinity'] = '';
    // From Android 16 on, only games may hold a large screen upright or sideways.
    application.$['android:appCategory'] = 'game';
    return change;
  });

const ownColours = [
  // Shows while the phone turns, and while the script starts again.
  { name: 'android:windowBackground', value: '@color/splashscreen_background' },
  // Some phones turn the colours of light apps round at night: a card's face is white.
  { name: 'android:forceDarkAllowed', value: 'false', targetApi: '29' },
];

const withOwnColours = (config) =>
  withAndroidStyles(config, (change) => {
    const place = { add: true, parent: Styles.getAppThemeGroup() };
    change.modResults = ownColours.reduce(
      (styles, colour) => Styles.assignStylesValue(styles, { ...place, ...colour }),
      change.modResults,
    );
    return change;
  });

const withReleaseKey = (config) =>
  withAppBuildGradle(config, (change) => {
    const { contents } = change.modResults;
    if (!contents.includes('releaseKey.gradle')) {
      change.modResults.contents = contents
        .replace(/^android {/m, "apply from: '../../scripts/releaseKey.gradle'\n\n$&")
        .replace(/(release {[^}]*signingConfigs\.)debug/, '$1release');
    }
    return change;
  });

/**
 * To an app that it has ended meanwhile, a phone names the link that once opened it whenever the player comes
 * back. A new link would be lost then: only an app that runs already hears of it.
 */
const onCreate = `super.onCreate(null)
  }`;
const onCreateAndNewLink = `val isBack = savedInstanceState != null ||
      (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isBack) intent.data = null
    ${onCreate}

  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`;

const withEachLinkOnce = (config) =>
  withMainActivity(config, (change) => {
    const { contents } = change.modResults;
    if (!contents.includes('onNewIntent')) {
      change.modResults.contents = contents
        .replace('import android.os.Build', 'import android.content.Intent\n$&')
        .replace(onCreate, onCreateAndNewLink);
    }
    return change;
  });

/** A phone can hold the apps of both flavours. */
const withFlavour = (config) =>
  settings.FLAVOR === 'practice'
    ? {
        ...config,
        name: `${config.name} Practice`,
        android: { ...config.android, package: 'com.velquaron.practice' },
      }
    : config;

module.exports = ({ config }) => {
  const android = { ...config.android, intentFilters: [linksIntoApp()] };
  const settled = withFlavour({ ...config, ...scriptUpdates(), android });
  const changes = [withManifest, withOwnColours, withEachLinkOnce, withReleaseKey];
  return changes.reduce((changed, change) => change(changed), settled);
};
