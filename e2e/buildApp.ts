import { buildBundle } from '../scripts/bundle';

/** Once, before the journeys start side by side. Playwright wants it as the default export. */
export default (): Promise<string> => buildBundle('web');
