/*
 * Checks the picture tables against the asset folders in both directions. Table files are found by
 * name, their nested entries are flattened to paths below assets, and the result is compared with
 * a recursive listing of the folders. That same listing is summed for the size limit.
 */
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { appImages } from './appImages';
import { CardsImage } from './cardFaces';
import { GamePlayImages } from './gameImages';

const folders = ['img', 'lobby', 'kyc', 'player-profile', 'help-center', 'wow', 'sdk/images'];
const assets = join(__dirname, '../../assets');

/** Under test a packaged picture is the path of its file. */
type Table = { readonly [name: string]: Table | { testUri: string } };

const filesOf = (table: Table): string[] =>
  Object.values(table).flatMap((entry) =>
    typeof entry.testUri === 'string' ? [entry.testUri] : filesOf(entry as Table),
  );

const tables = readdirSync(__dirname).filter((file) => /(Images|cardFaces)\.ts$/.test(file));
/**
 * A set, because one picture may stand in several tables while the disk lists it once. For
 * example, 'x/assets/img/logo.png' becomes 'img/logo.png'.
 */
const named = new Set(
  tables.flatMap((file) => filesOf(require(`./${file}`))).map((uri) => uri.split('assets/')[1]),
);

const packaged = folders.flatMap((folder) =>
  readdirSync(join(assets, folder), { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name).slice(assets.length + 1)),
);

it('every packaged picture has a name, and every name its file', () => {
  expect([...packaged].sort()).toEqual([...named].sort());
});

it('all pictures together are a small download', () => {
  const bytes = packaged.reduce((sum, file) => sum + statSync(join(assets, file)).size, 0);
  // Bytes become mebibytes; exactly 12 already fails.
  expect(bytes / 1024 ** 2).toBeLessThan(12);
});

it('pictures of the game table are shared, not copied', () => {
  expect(appImages.Close).toBe(GamePlayImages.CloseIconBlack);
  expect(CardsImage.minLg.j).toBe(CardsImage.lg.j);
});
