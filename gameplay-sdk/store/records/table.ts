import type { SplitShare } from '../../engine/connection/messages';
import type { PickCardSource } from '../../engine/protocol/enums';
import type { LabelSkin } from '../../foundation/constants/display';
import type { PlayerWinStatus, RematchVisibility } from '../../foundation/constants/postGame';

export interface AlertMessage {
  labelSkin: LabelSkin;
  image: unknown;
  /** How long it shows, in milliseconds. */
  baseTime: number;
  message: string;
  alertCode: number;
}

/** A measured rectangle, in its parent and on the page. */
export interface ViewCoordinates {
  x: number;
  y: number;
  height: number;
  width: number;
  pageX: number;
  pageY: number;
}

export interface LeaveTableDialog {
  showLeaveTableDialog: boolean;
  leaveTableMessage: string;
  leaveTableHeading: string;
}

export interface ScoreWindowInfo {
  showInfo: boolean;
  infoContent: unknown;
}

/** What a table's screens show, apart from what the server says. */
export interface UiTable {
  alertMessage: AlertMessage;
  tossWinnerAnnounced: boolean;
  /** Where the players sit, by user id. */
  playerViewCoordinates: Record<string, ViewCoordinates>;
  pickCardSource: PickCardSource;
  pickedCardId: string;
  scoreWindowVisibility: boolean;
  splitScreenVisibility: boolean;
  isEliminatedFromPoolGame: boolean;
  isCardMeldsVisible: boolean;
  isShowModalVisible: boolean;
  isPlayerMeOnTable: boolean;
  isRejoinVisible: boolean;
  isRebuyVisible: boolean;
  rematchVisibility: RematchVisibility;
  /** The player has said yes, and waits for the opponent. */
  hasAcceptedRematch: boolean;
  isRematchRequestExpired: boolean;
  mySplitData: SplitShare;
  isSplitRejected: boolean;
  leaveTableDialog: LeaveTableDialog;
  privateTable: { showInviteModal: boolean; tableToken: string };
  showLeaveTableMenu: boolean;
  showHamburger: boolean;
  showQuests: boolean;
  hasEveryoneDeclared: boolean;
  scoreWindowInfoContent: ScoreWindowInfo;
  isPrizeStructureVisible: boolean;
  isTableHistoryVisible: boolean;
  playerWinStatus: PlayerWinStatus;
  isUpsellVisible: boolean;
  isSplitControlVisible: boolean;
}

/** A player's seat; empty fields until the server has told who sits there. */
export type SeatRecord = Partial<{
  id: number;
  displayName: string;
  state: string;
  amount: number;
  given: number;
  position: number;
}>;
export type PlayerMeAndRestPlayers = [me: SeatRecord, others: SeatRecord[]];

export interface GameplaySystemSettings {
  soundEnabled: boolean;
  vibrateEnabledByUser: boolean;
}

export interface BrandModalInfo {
  isVisible: boolean;
  type?: string;
  playerUserId?: number;
}
