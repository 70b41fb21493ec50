/**
 * Holds the colours that SdkInitializer passes to the SDK as overrideTheme. Gradients are lists of
 * colour stops, and the named ones are shared: a change to gold shows in the primary button, the
 * selected history tab, the winner, the lobby's buttons and the default progress bar. Values of
 * eight digits end in their opacity, so CC is 204 of 255, or 80 percent.
 */
const gold = ['#E8D3AF', '#CDA777'];
const dusk = ['#52055D', '#2E0547', '#0F0231'];
/**
 * Two equal stops give a flat colour where a gradient is expected.
 */
const night = ['#0F0231', '#0F0231'];
/**
 * Keeps the form of a gradient but paints nothing.
 */
const clear = ['transparent', 'transparent'];
const green = ['#B4EC51', '#429321'];
const yellow = ['#FFE84C', '#FFAA00'];

/** The brand's colours, in place of those that the gameplay SDK has by itself. */
export const themeOverride = {
  primary_color: '#0F0231',
  secondary_color: '#CDA777',
  bottom_bar: night,
  top_bar: night,
  score_window_bg: dusk,
  game_history_bg: ['#8A3F94CC', '#2E0547CC'],
  buttons: {
    sort: green,
    group: yellow,
    discard: yellow,
    drop: ['#F5515F', '#9F041B'],
    declare: green,
    finish: green,
    success: ['#01932A', '#024802'],
    primary: gold,
  },
  text: { primary: '#220027' },
  gameHistory: { tabSelected: gold, tabUnselected: clear, titleColor: '#ffffff' },
  modal: { background: dusk, itemBackground: '#00000030', transparentBackground: clear },
  popup: {
    header: ['#3D0450', '#3D0450'],
    separatorColor: '#CDA777',
    body: ['#3D0450', '#0F0231'],
  },
  scoreWindow: {
    detailsTextColor: '#E8D3AF',
    winnerTextColor: '#220027',
    invalidDeclare: { background: '#0F0231B3' },
    winner: gold,
    looser: ['#ffffff12', '#ffffff12'],
  },
  player: { amount_bg: ['#E8D3AF', '#ffffff'], amount_text: '#220027' },
  gamePlay: {
    topBar: { borderColor: '#CDA77766', textColor: '#ffffff' },
    overlayMessage: { backgroundColor: '#0F0231E6', textColor: '#ffffff' },
  },
  lobby: {
    linear_gradient: dusk,
    background: '#2E0547',
    buttons: { linear_gradient: gold, variant_selector_toggle: '#CDA777' },
    text: { primary: '#220027' },
  },
  roundStartInfo: {
    container: '#0F0231',
    progressText: '#E8D3AF',
    upsellText: '#FFFFFFB3',
    roundCompletedText: '#ffffff',
  },
  progressBarGradients: { default: gold },
} as const;
