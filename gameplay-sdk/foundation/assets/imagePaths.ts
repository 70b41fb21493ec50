// Paths of the SDK's pictures below its images root. `AssetController` turns them into sources.

export const DefaultGamePlayImages = {
  AddTableButton: 'images/gamePlay/addTable.png',
  CloseIcon: 'images/gamePlay/close.png',
  CloseIconBlack: 'images/gamePlay/CloseBlack.png',
  Dealer: 'images/gamePlay/dealer.png',
  GameHistoryIcon: 'images/gamePlay/gameHistory.png',
  GameplayTable: 'images/gamePlay/gameTable.jpg',
  Home: 'images/gamePlay/home.png',
  Info: 'images/gamePlay/info.png',
  JokerIcon: 'images/gamePlay/joker.png',
  LeaveIcon: 'images/gamePlay/leave.png',
  Chips: 'images/lobby/chips.png',
  PrizeIcon: 'images/gamePlay/prize.png',
  DeckHistoryIcon: 'images/gamePlay/deckHistory.png',
  ProfileIcon: 'images/gamePlay/profile.png',
  Settings: 'images/gamePlay/settings.png',
  WonBg: 'images/gamePlay/won-bg.png',
  SettingsTick: 'images/gamePlay/settingsTick.png',
  SettingsCross: 'images/gamePlay/settingsCross.png',
  SelectedTableBg: 'images/gamePlay/selectedTableBackground.png',
  ModalClose: 'images/gamePlay/modalClose.png',
  WonTag: 'images/gamePlay/won-tag.png',
  Tips: 'images/gamePlay/tips.png',
  Sparkles: 'images/gamePlay/sparkles.png',
  GreenTick: 'images/gamePlay/greenTick.png',
  RedCross: 'images/gamePlay/redCross.png',
  BigGreenTick: 'images/gamePlay/bigGreenTick.png',
  Correct: 'images/gamePlay/correct.png',
  Incorrect: 'images/gamePlay/incorrect.png',
  Logo: 'images/gamePlay/logo.png',
  UpArrow: 'images/gamePlay/arrowUp.png',
  RngCertificate: 'images/gamePlay/RNG-Certificate.png',
  RngCertificateHyperlink: 'images/gamePlay/rng-hyperlink.png',
  InformationTransparent: 'images/gamePlay/informationTransparent.png',
  BatteryCharging: 'images/gamePlay/batteryCharging.png',
  BatteryChargingTooltip: 'images/gamePlay/batteryChargingTooltip.png',
  BatteryLow: 'images/gamePlay/batteryLow.png',
  BatteryLowTooltip: 'images/gamePlay/batteryLowTooltip.png',
  InternetHigh: 'images/gamePlay/internetHigh.png',
  InternetMedium: 'images/gamePlay/internetMedium.png',
  InternetLow: 'images/gamePlay/internetLow.png',
  Copy: 'images/gamePlay/copyTextIcon.png',
  InviteIcon: 'images/gamePlay/inviteIcon.png',
  Host: 'images/gamePlay/host.png',
  VideoOnIcon: 'images/gamePlay/video-on.png',
  VideoOffIcon: 'images/gamePlay/video-off.png',
  VideoDisabledIcon: 'images/gamePlay/video-disabled.png',
  AudioOnIcon: 'images/gamePlay/audio-on.png',
  AudioOffIcon: 'images/gamePlay/audio-off.png',
  AudioDisabledIcon: 'images/gamePlay/audio-disabled.png',
  TournamentPrizeIcon: 'images/gamePlay/tournamentPrizeIcon.png',
  CoinsIcon: 'images/gamePlay/coins.png',
  Swap: 'images/gamePlay/swap.png',
  RejoinInfoIcon: 'images/gamePlay/rejoin_info_icon.png',
  Hamburger: 'images/gamePlay/hamburger.png',
  DezuvOved: 'images/gamePlay/dezuvOved.png',
  LockYellow: 'images/gamePlay/lockYellow.png',
  AddCashMiniIcon: 'images/gamePlay/add-cash-icon.png',
} as const;

