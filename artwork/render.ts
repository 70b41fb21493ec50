import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { drawCard } from './cards';
import { manifest, ordinary } from './manifest';
import { namedPictures, project } from './pictures';

const assets = join(project, 'src/assets');
const drawings = join(__dirname, 'drawings');

/** Texts are set in the app's own typeface, whatever the machine has installed. */
function setTypeface() {
  const folder = join(tmpdir(), 'velquaron-artwork');
  const config = join(folder, 'fonts.conf');
  const fonts = dirname(require.resolve('@expo-google-fonts/barlow/package.json'));
  mkdirSync(folder, { recursive: true });
  writeFileSync(
    config,
    `<fontconfig><dir>${fonts}</dir><cachedir>${join(folder, 'cache')}</cachedir></fontconfig>`,
  );
  process.env.FONTCONFIG_FILE = config;
}

function drawingOf(file: string): string {
  const own = join(drawings, file.replace(/\.\w+$/, '.svg'));
  if (existsSync(own)) return readFileSync(own, 'utf8');
  return drawCard(file) ?? (manifest[file] ?? ordinary)(file);
}

async function render(file: string): Promise<boolean> {
  const picture = sharp(Buffer.from(drawingOf(file)));
  const bytes = /\.jpe?g$/.test(file)
    ? await picture.flatten().jpeg({ quality: 82, mozjpeg: true }).toBuffer()
    : await picture.png({ palette: true, quality: 90, effort: 10 }).toBuffer();
  const target = join(assets, file);
  if (existsSync(target) && readFileSync(target).equals(bytes)) return false;
  mkdirSync(dirname(target), { recursive: true });
  writeFileSync(target, bytes);
  return true;
}

async function main() {
  setTypeface();
  const files = namedPictures();
  let changed = 0;
  for (const file of files) if (await render(file)) changed += 1;
  console.log(`${files.length} pictures, ${changed} changed`);
}

main();
