import { GamePlayImages, GameRoomLobbyIcons, TournamentIcons } from './gameImages';
import { oneTable, pictures } from './pictures';
import { shellImages, WelcomeScreenUSPIcons } from './shellImages';

export { WelcomeScreenUSPIcons };

export const LobbyImages = pictures({
  coins: GamePlayImages.CoinsIcon,
  raraZara: GamePlayImages.RaraZaraIcon,
  bonus: require('@/assets/lobby/bonus.png'),
  ruvaRozo: require('@/assets/lobby/ruva-rozo.png'),
  tournamentComingSoon: require('@/assets/lobby/tournament_coming_soon.png'),
  referral: require('@/assets/lobby/referral.png'),
  whatsApp: require('@/assets/lobby/whatsapp.png'),
});

export const withdrawalIcons = pictures({
  blueEmptyCircle: require('@/assets/img/blue-empty-circle.png'),
  blueSelectedCircle: require('@/assets/img/blue-selected-circle.png'),
  UPI: require('@/assets/img/png.png'),
  IMPS: require('@/assets/img/IMPS.png'),
  rightArrowRoundWhite: require('@/assets/img/right-arrow-rounded-white.png'),
  withdrawalWalletCoins: require('@/assets/img/withdrawal-wallet-coins.png'),
});

export const upiAppIcons = pictures({
  PaytmWallet: require('@/assets/img/paytm-wallet.png'),
  UPIDefault: require('@/assets/img/bhim-upi.png'),
  PhonePeRound: require('@/assets/img/phonepe.png'),
});

export const KycImages = pictures({
  panCard: require('@/assets/kyc/pan-card.png'),
  bankVerificationErrorBg: require('@/assets/kyc/bank-verification-error-bg.png'),
  verifiedIcon: require('@/assets/kyc/verified-icon.png'),
  failedIcon: require('@/assets/kyc/failed-icon.png'),
  SafeNSecure: require('@/assets/kyc/safe-n-secure.png'),
  KYCVerificationNoReward: require('@/assets/kyc/kyc-verification-no-reward.png'),
  documentCard: require('@/assets/kyc/document-card.png'),
  voterIdIcon: require('@/assets/kyc/voter-id-icon.png'),
  aadhaarIcon: require('@/assets/kyc/aadhaar-icon.png'),
});

export const playerProfileImages = pictures({
  gameWonText: GamePlayImages.WonTag,
  playerProfile: require('@/assets/player-profile/player-profile.png'),
  trophy: require('@/assets/player-profile/trophy.png'),
  celebrationIcon: require('@/assets/player-profile/celebration-icon.png'),
  gamesWonConfetti: require('@/assets/player-profile/games-won-confetti.png'),
});

