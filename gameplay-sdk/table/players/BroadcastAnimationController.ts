import { EM_EVENTS, engineBus, type TableEvent } from '../../engine/eventBus';
import {
  REQUESTS_FOR_RUNNING_PLAYER_ANIMATION,
  SHOULD_RUN_PLAYER_ANIMATION,
} from '../../foundation/constants/gameplayEvents';
import { TableFlags } from '../TableFlags';

/**
 * Tells news from a table that has only come on screen: the passing of the turn is animated when the
 * game server has just reported it.
 */
export class BroadcastAnimationController {
  private static instance?: BroadcastAnimationController;

  static getInstance(): BroadcastAnimationController {
    BroadcastAnimationController.instance ??= new BroadcastAnimationController();
    return BroadcastAnimationController.instance;
  }

  private readonly flags = new TableFlags();

  constructor() {
    engineBus.on(EM_EVENTS.processUIResponse, this.processUIResponses);
  }

  getControls(tableId: number, name: string): boolean {
    return this.flags.get(tableId, name);
  }

  /** For a table that comes on screen: what happened there meanwhile is not replayed. */
  resetAnimationControls(tableId: number) {
    this.flags.reset(tableId);
  }

  processUIResponses = ({ tableId, data }: TableEvent) => {
    if (tableId && REQUESTS_FOR_RUNNING_PLAYER_ANIMATION.includes(data.type)) {
      this.flags.set(tableId, SHOULD_RUN_PLAYER_ANIMATION, true);
    }
  };
}
