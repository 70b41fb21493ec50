/*
 * Cuts a reward title into texts and icons for a row. The brackets in the pattern make split keep
 * the tokens, and the empty strings that a token at either end leaves behind are filtered out.
 */
import type { ImageSourcePropType } from 'react-native';
import { DLC_BANNER_ICONS_IDENTIFIER, DLC_BANNER_ICONS_SPERATOR } from '@/constants/banners';
import { GamePlayImages, GameRoomLobbyIcons } from '@/ui/images/gameImages';

interface Piece {
  /**
   * Begins with the place, so two pieces with the same text keep different keys.
   */
  key: string;
  text: string;
  icon?: ImageSourcePropType;
}

const isToken = (piece: string): boolean =>
  piece.startsWith(DLC_BANNER_ICONS_SPERATOR) && piece.endsWith(DLC_BANNER_ICONS_SPERATOR);

function iconOf(token: string, isTestUser: boolean): ImageSourcePropType {
  if (token === DLC_BANNER_ICONS_IDENTIFIER.BONUS) {
    return isTestUser ? GameRoomLobbyIcons.RuvaRozo : GameRoomLobbyIcons.Bonus;
  }
  // A token other than BONUS gets this icon, even an unknown one.
  return isTestUser ? GamePlayImages.RaraZaraIcon : GamePlayImages.CoinsIcon;
}

/** "Win ₹20 #BN_ICON# today" as a text, an icon and a text. */
export const rewardPieces = (title: string, isTestUser: boolean): Piece[] =>
  title
    .split(/(#\w+_\w+#)/)
    .filter(Boolean)
    .map((text, place) => ({
      key: `${place} ${text}`,
      text,
      icon: isToken(text) ? iconOf(text, isTestUser) : undefined,
    }));
