/** Flags by name, kept apart for each table. A flag that was never set is down. */
export class TableControls {
  private controls: Readonly<Record<string, Readonly<Record<string, boolean>>>> = {};

  setControls(tableId: number, name: string, value: boolean) {
    this.controls = { ...this.controls, [tableId]: { ...this.controls[tableId], [name]: value } };
  }

  getControls(tableId: number, name: string): boolean {
    return this.controls[tableId]?.[name] ?? false;
  }

  resetControls(tableId: number) {
    this.controls = { ...this.controls, [tableId]: {} };
  }
}
