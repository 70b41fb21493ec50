import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { showLoading, ToastMessage } from '@/core/api/apiCreator';
import { gressoClient } from '@/core/services/gressoClient';
import ResourceController from '@/locale';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonAccent } from '@/ui/Button';
import { SIZES } from '@/ui/theme';

/** The way back to the tables at which the player still sits. */
export function RunningTables() {
  const dispatch = useAppDispatch();
  const joinedGames = useAppSelector((state) => state.joinedGamesReducer.joinedGames);
  const isResuming = useRef(false);
  const tables = Object.entries(joinedGames ?? {});
  if (!tables.length) return null;

  const resume = async (tableId: number) => {
    if (isResuming.current) return;
    isResuming.current = true;
    void dispatch(showLoading(true, ResourceController.get('Loader.Message.PreparingGame')));
    const finish = (isSuccess: boolean) => {
      isResuming.current = false;
      void dispatch(showLoading(false));
      if (isSuccess) {
        void dispatch(setIsInGameplay(true));
      } else {
        gressoClient.resumeGameFailed();
        ToastMessage({ message: ResourceController.get('Alert.Text.TryingToConnectTryAgain') });
      }
    };
    const sdk = await getRummyGameSDKInstance();
    if (sdk) await sdk.resumeGame(finish, tableId);
    else finish(false);
  };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {tables.map(([tableId, { shortName }]) => (
        <ButtonAccent
          key={tableId}
          title={`Back to ${shortName || 'your table'}`}
          size="xxlg"
          onPress={() => void resume(Number(tableId))}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  row: { gap: SIZES.s_8, paddingHorizontal: SIZES.s_16, paddingTop: SIZES.s_12 },
});
