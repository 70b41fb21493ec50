import { COLORS } from '../theme';
import { drawing, drawn, filled } from './drawing';
import * as glyph from './glyphs';

const { white, secondary2: gold, primary3: ink, support3: slate } = COLORS;
const green = COLORS.success3;
const red = COLORS.danger1;
const amber = COLORS.warning4;
const blue = COLORS.tnc;
const frosted = COLORS.whiteAccentWithOpacity15;

const disc = (color: string, mark: string, markColor: string = white) =>
  drawing(filled(glyph.DISC, color), drawn(mark, markColor));
const ring = (color: string, mark: string) => drawing(drawn(glyph.RING + mark, color));
const line = (color: string, path: string) => drawing(drawn(path, color));

export const SvgIcons = {
  Close: line(white, glyph.CROSS),
  CloseCircle: disc(frosted, glyph.SMALL_CROSS),
  CloseGrey: line(COLORS.support9, glyph.CROSS),
  SettingsSwitchTick: line(slate, glyph.TICK),
  SettingsSwitchCross: disc(slate, glyph.SMALL_CROSS),
  TickWhite: line(white, glyph.TICK),
  WiFiOffline: line(white, glyph.WIFI_OFF),
  Alert: disc(red, glyph.EXCLAMATION),
  AlertBig: ring(red, glyph.EXCLAMATION),
  Coins: ring(gold, glyph.RUPEE),
  Help: ring(white, glyph.QUESTION),
  HelpDark: ring(slate, glyph.QUESTION),
  ContextualHelpIcon: disc(frosted, glyph.QUESTION),
  BigGreenTick: disc(COLORS.success1, glyph.SMALL_TICK),
  CC: line(gold, glyph.FRAME + glyph.CARD_STRIPE),
  PackSelectedTick: disc(gold, glyph.SMALL_TICK, ink),
  CoinsWallet: line(gold, glyph.WALLET),
  Walletwithdraw: line(gold, glyph.NOTE + glyph.NOTE_OUT),
  WalletDeposit: line(gold, glyph.NOTE + glyph.NOTE_IN),
  CircleDownSolid: disc(blue, glyph.ARROW_DOWN),
  Share: line(white, glyph.BRANCHES),
  WithdrawSmall: disc(gold, glyph.ARROW_UP, ink),
  HowRewardsWorks: line(white, glyph.GIFT),
  InfoLoading: disc(amber, glyph.CLOCK_HANDS, slate),
  AlertOrange: disc(COLORS.accent1, glyph.EXCLAMATION, slate),
  AlertTransparent: ring(white, glyph.EXCLAMATION),
  GreenGemIcon: line(green, glyph.GEM),
  GreenTick: disc(green, glyph.SMALL_TICK, slate),
  YellowTick: disc(amber, glyph.SMALL_TICK, slate),
  BlueTick: disc(blue, glyph.SMALL_TICK),
  CopyText: line(white, glyph.SHEETS),
  Twitter: drawing(filled(glyph.DISC, COLORS.black), filled(glyph.MARK_X, white)),
  Messenger: drawing(filled(glyph.DISC, white), filled(glyph.MARK_BUBBLE, '#0A7CFF')),
  Instagram: disc('#D62976', glyph.MARK_CAMERA),
  CopyLink: line(white, glyph.CHAIN),
  Telegram: drawing(filled(glyph.DISC, white), filled(glyph.MARK_PLANE, '#26A5E4')),
  HalfDownArrow: line(white, glyph.CHEVRON_DOWN),
  DarkCross: line(slate, glyph.CROSS),
  UpArrowCircled: ring(green, glyph.ARROW_UP),
  DownArrowCircled: ring(red, glyph.ARROW_DOWN),
  PanCardIcon: line(gold, glyph.FRAME + glyph.CARD_PERSON),
  BankIcon: line(gold, glyph.BANK),
  UploadIcon: line(white, glyph.UPLOAD),
  UpArrowWithBG: disc(frosted, glyph.SMALL_CHEVRON_UP),
  DownArrowWithBG: disc(frosted, glyph.SMALL_CHEVRON_DOWN),
  Preview: line(white, glyph.EYE),
  RejectAlert: drawing(filled(glyph.SEAL, red), drawn(glyph.SMALL_CROSS, white)),
  VerifiedIcon: drawing(filled(glyph.SEAL, COLORS.success1), drawn(glyph.SMALL_TICK, white)),
  ForwardGrey: line(COLORS.support4, glyph.CHEVRON_RIGHT),
  AlertGrey: disc(COLORS.grey.dark, glyph.EXCLAMATION),
  InfoRounded: disc(COLORS.accent5, glyph.LETTER_I),
  GreenOval: line(green, glyph.RING),
  AlertTriangle: line(amber, glyph.TRIANGLE + glyph.TRIANGLE_MARK),
  CircleRightSolid: disc(blue, glyph.ARROW_RIGHT),
} as const;

export type SvgIconName = keyof typeof SvgIcons;
