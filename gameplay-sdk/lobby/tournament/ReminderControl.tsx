import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { TouchableView } from '@/foundation/ui/TouchableView';
import { GameRoomLobbyIcons } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { ConfigController } from '../../foundation/config/ConfigController';
import { COLORS, SIZES } from '../../foundation/constants/style';
import { useTournamentTexts } from './useTournamentTexts';

interface ReminderControlProps {
  isSet: boolean;
  isInDetails: boolean;
  isBusy: boolean;
  onPress: () => void;
}

/**
 * Asks for a reminder of the registration's start, if the host sends any. It is cancelled only from the
 * details.
 */
export function ReminderControl({ isSet, isInDetails, isBusy, onPress }: ReminderControlProps) {
  if (ConfigController.getTournamentsConfig('isClevertapNotifyEnabled') === false) {
    return (
      <View style={styles.line}>
        <Label icon={GameRoomLobbyIcons.UpcomingTournamentsIcon} text="Upcoming" />
      </View>
    );
  }
  if (isSet && !isInDetails) {
    return (
      <View style={styles.line}>
        <Label icon={GameRoomLobbyIcons.TournamentReminderSetIcon} text="ReminderSet" />
      </View>
    );
  }
  return (
    <TouchableView
      accessibilityRole="button"
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      style={[styles.line, styles.button, isBusy && styles.busy]}
    >
      {isSet ? (
        <Label text="CancelReminder" />
      ) : (
        <Label icon={GameRoomLobbyIcons.TournamentRemindMeIcon} text="RemindMe" />
      )}
    </TouchableView>
  );
}

function Label({ icon, text }: { icon?: ImageSourcePropType; text: string }) {
  const textOf = useTournamentTexts();
  return (
    <>
      {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
      <Text weight="bold" style={styles.text}>
        {textOf(text)}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: SIZES.s_28, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  button: {
    paddingHorizontal: SIZES.s_12,
    borderWidth: 1,
    borderColor: 'rgba(34, 43, 69, 0.3)',
    borderRadius: SIZES.s_18,
  },
  busy: { opacity: 0.5 },
  icon: { width: SIZES.s_14, height: SIZES.s_14 },
  text: { color: COLORS.support3, fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
});
