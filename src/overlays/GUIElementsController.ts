/**
 * Lets one tooltip or popup show at a time; of those that wait, the one with the highest priority.
 * Each element registers, waits a moment, asks, and must tell when it has closed.
 */
export class GUIElementsController {
  private static instance?: GUIElementsController;

  static getInstance(): GUIElementsController {
    GUIElementsController.instance ??= new GUIElementsController();
    return GUIElementsController.instance;
  }

  private readonly disability_map = new Map<string, boolean>();
  private readonly priority_map = new Map<string, number>();
  private isAnyGUIElementVisible = false;

  /** Marks an element as dealt with for this run of the app. */
  setGUIElementDisability(id: string, isDisabled: boolean): void {
    this.disability_map.set(id, isDisabled);
  }

  getGUIElementDisability(id: string): boolean {
    return this.disability_map.get(id) ?? false;
  }

  registerGUIElement(id: string, priority = 0): void {
    this.priority_map.set(id, priority);
  }

  deRegisterGUIElement(id: string): void {
    this.priority_map.delete(id);
  }

  /** A yes takes the screen until `handleSuccessfulShowOfGUIElement`. */
  canShowGUIElement(priority: number): boolean {
    const highest = Math.max(...this.priority_map.values());
    if (this.isAnyGUIElementVisible || highest !== priority) return false;
    this.isAnyGUIElementVisible = true;
    return true;
  }

  /** The element that was shown has closed. Whoever still waits has to register again. */
  handleSuccessfulShowOfGUIElement(): void {
    this.priority_map.clear();
    this.isAnyGUIElementVisible = false;
  }

  getIsAnyGUIElementVisible(): boolean {
    return this.isAnyGUIElementVisible;
  }
}
