import { bodyStyle } from './htmlPage';

const textTags = new Set(
  'a b big blockquote br center dd div dl dt em font h1 h2 h3 h4 h5 h6 hr i li ol p small span strong sub sup table tbody td tfoot th thead tr u ul'.split(
    ' ',
  ),
);
const skippedTags = new Set(['head', 'script', 'style', 'template', 'title']);

/**
 * The closed frame tells nobody how high its page is, so we measure a copy that holds its texts
 * in plain elements without attributes: nothing in it can run, load or leave its place.
 */
export function htmlHeight(html: string, width: number, fontSize?: number): number {
  const copy = document.createElement('div');
  copy.style.cssText = `${bodyStyle({ fontSize })} position: fixed; visibility: hidden; width: ${width}px;`;
  copy.append(...plainCopies(new DOMParser().parseFromString(html, 'text/html').body));
  document.body.append(copy);
  const height = copy.scrollHeight;
  copy.remove();
  return height;
}

const plainCopies = (parent: Node): Node[] => [...parent.childNodes].flatMap(plainCopy);

function plainCopy(node: Node): Node[] {
  if (node.nodeType === Node.TEXT_NODE) return [document.createTextNode(node.textContent ?? '')];
  const tag = node.nodeName.toLowerCase();
  if (node.nodeType !== Node.ELEMENT_NODE || skippedTags.has(tag)) return [];
  if (!textTags.has(tag)) return plainCopies(node);
  const copy = document.createElement(tag);
  copy.append(...plainCopies(node));
  return [copy];
}
