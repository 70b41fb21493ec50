import { ConfigController } from '../config/ConfigController';
import {
  DefaultBadgeImages,
  DefaultCardsImage,
  DefaultGamePlayImages,
  DefaultGameRoomLobbyIcons,
  DefaultSocialIcons,
} from './imagePaths';

export interface ImageSource {
  uri: string;
}

type Sources<Paths> = {
  readonly [Key in keyof Paths]: Paths[Key] extends string ? ImageSource : Sources<Paths[Key]>;
};

const PACKAGED_FOLDER = 'asset:/brassolune/';

/**
 * A web address takes the path as it is. Elsewhere the pictures lie flat, under the name that an
 * app's packaged pictures get: on disk with their ending, as resources without it.
 */
function completePath(base: string, path: string): string {
  if (/^https?:\/\/.*\//.test(base)) return base + path;
  const flatName = path.toLowerCase().replaceAll('/', '_').replaceAll('-', '');
  return base + (base.startsWith('file') ? flatName : flatName.replace(/\..*$/, ''));
}

/** Where the host keeps the picture of a path. */
export function getAssetSource(path: string, imageKey = ''): ImageSource {
  const directory = ConfigController.getAssetDirPath();
  if (directory) return { uri: `file://${directory}${path}` };
  const base = ConfigController.getAssetBaseUri();
  if (base) return { uri: completePath(base, path) };
  const baseOfImage = ConfigController.getGetAssetBaseUriByImageType();
  if (baseOfImage) return { uri: completePath(baseOfImage(imageKey) ?? '', path) };
  return { uri: PACKAGED_FOLDER + path };
}

function toSources<Paths extends object>(paths: Paths): Sources<Paths> {
  return Object.fromEntries(
    Object.entries(paths).map(([key, path]) => [
      key,
      typeof path === 'string' ? getAssetSource(path, key) : toSources(path),
    ]),
  ) as Sources<Paths>;
}

// Read the tables at each use: every start of the SDK and of a table screen makes them anew.
export let GamePlayImages = toSources(DefaultGamePlayImages);
export let GameRoomLobbyIcons = toSources(DefaultGameRoomLobbyIcons);
export let BadgeImages = toSources(DefaultBadgeImages);
export let CardsImage = toSources(DefaultCardsImage);
export let SocialIcons = toSources(DefaultSocialIcons);

export const AssetController = {
  init() {
    GamePlayImages = toSources(DefaultGamePlayImages);
    GameRoomLobbyIcons = toSources(DefaultGameRoomLobbyIcons);
    BadgeImages = toSources(DefaultBadgeImages);
    CardsImage = toSources(DefaultCardsImage);
    SocialIcons = toSources(DefaultSocialIcons);
  },
};
