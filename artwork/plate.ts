import { type Size, svg } from './svg';

/** Splits "doc-paytm-1.png" or "leftArrow.png" into the words of its name. */
function words(file: string): string[] {
  const name = file.replace(/^.*\//, '').replace(/\.\w+$/, '');
  return name.replace(/([a-z\d])([A-Z])/g, '$1 $2').split(/[\s_-]+/);
}

/** A plain plate with its name on it: stands in for a picture that nobody has drawn yet. */
export function plate(size: Size, file: string): string {
  const { width, height } = size;
  const lines = width > 3 * height ? [words(file).join(' ')] : words(file);
  const longest = Math.max(...lines.map((line) => line.length));
  const fontSize = Math.min((width * 1.6) / longest, (height * 0.8) / lines.length, 16);
  const top = height / 2 - ((lines.length - 1) * fontSize) / 2 + fontSize * 0.35;
  const text = lines.map(
    (line, i) => `<text x="${width / 2}" y="${top + i * fontSize}">${line}</text>`,
  );
  return svg(
    size,
    [
      `<rect width="${width}" height="${height}" rx="${Math.min(width, height) / 8}" fill="#5c2a66"/>`,
      `<g font-family="Barlow" font-weight="500" font-size="${fontSize}" fill="#e8d3af" text-anchor="middle">`,
      ...text,
      '</g>',
    ].join(''),
  );
}
