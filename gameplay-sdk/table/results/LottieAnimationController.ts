import { EM_EVENTS, engineBus, type TableEvent } from '../../engine/eventBus';
import { TableControls } from '../logic/TableControls';

export const LOTTIE_ANIMATION_TYPES = { scoreboardConfetti: 'scoreboardConfetti' } as const;
type AnimationType = keyof typeof LOTTIE_ANIMATION_TYPES;

/** Which tables still have an animation to play, so that each win is celebrated once. */
export class LottieAnimationController {
  private static instance?: LottieAnimationController;

  static getInstance(): LottieAnimationController {
    LottieAnimationController.instance ??= new LottieAnimationController();
    return LottieAnimationController.instance;
  }

  private readonly controls = new TableControls();

  constructor() {
    engineBus.on(EM_EVENTS.processUIResponse, this.processUIResponse);
  }

  setControls(tableId: number, type: AnimationType, value: boolean) {
    this.controls.setControls(tableId, type, value);
  }

  getControls(tableId: number, type: AnimationType): boolean {
    return this.controls.getControls(tableId, type);
  }

  resetControls(tableId: number) {
    this.controls.resetControls(tableId);
  }

  processUIResponse = ({ tableId, data }: TableEvent) => {
    if (tableId && data.type === 'game_settlement_response') {
      this.setControls(tableId, LOTTIE_ANIMATION_TYPES.scoreboardConfetti, true);
    }
  };
}
