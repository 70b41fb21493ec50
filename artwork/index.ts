/*
 * Runs the one artwork task named by the first command-line word, or pictures when no word is
 * given.
 */
import './typeface';
import { renderAnimations } from './animations/renderAnimations';
import { makeContactSheet } from './contactSheet';
import { renderPictures } from './renderPictures';
import { renderSounds } from './sounds/renderSounds';

const tasks = {
  pictures: renderPictures,
  animations: renderAnimations,
  sounds: renderSounds,
  sheet: makeContactSheet,
};

async function main() {
  const [asked = 'pictures'] = process.argv.slice(2);
  // Own keys count, so inherited names such as toString are refused and end with exit code 1.
  if (!Object.hasOwn(tasks, asked)) {
    console.error(`npm run artwork -- ${Object.keys(tasks).join(' | ')}`);
    process.exit(1);
  }
  await tasks[asked as keyof typeof tasks]();
}

main();