/** The pictures that the lobby and its tabs show. Those of a screen behind it have a table of their own. */
export const appImages = oneTable(
  shellImages,
  pictures({
    // Shared
    Close: GamePlayImages.CloseIconBlack,
    expandIcon: require('@/assets/img/expand_icon.png'),
    shrinkIcon: require('@/assets/img/shrink-icon.png'),
    closeCircle: require('@/assets/img/close-circle.png'),
    closeTransparentCircle: require('@/assets/img/close-transparent-circle.png'),
    whiteTickGreenBg: require('@/assets/img/white-tick-green-bg.png'),
    modalBackground: require('@/assets/img/modal-ray-background.png'),
    confetti: require('@/assets/img/confetti.png'),
    confettiTournamentCard: TournamentIcons.confettiTournamentCard,
    whiteForwardArrow: require('@/assets/img/white-forward-arrow.png'),
    greyForwardArrow: require('@/assets/img/grey-forward-arrow.png'),
    clock: require('@/assets/img/clock.png'),
    chevronRightWhite: require('@/assets/img/chevron-right-white.png'),
    referralAlert: require('@/assets/img/referral-alert.png'),
    scratchCardReward: require('@/assets/img/reward-scratch-card.png'),
    scratchCardChecked: require('@/assets/img/scratchcard-checked.png'),
    scratchCardMissed: require('@/assets/img/scratchcard-missed.png'),
    scratchCardTicket: require('@/assets/img/scratchcard-ticket.png'),
    dezuvOved: GamePlayImages.DezuvOved,
    tournamentTicketIconWithShine: require('@/assets/img/tournament_ticket_icon_with_shine.png'),
    cashBalance: require('@/assets/img/cash-balance.png'),
    warningExclamation: require('@/assets/img/warning_exclamation.png'),
    bonusIconNoShine: require('@/assets/img/bonus-icon-no-shine.png'),
    ruvaRozoIconNoShine: require('@/assets/img/game-cash-no-shine.png'),
    processingYellowBg: require('@/assets/img/processing-yellow-bg.png'),
    infoRedBg: require('@/assets/img/info-red-bg.png'),
    share: require('@/assets/img/share.png'),
    wowMissions: require('@/assets/img/wow-missions.png'),
    wowLeaderboard: require('@/assets/img/wow-leaderboard.png'),
    // Start, headers and updates
    redDot: require('@/assets/img/redDot.png'),
    DownloadUserStatement: require('@/assets/img/DownloadUserStatement.png'),
    Calander: require('@/assets/img/Calander.png'),
    alertGoldenBigIcon: require('@/assets/img/alert-golden-icon-big.png'),
    addCashMiniIcon: GamePlayImages.AddCashMiniIcon,
    updateAppModal: require('@/assets/img/updateAppModal.png'),
    updateAppModalFeatureBullet: require('@/assets/img/updateModalFeatureBullet.png'),
    trust: require('@/assets/img/trust.png'),
    wowSmIcon: require('@/assets/wow/wow-sm-icon.png'),
    // Around the game table
    bonusHourBubble: require('@/assets/img/bonus-hour-bubble.png'),
    ruvaRozoHourBubble: require('@/assets/img/ruva-rozo-hour-bubble.png'),
    InformationTransparent: GamePlayImages.InformationTransparent,
    refresh: require('@/assets/img/refresh.png'),
    wowTextIcon: require('@/assets/wow/wow-text-icon.png'),
    whiteStar: require('@/assets/img/white-star.png'),
    selectedItem: GameRoomLobbyIcons.SelectedItem,
    chips: GamePlayImages.Chips,
    // Lobby popups and location
    unableToDetectLocation: require('@/assets/img/unable-to-detect-location.png'),
    toggleRight: require('@/assets/img/toggle-right.png'),
    key: require('@/assets/img/key.png'),
    settings: require('@/assets/img/settings.png'),
    locationPermission: require('@/assets/img/location-permission.png'),
    arrowForGamesBubble: require('@/assets/img/arrowGamesBubble.png'),
    addCashModalTrophy: require('@/assets/img/add-cash-trophy.png'),
    bonusHourBubbleBg: require('@/assets/img/bonus-hour-bubble-bg.png'),
    bonusHourBubbleCover: require('@/assets/img/bonus-hour-bubble-cover.png'),
    ruvaRozoHourBubbleCover: require('@/assets/img/game-cash-hour.png'),
    // Tournaments
    starsTournamentCard: TournamentIcons.starsTournamentCard,
    tournamentWinningSharingCardHeader: TournamentIcons.tournamentWinningSharingCardHeader,
    // Profile and help
    backgroundPattern: require('@/assets/img/bg-patterns.png'),
    logoWithIcon: require('@/assets/img/logo_with_icon.png'),
    forwardButtonIcon: require('@/assets/img/forward_icon.png'),
    alert: require('@/assets/img/alert.png'),
    logoutIcon: require('@/assets/img/logout_Icon.png'),
    editIcon: require('@/assets/img/edit_icon.png'),
    cameraIcon: require('@/assets/img/camera_icon.png'),
    faqIcon: require('@/assets/img/FAQ_icon.png'),
    searchIcon: require('@/assets/img/search_icon.png'),
    downArrow: require('@/assets/img/downArrow.png'),
    emailTick: require('@/assets/img/email_tick.png'),
    RNGCertificate: require('@/assets/img/RNG-Certificate.jpeg'),
    updateAppIcon: require('@/assets/img/update_app.png'),
    checked: require('@/assets/img/checked.png'),
    rngIcon: require('@/assets/img/rng-icon.png'),
    howToPlayIcon: require('@/assets/img/how-to-play-icon.png'),
    fairPlayIcon: require('@/assets/img/faq-fair-play-icon.png'),
    blackRightArrow: require('@/assets/img/black-right-arrow.png'),
    calendarIcon: require('@/assets/img/calendar_icon.png'),
    preferenceCard: require('@/assets/img/preference-card.png'),
    withdrawalGold: require('@/assets/img/withdrawal-gold.png'),
    cardsRecentGames: require('@/assets/img/cards-recent-games.png'),
    questionMarkGold: require('@/assets/img/question-mark-gold.png'),
    pdfFile: require('@/assets/img/pdf-file.png'),
    languageSelect: require('@/assets/img/language-select.png'),
    goldMedal: require('@/assets/img/gold-medal.png'),
    inProgress: require('@/assets/img/in-progress.png'),
    brokenKing: require('@/assets/img/broken-king.png'),
    zeroAddCash: require('@/assets/img/zero-addcash.png'),
    zeroGames: require('@/assets/img/zero-games.png'),
    cancelledGame: require('@/assets/img/cancelled-game.png'),
  }),
  {
    LobbyImages,
    withdrawalIcons,
    WelcomeScreenUSPIcons,
    upiAppIcons,
    KycImages,
    playerProfileImages,
  } as const,
);
