import { englishTexts } from './texts/en';

export { UNICODE_SYMBOLS } from './symbols';

/**
 * Texts that are English whatever the chosen language: those that components read by name, and,
 * under their locale keys, those that a language's own table may lack.
 */
export const GamePlayMessages = {
  leaveTableMessage: {
    general: 'You will be dropped from the game.',
    dropWithPoints: 'If you leave now you will be dropped by %s points.',
    tournament: 'If you leave now, you give up your place in this tournament and your entry.',
    feeIsGone: 'The entry fee of %s is not returned.',
    cardPicked: 'Please complete your turn to leave the game',
    beforeThresholdTimerStart:
      'If you leave now, complete amount will be added back to your balance.',
    beforeThresholdTimerStartWithAmount: '%s will be added back to your balance',
    afterThresholdTimerStart: 'Leave table is not allowed in last 3 seconds',
    playerDropped: '',
    completeAmount: 'complete amount',
    reallocationInProcess:
      'Leave table not allowed as we are finding a bigger table for you. Please wait for 2 seconds.',
  },
  poolElimination: 'Eliminated! as you have reached maximum score',
  poolRejoinNotAllowed: 'Rejoin not applicable',
  poolRejoinNotAllowedLowBalance: 'Rejoin not applicable',
  rejoinSuccess: 'Rejoined Successfully!',
  PlayersRejoinEligibility: '%s just eliminated has an option to Rejoin the game',
  players: 'Players',
  chips: 'chips',
  otherPlayerEntryFee: 'Entry fee %s',
  each: 'each',
  finishConfirmation: 'Are you sure you want to finish?',
  inviteFriendsToPlayTitle: 'Invite friends to play',
  inviteFriendsToPlay:
    'Share below table code with friends required to JOIN this table. Also earn ₹6000 referral cash for each new friend you refer.',
  dropConfirmation: 'Are you sure you want to drop?\nDrop Points: %s points',
  dropConfirmationWithAmount: 'Are you sure you want to drop?\nDrop Points: %s points (₹%s)',
  declareConfirmation: 'Are you sure you want to declare?',
  lowBalanceCloseTableConfirmation: 'Your balance is too low, please join another table',
  PleaseJoinAnotherTable: 'Please join another table',
  OtherPlayerInvalidDeclare: '%s made a wrong declaration and will be dropped',
  Congratulations: 'Congratulations!',
  Oops: 'Oops!',
  NiceTry: 'Nice Try!',
  InvalidDeclarationButtonTitle: 'See why?',
  BetterDeclaration: {
    BetterDeclarationButton: 'See best group',
    BetterDeclarationHeader: 'You could have made a better declaration.',
    BetterDeclarationModalTitle: 'Declaration you made',
    bestGroupScore: 'Best group score = ',
    YouCouldHaveSavedPointsText: 'You could have saved %s points',
  },
  InvalidDeclaration: {
    InvalidDeclarationButton: 'See why?',
    InvalidDeclareHeader: 'You have made an invalid declaration.',
    InvalidDeclarationModalTitle: 'Invalid declaration you made',
    InvalidDeclarationModalDescription: 'Valid declaration must have',
    InvalidDeclarationRules: ['1  Pure Sequence', '1  Sequence', 'Score = 0'],
    yourCurrentScore: 'Your current score = ',
    penalty: 'Wrong declaration = ',
  },
  rngCertificateTitle: 'We are RNG certified!',
  rngCertificateDescription:
    'Our random number generator is certified by an independent testing laboratory. Every player gets randomly dealt cards from a well-shuffled deck.',
  declarationHeading: 'Oh oh, %s made a valid declaration',
  declarationSubHeading: 'Please create group of valid sequences/sets and click declare.',
  selfDeclarationHeading: 'Please create valid sequence/sets and click declare.',
  waitingForDeclaration: 'Waiting for other players to declare',
  waitingForPlayersToJoin: 'Waiting for other players to join',
  inviteFriendsToJoin: 'INVITE friends to join the game',
  waitingForHostToStart: 'Waiting for host to begin the game',
  hostStartGameMessagge: 'Press START to begin the game',
  promptSplit: 'Split the prize money?',
  waitingForOthersToAcceptSplit: 'Please wait for other players to accept.',
  youHaveRejectSplit: 'You have rejected the request to Split. Please wait for next deal to Start',
  notAllPlayerAcceptedSplit:
    'Sorry NOT all players accepted the request to Split. Please wait for next deal to Start',
  allPlayersAcceptedSplit: 'All Players have accepted the split request',
  gameTableInfoErrorMessage: 'Something went wrong. Please try again after sometime',
  promptTableSwitch: 'Switch Table',
  switchTableModalDescription: 'Are you sure you want to switch to a new table?',
  numberOfGroupsOverflow: 'Sorry you cannot have more than 6 groups',
  markAsLastGame: 'You have marked this as your last game',
  tarquelReconnecting: 'Reconnecting...',
  youHaveBestGroup: 'You have already made the best groups possible',
  unstableConnectionHeading: 'Weak network! We are trying to reconnect',
  invalidDeclarationOverlayText: 'Oops! You have made an invalid declaration',
  selfDroppedOverlayText: 'You are dropped from this game',
  gameHistory: 'Game \nHistory',
  tournamentPrizes: 'Tourney \nPrizes',
  playerOverlayState: {
    dropped: 'DROPPED',
    declared: 'DECLARED',
    tossWon: 'WON TOSS',
  },
  reshuffleTag: 'Re-shuffling...',
  rematchState: {
    accepted: 'Player has accepted your rematch request',
    waiting: 'Waiting for Player to accept your request',
    rejected: 'Rematch request declined',
  },
  autoDrop: {
    modalHeading: 'DROP',
    modalBodyContent: 'Are you sure you want to drop on your turn?\n Drop Points: %s points',
    modalBodyContentWithAmount:
      'Are you sure you want to drop on your turn?\n Drop Points: %s points (₹%s)',
    maxGameContent: 'You cannot play more than three games at a time.',
    modalNote: 'You can join back by clicking “Resume Game” before your turn.',
    resumeMessage:
      'You have chosen to drop on your turn by %s points.\nYou can join back by clicking on "Resume Game"',
  },
  buttonText: {
    autoDrop: 'DROP',
    autoDropMove: 'DROP AND MOVE',
    resumeGame: 'RESUME GAME',
    cancel: 'CANCEL',
  },
  reallocationSuccessfulDefaultMessage:
    'We have moved you to a new table with more players. Table balance updated!',

  // Shown by the score window's bonus and tax panel.
  'Gameplay.Text.tdsInfoExplanation':
    '30% TDS is applicable if winnings > ₹10,000 in one game as required by the government',
  'Gameplay.Text.enjoySomeBonus': 'Here is some bonus for you, ',
  'Gameplay.Text.enjoySomeRuvaRozo': 'RuvaRozo Used ',
  'Gameplay.Text.addedToCashBalance': ' added to cash balance.',
  'Gameplay.Text.bonusHeader': 'BONUS',
  'Gameplay.Text.ruvaRozoHeader': 'RUVAROZO',
  'Gameplay.Text.bonusReleasedHeader': 'Bonus Released',
  'Gameplay.Text.ruvaRozoUsedHeader': 'RuvaRozo Used',

  ...englishTexts,
} as const;
