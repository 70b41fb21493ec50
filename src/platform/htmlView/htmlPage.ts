import type { HtmlViewProps } from './types';

const defaultFontSize = 14;
const smallestFontSize = 4;

type Look = Pick<HtmlViewProps, 'fontSize' | 'color'>;

/** White by default: the app's sheets are dark. */
export const bodyStyle = ({ fontSize = defaultFontSize, color = '#fff' }: Look): string =>
  `margin: 0; font: ${Math.max(fontSize, smallestFontSize)}px/1.5 Roboto, Arial, sans-serif; color: ${color}; overflow-wrap: anywhere;`;

/** A page around a server's text, which may bring styles and pictures but runs no script. */
export const htmlPage = (html: string, look: Look): string => `<!doctype html>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src http: https: data:; font-src http: https: data:; style-src 'unsafe-inline'">
<meta name="viewport" content="width=device-width, initial-scale=1">
<base target="_blank">
<style>html { background: transparent; } body { ${bodyStyle(look)} user-select: none; -webkit-user-select: none; } img { max-width: 100%; } a { color: #94cbff; }</style>
${html}`;
