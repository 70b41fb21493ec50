import { mkdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';

// Words are set in the app's own typeface, whatever the machine has installed. The renderer reads
// this setting when it is loaded, so import this module first.
const folder = join(tmpdir(), 'velquaron-artwork');
const config = join(folder, 'fonts.conf');
const fonts = dirname(require.resolve('@expo-google-fonts/barlow/package.json'));
mkdirSync(folder, { recursive: true });
writeFileSync(
  config,
  `<fontconfig><dir>${fonts}</dir><cachedir>${join(folder, 'cache')}</cachedir></fontconfig>`,
);
process.env.FONTCONFIG_FILE = config;
