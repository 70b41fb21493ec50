/*
 * Draws the one control or line of text that fits the step it is given, and wires it to its deed.
 * The caller chooses the step; the switch only maps it to a view. Joining, withdrawing and
 * entering are errands held under the tournament's id, so their buttons lock together while one of
 * them runs. Viewing winners and sharing only emit app events and report the click, so they stay
 * free. A step that the switch doesn't know draws nothing.
 */
import { type TournamentRecord, type TournamentStep, useTournamentErrand } from '@gameplay-sdk';
import type { ComponentProps } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { hitSlops } from '@/constants/layout';
import { TOURNAMENTS_WINNING_SHARE_DEBOUNCE_INTERVAL } from '@/constants/timing';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { UserInfo } from '@/core/identity/userInfo';
import { useResourceController } from '@/locale';
import { ButtonSuccess, ButtonWarning } from '@/ui/Button';
import { TournamentIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { useFirstOfPresses } from '@/utils/useFirstOfPresses';
import { useResumeTable } from '../../joining/useResumeTable';
import { engageTournament, reportTournament } from '../reports';
import { buttonText } from './buttonText';
import { enterTournament } from './enterTournament';
import { pressJoin } from './joinTournament';
import { ReminderControl } from './ReminderControl';
import { withdrawFromTournament } from './withdrawFromTournament';

const textKeys = {
  joinWaitlist: 'Tournament.Text.JoinWaitlist',
  withdraw: 'Tournament.Text.CancelRegistration',
  joined: 'Tournament.Text.Joined',
  waitlist: 'Tournament.Text.Waitlist',
  missed: 'Tournament.Text.JustMissed',
  enter: 'Tournament.Text.Enter',
  eliminated: 'Tournament.Text.EliminatedNiceTry',
  viewWinners: 'Tournament.Text.ViewWinners',
  share: 'Tournament.Text.ShareWithFriends',
} as const;

const { CleverTap, MixPanel } = ANALYTIC_EVENTS;

/**
 * The app event carries just the id, so whoever listens must find the tournament by it. The click
 * then goes to both analytics services, each under its own event name.
 */
function viewWinners(id: number): void {
  appEventEmitter.emit('showTournamentCardDetails', id);
  engageTournament(CleverTap.ViewWinnersClick, id);
  reportTournament(MixPanel.TournamentViewWinnersClicked, id);
}

/**
 * The user id is read at the moment of the press and not at render, so it belongs to whoever is
 * signed in then.
 */
function shareWinnings(id: number, isInDetails: boolean): void {
  appEventEmitter.emit('shareTournamentWinnings', id, isInDetails);
  const userId = UserInfo.getInstance().getUserId();
  engageTournament(CleverTap.TournamentWinningsShareWithFriendsClick, id, { userId });
}

export interface NextStepProps {
  id: number;
  tournament: TournamentRecord;
  /**
   * 'share' is added here because it is not among the SDK's own steps; the caller has to ask for
   * it.
   */
  step: TournamentStep | 'share';
  isInDetails: boolean;
}

/** The player's next step in a tournament, or how it stands for them where there is none to take. */
export function NextStep({ id, tournament, step, isInDetails }: NextStepProps) {
  // All hooks stand before the switch, since React needs the same hooks in the same order on each
  // render, whatever the step is.
  const texts = useResourceController(textKeys);
  const isBusy = useTournamentErrand(id) !== undefined;
  const resume = useResumeTable();
  // The hook stays mounted across steps, and the interval is handed to it so that a burst of taps
  // doesn't share several times.
  const share = useFirstOfPresses(
    () => shareWinnings(id, isInDetails),
    TOURNAMENTS_WINNING_SHARE_DEBOUNCE_INTERVAL,
  );
  // Spread only into the buttons that start an errand. A new button that starts one needs it too,
  // or it would look ready while its tap is turned down.
  const busy = { isLoading: isBusy, disabled: isBusy };
  switch (step) {
    case 'remind':
      return <ReminderControl id={id} isInDetails={isInDetails} />;
    // The waiting list has no call of its own: the tap is the same pressJoin as for a free seat.
    // With 12 players waiting the title ends in "(12)".
    case 'joinWaitlist':
      return (
        <ButtonSuccess
          {...busy}
          title={`${texts.joinWaitlist} (${tournament.waitlistedPlayers})`}
          size="lg"
          textStyle={buttonText.plain}
          onPress={() => pressJoin(id, isInDetails)}
        />
      );
    case 'withdraw':
      return (
        <Action {...busy} title={texts.withdraw} onPress={() => void withdrawFromTournament(id)} />
      );
    case 'enter':
      return (
        <Action {...busy} title={texts.enter} onPress={() => void enterTournament(id, resume)} />
      );
    case 'viewWinners':
      return <Action title={texts.viewWinners} onPress={() => viewWinners(id)} />;
    case 'share':
      return <Action title={texts.share} onPress={share} />;
    case 'joined':
      return <Registered text={texts.joined} />;
    // The position comes from the player's own status, not from the length of the list: position 4
    // gives a text that ends in "(4)".
    case 'waitlisted': {
      const { waitlistPosition } = tournament.userStatus;
      return <Registered text={`${texts.joined} - ${texts.waitlist} (${waitlistPosition})`} />;
    }
    case 'missed':
      return <Text style={[styles.text, styles.missed]}>{texts.missed}</Text>;
    case 'eliminated':
      return (
        <Text weight="bold" numberOfLines={1} style={styles.text}>
          {texts.eliminated}
        </Text>
      );
    default:
      return null;
  }
}

/**
 * The props are spread first, so the size, touch area and text style set here win over what a
 * caller passes. Size is left out of the type, so passing it fails at compile time.
 */
const Action = (props: Omit<ComponentProps<typeof ButtonWarning>, 'size'>) => (
  <ButtonWarning
    {...props}
    size="lg"
    hitSlop={hitSlops.withdrawTournament}
    textStyle={buttonText.plain}
  />
);

const Registered = ({ text }: { text: string }) => (
  <View style={styles.registered}>
    <Image source={TournamentIcons.tickIcon} resizeMode="contain" style={styles.tick} />
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  registered: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  tick: { width: SIZES.s_14, height: SIZES.s_14 },
  text: { flexShrink: 1, color: COLORS.support3, fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
  missed: { color: COLORS.red },
});
