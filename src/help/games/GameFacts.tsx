/*
 * Renders a game's summary as two blocks: a picture with the variant's name on it, and lines with
 * the stake, the maximum of players, the game's number and its end. It returns a fragment, so the
 * parent has to lay the blocks out beside each other. A variant that the lookup tables lack gets
 * the picture and name of Points.
 */
import { Image, StyleSheet, View } from 'react-native';
import { dateFormats } from '@/constants/dates';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { GameTabIcons, LobbyIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { CANCELLED_GAME_OVERLAY_GRADIENT } from '@/ui/theme/gradients';
import { modifyToFormat } from '@/utils/time';
import type { MyGamesItem } from '../recentGamesRecords';
import { GAME_VARIANT_TO_ICON, VARIANT_TYPE_TO_NAME } from './myGamesConstants';

/**
 * `points` serves as the fallback for the variant's name, not as a part of the stake.
 */
const textKeys = {
  rupee: 'Global.Rupee',
  deals: 'Global.Deals',
  points: 'Global.Points',
} as const;

interface GameFactsProps {
  gameItem: MyGamesItem;
  /** Lays red over the picture. */
  isMarkedCancelled?: boolean;
}

/** By what a player knows a game again: its variant, stake, size, number and end. */
export function GameFacts({ gameItem, isMarkedCancelled = false }: GameFactsProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const { gameId, variantType, endTime, entryFee, numberOfDeals, maxPlayers } = gameItem;
  // The empty string at the end makes `join` add a last separator, which stands between the stake
  // and the player icon. A fee of 10 with 2 deals gives two separators, one after each part; with
  // 1 deal the number is left out and one separator remains. Without a fee only the rupee text is
  // shown.
  const stake = [
    `${texts.rupee}${entryFee ?? ''}`,
    ...(numberOfDeals > 1 ? [`${numberOfDeals} ${texts.deals}`] : []),
    '',
  ];
  // The order inside the picture matters: the red overlay comes after the image and before the
  // name, so it tints the image and not the name.
  return (
    <>
      <View style={styles.variant}>
        <Image
          source={lookUp(GAME_VARIANT_TO_ICON, variantType) ?? GameTabIcons.Points}
          style={styles.picture}
        />
        {isMarkedCancelled ? (
          <Gradient colors={CANCELLED_GAME_OVERLAY_GRADIENT} style={styles.cancelled} />
        ) : null}
        <Text weight="bold" numberOfLines={1} style={styles.name}>
          {lookUp(VARIANT_TYPE_TO_NAME, variantType) ?? texts.points}
        </Text>
      </View>
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text weight="bold" style={styles.stake}>
            {stake.join(`  ${UNICODE_SYMBOLS.interpunct}  `)}
          </Text>
          <Image source={LobbyIcons.OnlineUser} style={styles.person} />
          <Text weight="bold" style={styles.stake}>
            {maxPlayers}
          </Text>
        </View>
        <Text style={styles.number}>
          {UNICODE_SYMBOLS.hashtag}
          {gameId} {UNICODE_SYMBOLS.interpunct} {modifyToFormat(endTime, dateFormats.MMMDoLT)}
        </Text>
      </View>
    </>
  );
}

/**
 * `picture` is absolute and takes no room in the column, so `flex-end` sets the name on its lower
 * edge. `overflow: 'hidden'` cuts image, overlay and name to the rounded corners. In a row,
 * `facts` takes the width that the picture leaves.
 */
const styles = StyleSheet.create({
  variant: {
    width: SIZES.s_48,
    height: SIZES.s_48,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    borderRadius: SIZES.s_8,
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  cancelled: { ...StyleSheet.absoluteFill, opacity: 0.4 },
  name: {
    backgroundColor: COLORS.blackWithOpacity50,
    color: COLORS.white,
    fontSize: SIZES.s_11,
    textAlign: 'center',
  },
  facts: { flex: 1, gap: SIZES.s_2 },
  line: { flexDirection: 'row', alignItems: 'center' },
  stake: { color: COLORS.white, fontSize: SIZES.s_14 },
  person: {
    width: SIZES.s_12,
    height: SIZES.s_12,
    marginRight: SIZES.s_4,
    resizeMode: 'contain',
  },
  number: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
});
