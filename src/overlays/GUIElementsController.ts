import { ElementTurns } from '@/foundation/ElementTurns';

/**
 * Lets one tooltip or popup show at a time; of those that wait, the one with the highest priority. It
 * must tell when it has closed.
 */
export class GUIElementsController extends ElementTurns {
  private static instance?: GUIElementsController;

  static getInstance(): GUIElementsController {
    GUIElementsController.instance ??= new GUIElementsController();
    return GUIElementsController.instance;
  }

  /** A yes takes the screen until `handleSuccessfulShowOfGUIElement`. */
  canShowGUIElement(priority: number): boolean {
    if (this.isAnyGUIElementVisible || this.highestPriority !== priority) return false;
    this.isAnyGUIElementVisible = true;
    return true;
  }
}
