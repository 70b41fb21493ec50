/**
 * Describes the notification channels of the app and lists them ready to be registered through
 * CleverTapEvents.
 */
export interface NotificationChannel {
  channelID: string;
  channelName: string;
  channelDescription: string;
  importance: number;
  showBadge: boolean;
  /** File name of the channel's own sound; empty for the phone's usual one. */
  sound: string;
}

/**
 * Fills in what the channels have in common. Without a third argument the sound is empty, as for
 * every listed channel but JoinTournament.
 */
const channel = (channelID: string, channelName: string, sound = ''): NotificationChannel => ({
  channelID,
  channelName,
  channelDescription: '',
  importance: 5,
  showBadge: true,
  sound,
});

export const FCM_CHANNELS: readonly NotificationChannel[] = [
  channel('PersonalisedRecommendations', 'Personalised Recommendations'),
  channel('Promotions', 'Promotions'),
  channel('Transactional', 'Transactional'),
  channel('NewLaunch', 'New Launch'),
  channel('Updates', 'Updates'),
  channel('Alert', 'Alert'),
  channel('JoinTournament', 'Join Tournament', 'pn_join_tournament.mp3'),
];
