import { StyleSheet } from 'react-native';
import { GamesController } from '../../../engine/GamesController';
import { ButtonPrimary } from '../../../foundation/components/Button';
import { Text } from '../../../foundation/components/Text';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { readable, SIZES } from '../../../foundation/constants/style';
import { VARIANT_TYPE_MAP } from '../../../foundation/gameTypeVariants';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../../foundation/locale/symbols';
import { getFormattedMessage } from '../../../foundation/utils/formats';
import { getNormalisedGameType } from '../../../lobby/gameLists';
import { useCurrentTable, useIsTournament } from '../../../store/hooks';
import { getCurrentTableCommonDetails } from '../../../store/selectors/tables';
import { showAddTableModal } from '../../addGame/addTable';
import { setCurrentGameType, setCurrentGameVariant } from '../../addGame/gameRoomLobbyActions';
import { hitSlops } from '../../components/hitSlops';
import { setPracticeAppModalProperties } from '../../modals/notices/notices';
import type { Outcome } from '../outcome';
import { ResultBox } from './ResultBox';

const sayRestricted = (detailsKey: string) =>
  setPracticeAppModalProperties(
    true,
    sdkLocale.get('Global.Text.AccessRestricted'),
    sdkLocale.get(detailsKey),
  );

/** Opens the lists of games at the cash game of the same kind and size. */
async function handleAddTable() {
  const { variantType = 0, maxPlayers } = getCurrentTableCommonDetails();
  const lists: Readonly<Record<number, number>> = VARIANT_TYPE_MAP;
  const list = lists[variantType];
  if (list) {
    await GamesController.setGameTypeVariantInAsyncStorage(list, `${maxPlayers}`);
    setCurrentGameType(getNormalisedGameType(list));
    setCurrentGameVariant(`${maxPlayers}`);
  }
  showAddTableModal();
}

interface NextStepsProps {
  outcome: Outcome;
  /** And the player has read it. */
  hasWon: boolean;
}

/** Where what a player has won for practice, or in the practice app, could lead them. */
export function NextSteps({ outcome, hasWon }: NextStepsProps) {
  const isPracticeGame = useCurrentTable((table) => table.common.isPracticeGame);
  const isTournament = useIsTournament();
  const isCashApp = !!ConfigController.isCashApp();
  const hasNudges = !!ConfigController.getIsPracticeAppGameplayNudgesEnabled();
  const hasReward = isTournament && (outcome.amount !== '' || outcome.ticket !== '');
  return (
    <>
      {(isCashApp || hasNudges) && isPracticeGame && hasWon && (
        <PlayCashGame winningAmount={outcome.amount} />
      )}
      {!isCashApp && hasNudges && hasReward && <RedeemReward />}
    </>
  );
}

/** What a won practice game would have been worth. */
const PlayCashGame = ({ winningAmount }: { winningAmount: string }) => (
  <ResultBox>
    <Text style={styles.text}>
      {getFormattedMessage(sdkLocale.get('Gameplay.ScoreWindow.PlayCashGameNugde'), [
        UNICODE_SYMBOLS.rupee,
        winningAmount,
      ])}
    </Text>
    <Button
      title="Gameplay.ScoreWindow.PlayCashGame"
      onPress={
        ConfigController.isCashApp()
          ? handleAddTable
          : () => sayRestricted('Global.Text.FeatureNotPresent')
      }
    />
  </ResultBox>
);

const RedeemReward = () => (
  <ResultBox>
    <Button
      title="Gameplay.ScoreWindow.RedeemReward"
      onPress={() => sayRestricted('Global.Text.ToRedeemReward')}
    />
  </ResultBox>
);

const Button = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <ButtonPrimary
    size="lg"
    title={sdkLocale.get(title)}
    textStyle={styles.button}
    hitSlop={hitSlops.playCashGame}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  text: { flex: 1, color: '#ffffff', fontSize: SIZES.s_11, lineHeight: SIZES.s_14 },
  button: { fontSize: readable(SIZES.s_10) },
});
