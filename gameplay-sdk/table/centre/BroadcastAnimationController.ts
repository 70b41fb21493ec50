import { EM_EVENTS, engineBus, type TableEvent } from '../../engine/eventBus';
import {
  REQUESTS_FOR_RUNNING_PLAYER_ANIMATION,
  SHOULD_RUN_PLAYER_ANIMATION,
} from '../../foundation/constants/gameplayEvents';
import { TableControls } from '../logic/TableControls';

export type BroadcastMove = 'pickb_response' | 'discardb_response' | 'finishb_response';
const MOVES: readonly string[] = [
  'pickb_response',
  'discardb_response',
  'finishb_response',
] satisfies BroadcastMove[];

/**
 * Tells news from a table that was merely read again: the others' moves and the passing of the turn
 * are animated only when the game server has just reported them.
 */
export class BroadcastAnimationController {
  private static instance?: BroadcastAnimationController;

  static getInstance(): BroadcastAnimationController {
    BroadcastAnimationController.instance ??= new BroadcastAnimationController();
    return BroadcastAnimationController.instance;
  }

  private readonly flags = new TableControls();

  constructor() {
    engineBus.on(EM_EVENTS.processUIResponse, this.processUIResponses);
  }

  setControls(tableId: number, name: string, value: boolean) {
    this.flags.setControls(tableId, name, value);
  }

  getControls(tableId: number, name: string): boolean {
    return this.flags.getControls(tableId, name);
  }

  /** For a table that comes on screen: what happened there meanwhile is not replayed. */
  resetAnimationControls(tableId: number) {
    this.flags.resetControls(tableId);
  }

  /** Lowers the flag of a move, so that it is animated once. */
  takeMove(tableId: number, move: BroadcastMove): boolean {
    const isNew = this.getControls(tableId, move);
    if (isNew) this.setControls(tableId, move, false);
    return isNew;
  }

  processUIResponses = ({ tableId, data }: TableEvent) => {
    if (!tableId) return;
    if (MOVES.includes(data.type)) this.setControls(tableId, data.type, true);
    if (REQUESTS_FOR_RUNNING_PLAYER_ANIMATION.includes(data.type)) {
      this.setControls(tableId, SHOULD_RUN_PLAYER_ANIMATION, true);
    }
  };
}
