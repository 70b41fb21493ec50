/** The SDK's own look. The host may override any of these keys, but add none. */
export const DEFAULT_THEME = {
  primary_color: 'rgba(0, 0, 0, 1)',
  secondary_color: 'rgba(255, 107, 15, 1)',
  bottom_bar: ['rgba(109, 109, 119, 0.71)', 'rgba(0, 0, 0, 1)'],
  top_bar: ['rgba(0, 0, 0, 1)', 'rgba(109, 109, 119, 0.71)'],
  score_window_bg: ['#171717', '#3F4042', '#0E0C0C'],
  game_history_bg: ['rgba(185, 185, 185, 0.5)', 'rgba(0, 0, 0, 0.3)'],
  buttons: {
    sort: ['rgba(180, 236, 81, 1)', 'rgba(66, 147, 33, 1)'],
    group: ['#FFE84C', '#FFAA00'],
    discard: ['#FFE84C', '#FFAA00'],
    drop: ['#F5515F', '#9F041B'],
    declare: ['#B4EC51', '#429321'],
    finish: ['#B4EC51', '#429321'],
    startGame: ['#B4EC51', '#429321'],
    invite: ['#FFAA00', '#FFE84C'],
    primary: ['#E8D3AF', '#CEA879'],
    disabled: ['#D4D4D4', '#B0B0B0'],
    success: ['#01932A', '#024802'],
  },
  text: {
    primary: '#222B45',
    success: '#fff',
  },
  gameHistory: {
    tabSelected: ['rgba(232, 211, 175, 1)', 'rgba(206, 168, 121, 1)'],
    tabUnselected: ['rgba(0, 0, 0, 1)', 'rgba(0, 0, 0, 1)'],
    titleColor: '#fff',
  },
  modal: {
    background: ['rgba(23, 23, 23, 1)', 'rgba(63, 64, 66, 1)', 'rgba(14, 12, 12, 1)'],
    itemBackground: 'rgba(0, 0, 0, 0.4)',
    transparentBackground: ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0)'],
  },
  popup: {
    header: ['rgba(0, 0, 0, 1)', 'rgba(0, 0, 0, 1)'],
    separatorColor: 'rgba(255,107,15,1)',
    body: ['rgba(63, 64, 66, 1)', 'rgba(14, 12, 12, 1)'],
  },
  scoreWindow: {
    detailsTextColor: 'rgba(255, 147, 112, 0.8)',
    winnerTextColor: '#220027',
    invalidDeclare: {
      background: 'rgba(0,0,0,0.6)',
    },
    winner: ['rgba(255, 147, 112, 0.8)', 'rgba(255, 70, 9, 0.8)'],
    looser: ['rgba(0, 0, 0, 0.3)', 'rgba(0, 0, 0, 0.3)'],
  },
  player: {
    amount_bg: ['rgba(158, 158, 158, 0.8)', '#FFFFFF'],
    amount_text: '#0F000A',
  },
  gamePlay: {
    topBar: {
      borderColor: 'rgba(0, 0, 0, 1)',
      textColor: '#ffffff',
    },
    overlayMessage: {
      backgroundColor: 'rgba(0, 0, 0, 1)',
      textColor: '#ffffff',
    },
  },
  lobby: {
    linear_gradient: ['#171717', '#3F4042', '#0E0C0C'],
    background: '#3F4042',
    buttons: {
      linear_gradient: ['#E8D3AF', '#CEA879'],
      disabled_button_linear_gradient: ['#D4D4D4', '#B0B0B0'],
      variant_selector_toggle: '#FF6B0F',
      success: ['#01932A', '#024802'],
    },
    text: {
      primary: '#222B45',
    },
  },
  roundStartInfo: {
    container: 'rgb(15, 2, 49)',
    progressText: 'rgb(232, 211, 175)',
    upsellText: 'rgba(255, 255, 255, 0.7)',
    roundCompletedText: 'rgb(255, 255, 255)',
  },
  progressBarGradients: {
    default: ['#E8D3AF', '#CDA777'],
  },
  reconnectionMessage: {
    backgroud: 'rgba(255, 255, 255, 1)',
    text: 'rgba(0, 0, 0, 1)',
  },
} as const;
