import { fileURLToPath } from 'node:url';
import { buildBundle } from '../scripts/bundle';

/** The least app that the same tools can build: what the platform itself costs. */
export function emptyApp(): Promise<string> {
  return buildBundle('web', fileURLToPath(new URL('empty-app', import.meta.url)));
}
