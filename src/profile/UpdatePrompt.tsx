/*
 * Shows a bar that names the version on offer, or nothing at all. Version details and joined games
 * are both read from the store, so the bar comes and goes as they change. A press only dispatches
 * the action that asks for the update modal.
 */
import { Image, StyleSheet, View } from 'react-native';
import { setUpdateAppModalVisibility } from '@/core/actions/updateAppActions';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { useAppDispatch, useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { isEmptyObject } from '@/utils/empty';

const UPDATE_APP_DRAWER_BUTTON_GRADIENT = ['#B8DC7A', '#4D970C'];

const textKeys = {
  update: 'MyProfile.Text.TapToUpdate',
  version: 'MyProfile.Text.Version',
  available: 'MyProfile.Text.Available',
} as const;

/** Offers a newer version of the app, but not to a player who sits at a table. */
export function UpdatePrompt() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const { versionName, versionCode } = useAppSelector(
    (state) => state.updateAppReducer.updateDetails,
  );
  // Three cases count here: joined games that are not known yet give false, an empty object gives
  // true, and an object with even one game gives false. The prompt therefore waits until it is
  // certain that no game is joined.
  const isFree = useAppSelector(({ joinedGamesReducer: { joinedGames } }) =>
    joinedGames ? isEmptyObject(joinedGames) : false,
  );
  // A version code of -1 hides the prompt just as an absent version name does, while a code of 0
  // would pass.
  if (!isFree || !versionName || versionCode === -1) return null;
  // Name and code are joined by a dot: a name of 5.2 with a code of 310 reads 5.2.310, between the
  // two translated words.
  return (
    <TouchableView
      accessibilityRole="button"
      onPress={() => void dispatch(setUpdateAppModalVisibility({ showUpdateModal: true }))}
    >
      <Gradient colors={UPDATE_APP_DRAWER_BUTTON_GRADIENT} style={styles.prompt}>
        <View style={styles.texts}>
          <Text weight="bold" style={styles.title}>
            {texts.update}
          </Text>
          <Text style={styles.version}>
            {`${texts.version} ${versionName}.${versionCode} ${texts.available}`}
          </Text>
        </View>
        <Image source={appImages.updateAppIcon} style={styles.icon} />
      </Gradient>
    </TouchableView>
  );
}

/**
 * The texts take all the free width, which pushes the icon to the right edge. The height is a
 * minimum, so the bar can grow when a translation wraps.
 */
const styles = StyleSheet.create({
  prompt: {
    minHeight: SIZES.s_56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    paddingHorizontal: SIZES.s_16,
  },
  texts: { flex: 1, gap: SIZES.s_2 },
  title: { color: COLORS.support3, fontSize: SIZES.s_14 },
  version: { color: COLORS.support3, fontSize: SIZES.s_11 },
  icon: { width: SIZES.s_24, height: SIZES.s_24 },
});
