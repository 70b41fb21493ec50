import { mkdirSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { allPictures, project } from './allPictures';

const style = `
body { margin: 24px; font: 11px/1.3 system-ui; color: #222b45; background: #f6f4fa }
h2 { margin: 28px 0 8px; font-size: 17px }
section { display: flex; flex-wrap: wrap; gap: 10px 12px; align-items: flex-end }
figure { margin: 0 }
figure div { display: flex; border-radius: 6px; overflow: hidden; width: max-content }
span { display: flex; padding: 6px; background: #fff }
span + span { background: linear-gradient(#52055d, #0f0231) }
figcaption { max-width: 150px; overflow-wrap: anywhere }`;

type Picture = ReturnType<typeof allPictures>[number];

/** As large as the screens show it; long ones are brought down to the width of a few columns. */
function sizeOf(drawing: string) {
  const [, width = 0, height = 0] = (/viewBox="0 0 (\S+) (\S+)"/.exec(drawing) ?? []).map(Number);
  const scale = Math.min(1, 240 / width);
  return `width="${width * scale}" height="${height * scale}"`;
}

function figure({ file, drawing }: Picture) {
  const image = `<img src="../${file}" ${sizeOf(drawing)} alt="" />`;
  return `<figure><div><span>${image}</span><span>${image}</span></div><figcaption>${basename(file)}</figcaption></figure>`;
}

function page() {
  const pictures = allPictures();
  const folders = [...new Set(pictures.map(({ file }) => dirname(file)))];
  const sections = folders.map((folder) => {
    const figures = pictures.filter(({ file }) => dirname(file) === folder).map(figure);
    return `<h2>${folder}</h2>\n<section>\n${figures.join('\n')}\n</section>`;
  });
  return `<!doctype html>\n<meta charset="utf-8" />\n<title>Pictures</title>\n<style>${style}\n</style>\n${sections.join('\n')}\n`;
}

/** Everything side by side on light and dark ground, for a browser. */
export function makeContactSheet() {
  const sheet = join(project, '.cache', 'pictures.html');
  mkdirSync(dirname(sheet), { recursive: true });
  writeFileSync(sheet, page());
  console.log(sheet);
}
