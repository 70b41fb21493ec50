import { useMemo, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HastyTapShield } from '@/foundation/ui/HastyTapShield';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { depositImages } from '@/ui/images/depositImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { filterGamesByVariant, listsOf } from './games/recommendedGames';
import { StakeList } from './games/StakeList';

const textKeys = {
  header: 'AddCash.RecommendedGames.HeaderText',
  viewAll: 'AddCash.RecommendedGames.ViewAllGames',
} as const;

const SHOWN_AT_FIRST = 2;

interface RecommendedGamesProps {
  onViewAllGamesPress: () => void;
  /** A deposit without a benefit shows all that is recommended instead. */
  isZeroBenefitsReceived?: boolean;
  /** What the player has just added, for reports. */
  amount?: number;
  containerStyles?: StyleProp<ViewStyle>;
  headerStyles?: StyleProp<ViewStyle>;
}

/** The cash games that the server recommends to this player, with the way to a seat. */
export function RecommendedGames({
  onViewAllGamesPress,
  isZeroBenefitsReceived = false,
  amount,
  containerStyles,
  headerStyles,
}: RecommendedGamesProps) {
  const texts = useResourceController(textKeys);
  const recommended = useAppSelector(
    (state) => state.userGamesRecommendationReducer.userGamesRecommendationData,
  );
  const offerId = useAppSelector((state) => state.WalletReducer.addCashOfferIdReducer.offerId);
  const [recommendation] = useState({ amount, offerId });
  const lists = useRecommendedLists(isZeroBenefitsReceived);
  if (!recommended?.length) return null;
  return (
    <View style={[styles.block, containerStyles]}>
      {lists.length > 0 ? (
        <View style={styles.block}>
          <View style={[styles.header, headerStyles]}>
            <Image source={depositImages.thumbsUpIcon} style={styles.thumb} />
            <Text weight="bold" accessibilityRole="header" style={styles.title}>
              {texts.header}
            </Text>
          </View>
          {lists.map(({ entry, gameType, players }) => (
            <StakeList
              key={`${gameType} ${players}`}
              entry={entry}
              gameType={gameType}
              players={players}
              isPractice={false}
              recommendation={recommendation}
            />
          ))}
          {/* The tap that pays opens their screen, where a second one would buy a seat. Other games follow. */}
          <HastyTapShield key={recommended.map(({ variantId }) => variantId).join()} pays />
        </View>
      ) : null}
      <View style={styles.action}>
        <ButtonPrimary title={texts.viewAll} size="xxxlg" fullWidth onPress={onViewAllGamesPress} />
      </View>
    </View>
  );
}

/** While new recommendations are on their way, the old ones stay. */
function useRecommendedLists(isEveryOneShown: boolean) {
  const games = useAppSelector((state) => state.realGamesReducer.realGames?.games);
  const recommended = useAppSelector(
    (state) => state.userGamesRecommendationReducer.userGamesRecommendationData,
  );
  return useMemo(() => {
    const chosen = recommended.slice(0, isEveryOneShown ? undefined : SHOWN_AT_FIRST);
    return listsOf(filterGamesByVariant(games, chosen));
  }, [games, recommended, isEveryOneShown]);
}

const styles = StyleSheet.create({
  block: { gap: SIZES.s_8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  thumb: { width: SIZES.s_20, height: SIZES.s_20 },
  title: { color: COLORS.white, fontSize: SIZES.s_16, textTransform: 'capitalize' },
  action: { flexDirection: 'row', marginTop: SIZES.s_8 },
});
