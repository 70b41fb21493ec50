const linesOnPage = 50;
const width = 595;
const height = 842;

/** A plain document on A4 pages: a title, and lines whose columns stand under each other. */
export function pdfOf(title: string, lines: readonly string[]): Buffer {
  const pages: string[] = [];
  for (let first = 0; first === 0 || first < lines.length; first += linesOnPage) {
    pages.push(pageOf(title, lines.slice(first, first + linesOnPage)));
  }
  // The objects 1 to 3 are the catalogue, the list of pages and the typeface.
  const kids = pages.map((_, index) => `${4 + 2 * index} 0 R`).join(' ');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${kids}] /Count ${pages.length} /MediaBox [0 0 ${width} ${height}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Courier >>',
    ...pages.flatMap((content, index) => [
      `<< /Type /Page /Parent 2 0 R /Resources << /Font << /F 3 0 R >> >> /Contents ${5 + 2 * index} 0 R >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ]),
  ];

  let file = '%PDF-1.4\n';
  let places = '';
  for (const [index, object] of objects.entries()) {
    places += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const size = objects.length + 1;
  const trailer = `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(`${file}xref\n0 ${size}\n0000000000 65535 f \n${places}${trailer}`, 'latin1');
}

const pageOf = (title: string, lines: readonly string[]): string =>
  `BT /F 16 Tf 50 780 Td (${printable(title)}) Tj /F 9 Tf 0 -16 Td 14 TL ${lines
    .map((line) => `(${printable(line)}) '`)
    .join(' ')} ET`;

/** The typeface has Latin letters only. */
const printable = (text: string): string =>
  text.replace(/[^ -~]/g, '?').replace(/[\\()]/g, (sign) => `\\${sign}`);
