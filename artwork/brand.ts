import { appIcon, mark, standingLogo, whiteMark } from './logo';
import { put, svg } from './svg';

const title = '<title>Velquaron</title>';

/** Pictures that the browser and the phone show before the app runs, by their file in public/. */
export const brand: Readonly<Record<string, string>> = {
  'icon.svg': svg({ width: 100, height: 100, density: 1 }, title + appIcon),
  'icon.png': svg({ width: 100, height: 100, density: 10.24 }, appIcon),
  // The phone cuts its own shape out of the middle two thirds.
  'mark.png': svg({ width: 108, height: 108, density: 9.48 }, put(mark, 54, 54.5, 58)),
  // Of a notification's picture the phone takes the shape alone.
  'notification.png': svg({ width: 24, height: 24, density: 4 }, put(whiteMark, 12, 11.5, 24)),
  // The page shows it while the app's script is on its way. An SVG would hold that script up: a
  // browser opens a document of its own for each.
  'logo.png': svg({ width: 171, height: 80, density: 3.6 }, standingLogo),
};
