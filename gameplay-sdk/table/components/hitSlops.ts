/*
 * Gives small controls a touch area larger than what is drawn, as insets looked up by the
 * control's name. Most are multiples of the shared sizes, while the bubble's follow the height of
 * the controls: 0.4 of it to each side, but 0.2 above and below.
 */
import type { Insets } from 'react-native';
import { CONTROLS_HEIGHT } from '../../foundation/constants/layout';
import { SIZES } from '../../foundation/constants/style';

const onEverySide = (inset: number) => ({ top: inset, left: inset, right: inset, bottom: inset });
const beside = { top: 0, left: 0, right: SIZES.s_60, bottom: 0 };
/**
 * Spread first in an entry, so that the sides named after it replace its zeros; spread last, it
 * would wipe them out.
 */
const none = onEverySide(0);

/** How far beyond its edges a small control still takes a touch. */
export const hitSlops = {
  startGame: beside,
  closeScoreWindow: { ...none, bottom: SIZES.s_16 },
  closeModalWindow: { top: SIZES.s_4, left: SIZES.s_20, right: SIZES.s_10, bottom: SIZES.s_20 },
  seeInvalidBestDeclaration: {
    top: SIZES.s_9,
    left: SIZES.s_4,
    right: SIZES.s_4,
    bottom: SIZES.s_9,
  },
  gameRoomLobbyTab: onEverySide(SIZES.s_12),
  gameCTA: beside,
  gameBubble: {
    top: 0.2 * CONTROLS_HEIGHT,
    left: 0.4 * CONTROLS_HEIGHT,
    right: 0.4 * CONTROLS_HEIGHT,
    bottom: 0.2 * CONTROLS_HEIGHT,
  },
  rngCertificateUpArrow: { ...none, bottom: SIZES.s_40 },
  rngCertificateTag: { ...none, top: SIZES.s_10, bottom: SIZES.s_10 },
  closeScoreWindowInfo: onEverySide(SIZES.s_6),
  withdrawTournament: onEverySide(SIZES.s_20),
  playCashGame: onEverySide(SIZES.s_6),
  gameSortButton: onEverySide(SIZES.s_10),
} as const satisfies Record<string, Insets>;
