import type { SharedValue } from 'react-native-reanimated';

/** How far the cards of one hand have slid aside for the card that is being dragged. */
export class CardShiftState {
  private shiftMap = new Map<string, number>();
  private isPanInProgress = false;

  setShift(key: string, shift: number) {
    this.shiftMap.set(key, shift);
  }

  getShift(key: string): number {
    return this.shiftMap.get(key) ?? 0;
  }

  resetShift() {
    this.shiftMap.clear();
  }

  setIsPanInProgress(isPanInProgress: boolean) {
    this.isPanInProgress = isPanInProgress;
  }

  getIsPanInProgress(): boolean {
    return this.isPanInProgress;
  }
}

/** What the cards of one hand share while they are moved. */
export interface HandInPlay {
  tableId: number;
  shifts: CardShiftState;
  /** The key of the card that a finger moves: only one at a time. */
  movedKey: SharedValue<string>;
}
