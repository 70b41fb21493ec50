/*
 * Turns the drawing of each named picture into PNG or JPEG bytes and writes those that differ from
 * the file on disk. It starts as soon as the module is loaded.
 */
import './typeface';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { drawingOf } from './drawings';
import { assets, namedPictures } from './pictures';

const isPhoto = (file: string) => /\.jpe?g$/.test(file);

async function render(file: string): Promise<boolean> {
  const picture = sharp(Buffer.from(drawingOf(file)));
  // JPEG has no transparency, so flatten first lays the drawing on a solid ground, black by
  // default.
  const bytes = isPhoto(file)
    ? await picture.flatten().jpeg({ quality: 82, mozjpeg: true }).toBuffer()
    : await picture.png({ palette: true, quality: 90, effort: 10 }).toBuffer();
  const target = join(assets, file);
  // An unchanged picture is left untouched and counts as false in the total.
  if (existsSync(target) && readFileSync(target).equals(bytes)) return false;
  mkdirSync(dirname(target), { recursive: true });
  writeFileSync(target, bytes);
  return true;
}

async function main() {
  const files = namedPictures();
  const changes = await Promise.all(files.map(render));
  console.log(`${files.length} pictures, ${changes.filter(Boolean).length} changed`);
}

main();
