/*
 * Turns each drawing into bytes of the kind its file ending asks for and writes them below the
 * project folder, skipping files that already hold the same bytes.
 */
import './typeface';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, extname, join } from 'node:path';
import sharp from 'sharp';
import { allPictures, project } from './allPictures';

/**
 * SVG text passes through unchanged and PNG is reduced to a palette. Any other ending becomes
 * JPEG, which needs flatten because it cannot hold transparency.
 */
async function bytesOf(drawing: string, ending: string): Promise<Buffer> {
  const source = Buffer.from(drawing);
  if (ending === '.svg') return source;
  if (ending === '.png')
    return sharp(source).png({ palette: true, quality: 90, effort: 10 }).toBuffer();
  return sharp(source).flatten().jpeg({ quality: 82, mozjpeg: true }).toBuffer();
}

/** Writes the pictures that differ from those that are there. */
export async function renderPictures() {
  const pictures = allPictures();
  const changes = await Promise.all(
    pictures.map(async ({ file, drawing }) => {
      const target = join(project, file);
      const bytes = await bytesOf(drawing, extname(file));
      // The comparison needs the encoded bytes, so even an unchanged picture is rendered in full.
      if (existsSync(target) && readFileSync(target).equals(bytes)) return false;
      mkdirSync(dirname(target), { recursive: true });
      writeFileSync(target, bytes);
      return true;
    }),
  );
  console.log(`${pictures.length} pictures, ${changes.filter(Boolean).length} changed`);
}
