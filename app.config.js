const { withAndroidManifest } = require('expo/config-plugins');

/** Links to the website's pages for players open the app. Where the website is, the build's settings say. */
function linksIntoApp() {
  const { hosts } = JSON.parse(process.env.EXPO_PUBLIC_BUILD || '{}');
  const website = new URL(hosts?.app ?? 'http://localhost:4000');
  const pages = {
    scheme: website.protocol.slice(0, -1),
    host: website.hostname,
    ...(website.port && { port: website.port }),
    pathPrefix: '/dl/',
  };
  return {
    action: 'VIEW',
    autoVerify: true,
    data: [pages],
    category: ['BROWSABLE', 'DEFAULT'],
  };
}

/** None of the app's languages runs from right to left: a phone in Urdu must not mirror the table. */
const withoutMirroring = (config) =>
  withAndroidManifest(config, (change) => {
    const [application] = change.modResults.manifest.application;
    application.$['android:supportsRtl'] = 'false';
    return change;
  });

module.exports = ({ config }) =>
  withoutMirroring({
    ...config,
    android: { ...config.android, intentFilters: [linksIntoApp()] },
  });
