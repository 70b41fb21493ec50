import type { HtmlViewProps } from './types';

const defaultFontSize = 14;
const smallestFontSize = 4;

type Look = Pick<HtmlViewProps, 'fontSize' | 'color' | 'typeface'>;

/** White by default: the app's sheets are dark. */
const styleOf = ({ fontSize = defaultFontSize, color = '#fff', typeface }: Look): string => `
${typeface?.rules ?? ''}
html { color-scheme: only light; background: transparent; }
body {
  display: flow-root; margin: 0; overflow-wrap: anywhere; user-select: none; -webkit-user-select: none;
  font: ${Math.max(fontSize, smallestFontSize)}px/1.5 ${typeface?.family ?? 'sans-serif'}; color: ${color};
}
body > :first-child { margin-top: 0; }
body > :last-child { margin-bottom: 0; }
ul, ol { margin: 0.5em 0; padding-left: 1.4em; }
li { margin: 0.3em 0; }
img { max-width: 100%; }
a { color: #94cbff; }`;

/** A page around a server's text, which may bring styles and pictures but runs no script and sends no form. */
export const htmlPage = (html: string, look: Look): string => `<!doctype html>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src http: https: data:; font-src http: https: file: data:; style-src 'unsafe-inline'; form-action 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1">
<base target="_blank">
<style>${styleOf(look)}</style>
${html}`;
