/*
 * Keeps one flag per table and animation type, shared through a single instance. A settlement
 * response from the engine bus raises the confetti flag; whoever plays the animation has to lower
 * it. The bus is heard only once getInstance has been called for the first time.
 */
import { EM_EVENTS, engineBus, type TableEvent } from '../../engine/eventBus';
import { TableFlags } from '../TableFlags';

export const LOTTIE_ANIMATION_TYPES = { scoreboardConfetti: 'scoreboardConfetti' } as const;
type AnimationType = keyof typeof LOTTIE_ANIMATION_TYPES;

/** Which tables still have an animation to play, so that each win is celebrated once. */
export class LottieAnimationController {
  private static instance?: LottieAnimationController;

  static getInstance(): LottieAnimationController {
    LottieAnimationController.instance ??= new LottieAnimationController();
    return LottieAnimationController.instance;
  }

  private readonly flags = new TableFlags();

  constructor() {
    // Passed without binding: the handler is an arrow function field, set before the constructor
    // body runs, so it keeps its this.
    engineBus.on(EM_EVENTS.processUIResponse, this.processUIResponse);
  }

  setControls(tableId: number, type: AnimationType, value: boolean) {
    this.flags.set(tableId, type, value);
  }

  getControls(tableId: number, type: AnimationType): boolean {
    return this.flags.get(tableId, type);
  }

  resetControls(tableId: number) {
    this.flags.reset(tableId);
  }

  processUIResponse = ({ tableId, data }: TableEvent) => {
    if (tableId && data.type === 'game_settlement_response') {
      this.setControls(tableId, LOTTIE_ANIMATION_TYPES.scoreboardConfetti, true);
    }
  };
}
