import {
  DefaultBadgeImages,
  DefaultCardsImage,
  DefaultGamePlayImages,
  DefaultGameRoomLobbyIcons,
  DefaultSocialIcons,
} from './imagePaths';

const keysOf = <Table extends object>(table: Table) =>
  Object.fromEntries(Object.keys(table).map((key) => [key, key])) as {
    readonly [Key in keyof Table]: Key;
  };

/** The keys by which a host is asked where it keeps a picture. Card sizes share theirs. */
export const RUMMY_SDK_IMAGE_TYPES = {
  GamePlay: keysOf(DefaultGamePlayImages),
  GameRoomLobbyIcons: keysOf(DefaultGameRoomLobbyIcons),
  BadgeImages: keysOf(DefaultBadgeImages),
  SocialIcons: keysOf(DefaultSocialIcons),
  CardsSm: keysOf(DefaultCardsImage.sm),
  CardsMinSm: keysOf(DefaultCardsImage.minSm),
  CardsMinLg: keysOf(DefaultCardsImage.minLg),
  CardsLg: keysOf(DefaultCardsImage.lg),
} as const;
