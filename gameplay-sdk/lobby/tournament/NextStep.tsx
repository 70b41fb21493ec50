import type { ComponentProps } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GameRoomLobbyIcons } from '../../foundation/assets';
import { ButtonSuccess, ButtonWarning } from '../../foundation/components/Button';
import { Text } from '../../foundation/components/Text';
import { COLORS, SIZES } from '../../foundation/constants/style';
import type { TournamentRecord } from '../../store/records/tournaments';
import type { TournamentStep } from '../tournamentRules';
import type { TournamentDeeds } from './deeds';
import { plainText } from './plainText';
import { ReminderControl } from './ReminderControl';
import { useTournamentTexts } from './useTournamentTexts';

interface NextStepProps {
  tournament: TournamentRecord;
  step: TournamentStep;
  isInDetails: boolean;
  isReminderSet: boolean;
  isBusy: boolean;
  deeds: TournamentDeeds;
}

const AROUND = { top: SIZES.s_20, right: SIZES.s_20, bottom: SIZES.s_20, left: SIZES.s_20 };

/** The player's next step in a tournament, or how it stands for them where there is none to take. */
export function NextStep({
  tournament,
  step,
  isInDetails,
  isReminderSet,
  isBusy,
  deeds,
}: NextStepProps) {
  const textOf = useTournamentTexts();
  const busy = { isLoading: isBusy, disabled: isBusy };
  switch (step) {
    case 'remind':
      return (
        <ReminderControl
          isSet={isReminderSet}
          isInDetails={isInDetails}
          isBusy={isBusy}
          onPress={isReminderSet ? deeds.cancelReminder : deeds.remind}
        />
      );
    case 'joinWaitlist':
      return (
        <ButtonSuccess
          {...busy}
          title={`${textOf('JoinWaitlist')} (${tournament.waitlistedPlayers})`}
          size="lg"
          textStyle={plainText}
          onPress={deeds.join}
          pays
        />
      );
    case 'withdraw':
      // It comes where "Join" was, and a slow second tap would give the place up again.
      return (
        <Action {...busy} title={textOf('CancelRegistration')} onPress={deeds.withdraw} pays />
      );
    case 'enter':
      return <Action {...busy} title={textOf('Enter')} onPress={deeds.enter} />;
    case 'viewWinners':
      return <Action title={textOf('ViewWinners')} onPress={deeds.viewWinners} />;
    case 'joined':
      return <Registered text={textOf('Joined')} />;
    case 'waitlisted': {
      const { waitlistPosition } = tournament.userStatus;
      return (
        <Registered text={`${textOf('Joined')} - ${textOf('Waitlist')} (${waitlistPosition})`} />
      );
    }
    case 'missed':
      return <Text style={[styles.text, styles.missed]}>{textOf('JustMissed')}</Text>;
    case 'eliminated':
      return (
        <Text weight="bold" numberOfLines={1} style={styles.text}>
          {textOf('EliminatedNiceTry')}
        </Text>
      );
    default:
      return null;
  }
}

const Action = (props: Omit<ComponentProps<typeof ButtonWarning>, 'size'>) => (
  <ButtonWarning {...props} size="lg" hitSlop={AROUND} textStyle={plainText} />
);

const Registered = ({ text }: { text: string }) => (
  <View style={styles.registered}>
    <Image source={GameRoomLobbyIcons.TickIcon} resizeMode="contain" style={styles.tick} />
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  registered: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  tick: { width: SIZES.s_14, height: SIZES.s_14 },
  text: { flexShrink: 1, color: COLORS.support3, fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
  missed: { color: COLORS.accent3 },
});