export const DefaultGameRoomLobbyIcons = {
  Points: 'images/lobby/gameTabs/points.png',
  Pool101: 'images/lobby/gameTabs/pool101.png',
  Pool201: 'images/lobby/gameTabs/pool201.png',
  Pool61: 'images/lobby/gameTabs/pool61.png',
  Deals: 'images/lobby/gameTabs/deals.png',
  OnlineUser: 'images/lobby/online_user.png',
  Bonus: 'images/lobby/bonus.png',
  RuvaRozo: 'images/lobby/game_cash.png',
  TournamentComingSoon: 'images/lobby/tournamentComingSoon.png',
  TournamentCup: 'images/lobby/tournament_cup.png',
  TournamentSitAndGoCup: 'images/lobby/tournament_sit_and_go_cup.png',
  TournamentCancelledCup: 'images/lobby/tournament_cancelled_cup.png',
  TournamentSitAndGoCancelledCup: 'images/lobby/tournament_sit_and_go_cancelled_cup.png',
  TournamentWinnerCup: 'images/lobby/tournament_winner_cup.png',
  TournamentTimer: 'images/lobby/tournament_timer.png',
  EmptyTournamentsImage: 'images/lobby/empty_tournaments.png',
  UpcomingTournamentsIcon: 'images/lobby/upcoming_tournaments_icon.png',
  TickIcon: 'images/lobby/tick.png',
  BackIcon: 'images/lobby/back_icon.png',
  ConfettiTournamentCard: 'images/lobby/confetti_tournament_card.png',
  StarsTournamentCard: 'images/lobby/stars_tournament_card.png',
  TournamentTicketIcon: 'images/lobby/tournament_ticket_icon.png',
  GamesSortValueAscending: 'images/lobby/sort_games_value_ascending.png',
  GamesSortValueDescending: 'images/lobby/sort_games_value_descending.png',
  TournamentRemindMeIcon: 'images/lobby/tournament_remind_me_icon.png',
  TournamentReminderSetIcon: 'images/lobby/tournament_reminder_set_icon.png',
  InformationButton: 'images/lobby/information_button.png',
  VorozEzaraIcon: 'images/lobby/rapid_rummy_icon.png',
  ExpressIcon: 'images/lobby/express_indicator.png',
  SelectedItem: 'images/lobby/selectedItem.png',
  FreeTicketTag: 'images/lobby/free_ticket_tag.png',
  questionMarkBlue: 'images/lobby/question_mark_blue.png',
} as const;

export const DefaultBadgeImages = {
  NewVariant: 'images/lobby/badge-new-variant.png',
  PANOnly: 'images/lobby/badge-pan-only.png',
  Practice: 'images/lobby/badge-practice.png',
  MaxDeals: 'images/lobby/badge-max-deals.png',
  BonusHour: 'images/lobby/badge-bonus-hour.png',
} as const;

export const DefaultSocialIcons = {
  Instagram: 'images/gamePlay/socialIcons/instagram.png',
  Share: 'images/gamePlay/socialIcons/share.png',
  Telegram: 'images/gamePlay/socialIcons/telegram.png',
  Whatsapp: 'images/gamePlay/socialIcons/whatsapp.png',
} as const;

const SUITS = {
  c: { folder: 'clubs', name: 'Clubs' },
  d: { folder: 'diamonds', name: 'Diamonds' },
  h: { folder: 'hearts', name: 'Hearts' },
  s: { folder: 'spades', name: 'Spade' },
} as const;
const RANKS = {
  1: 'A',
  2: '2',
  3: '3',
  4: '4',
  5: '5',
  6: '6',
  7: '7',
  8: '8',
  9: '9',
  10: '10',
  11: 'J',
  12: 'Q',
  13: 'K',
} as const;

type FaceCode = `${keyof typeof RANKS}${keyof typeof SUITS}`;

function cardFaces(size: string): Record<FaceCode | 'j', string> {
  const faces = Object.entries(SUITS).flatMap(([suit, { folder, name }]) =>
    Object.entries(RANKS).map(([rank, rankName]) => [
      `${rank}${suit}`,
      `images/cards/${folder}/${size}/${rankName}-${name}.png`,
    ]),
  );
  return { j: `images/cards/joker/${size}/Joker.png`, ...Object.fromEntries(faces) };
}

const cardBack = (size: string) => `images/cards/backface/${size}/backFace.png`;

export const DefaultCardsImage = {
  sm: { backface: cardBack('3x'), ...cardFaces('3x') },
  lg: { backface: cardBack('5x'), ...cardFaces('5x') },
  minSm: cardFaces('minified3x'),
  minLg: {
    backface: cardBack('5x'),
    j: 'images/cards/joker/5x/Joker.png',
    '2c': 'images/cards/clubs/minified5x/2-Clubs.png',
  },
};
