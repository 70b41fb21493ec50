/** Who would pop up over a screen, and whether somebody does. Each registers and waits a moment for others. */
export class ElementTurns {
  protected readonly priority_map = new Map<string, number>();
  protected isAnyGUIElementVisible = false;
  private readonly disability_map = new Map<string, boolean>();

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

  /** Ends the contest: whoever else took part has to register again. */
  handleSuccessfulShowOfGUIElement(): void {
    this.priority_map.clear();
    this.isAnyGUIElementVisible = false;
  }

  getIsAnyGUIElementVisible(): boolean {
    return this.isAnyGUIElementVisible;
  }

  protected get highestPriority(): number {
    return Math.max(...this.priority_map.values());
  }
}
