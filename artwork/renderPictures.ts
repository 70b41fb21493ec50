import './typeface';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, extname, join } from 'node:path';
import sharp from 'sharp';
import { brand } from './brand';
import { drawingOf } from './drawings';
import { host } from './drawings/host';
import { namedPictures, project } from './pictures';

async function bytesOf(drawing: string, ending: string): Promise<Buffer> {
  const source = Buffer.from(drawing);
  if (ending === '.svg') return source;
  if (ending === '.png')
    return sharp(source).png({ palette: true, quality: 90, effort: 10 }).toBuffer();
  return sharp(source).flatten().jpeg({ quality: 82, mozjpeg: true }).toBuffer();
}

/** Writes a picture if it differs from the one that is there. */
async function render([file, drawing]: readonly [file: string, drawing: string]): Promise<boolean> {
  const target = join(project, file);
  const bytes = await bytesOf(drawing, extname(file));
  if (existsSync(target) && readFileSync(target).equals(bytes)) return false;
  mkdirSync(dirname(target), { recursive: true });
  writeFileSync(target, bytes);
  return true;
}

export async function renderPictures() {
  const pictures = [
    ...namedPictures().map((file) => [`src/assets/${file}`, drawingOf(file)] as const),
    ...Object.entries(host).map(([file, drawing]) => [`sandbox/files/${file}`, drawing] as const),
    ...Object.entries(brand).map(([file, drawing]) => [`public/${file}`, drawing] as const),
  ];
  const changes = await Promise.all(pictures.map(render));
  console.log(`${pictures.length} pictures, ${changes.filter(Boolean).length} changed`);
}
