import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GamesController } from '../../engine/GamesController';
import { ButtonDefault, ButtonPrimary } from '../../foundation/components/Button';
import { Ellipses } from '../../foundation/components/Ellipses';
import { Text } from '../../foundation/components/Text';
import { ConfigController } from '../../foundation/config/ConfigController';
import { REAL_TO_PRACTICE_ADD_FACTOR } from '../../foundation/constants/gameTypes';
import { MAX_PARALLEL_GAME_LIMIT } from '../../foundation/constants/limits';
import { SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { useSdkSelector } from '../../store/hooks';
import { reasonOf } from '../modals/notices/explainRefusal';
import { StakeRow } from './StakeRow';
import { stakesOf } from './stakesOf';

function readLists() {
  void GamesController.getRealGames();
  void GamesController.getPracticeGames();
}

/** The lobby beside a running game: every stake of one game type at a time. */
export function AddTableModalView() {
  const { realGames, realGamesOrder, realGamesLoading } = useSdkSelector(
    (state) => state.realGamesReducer,
  );
  const practiceGames = useSdkSelector((state) => state.practiceGamesReducer.practiceGames);
  const [chosen, choose] = useState<number>();
  useEffect(readLists, []);
  const hasAllTables = useSdkSelector(
    (state) =>
      Object.keys(state.joinedGamesReducer.joinedGames ?? {}).length >= MAX_PARALLEL_GAME_LIMIT,
  );

  const gameType = chosen ?? realGamesOrder[0];
  if (gameType === undefined) return realGamesLoading ? <Ellipses /> : <NoGames />;
  const stakes = [
    ...(ConfigController.isCashApp() ? stakesOf(realGames?.games?.[gameType], false) : []),
    ...stakesOf(practiceGames?.games?.[gameType + REAL_TO_PRACTICE_ADD_FACTOR], true),
  ];
  return (
    <>
      {hasAllTables && (
        <Text style={styles.limit}>{reasonOf({ name: 'MAX_PARALLEL_GAME_LIMIT' })}</Text>
      )}
      <View style={styles.types}>
        {realGamesOrder.map((type) => {
          const Button = type === gameType ? ButtonPrimary : ButtonDefault;
          const title = realGames?.games?.[type]?.displayName;
          return <Button key={type} size="lg" title={title} onPress={() => choose(type)} />;
        })}
      </View>
      <ScrollView contentContainerStyle={styles.stakes}>
        {stakes.map((stake) => (
          <StakeRow key={stake.variantId} stake={stake} />
        ))}
      </ScrollView>
    </>
  );
}

const NoGames = () => (
  <View style={styles.failure}>
    <Text style={styles.failureText}>
      {sdkLocale.get('GameRoomLobbyScreen.Text.LoadingGamesFailureMessage')}
    </Text>
    <ButtonPrimary
      size="xlg"
      title={sdkLocale.get('GameRoomLobbyScreen.Text.ReloadGames')}
      onPress={readLists}
    />
  </View>
);

const styles = StyleSheet.create({
  limit: { color: '#ffffff', fontSize: SIZES.s_12, textAlign: 'center', paddingTop: SIZES.s_12 },
  types: { flexDirection: 'row', gap: SIZES.s_8, padding: SIZES.s_12 },
  stakes: { gap: SIZES.s_6, paddingHorizontal: SIZES.s_12, paddingBottom: SIZES.s_12 },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZES.s_16 },
  failureText: { color: '#ffffff', fontSize: SIZES.s_14 },
});
