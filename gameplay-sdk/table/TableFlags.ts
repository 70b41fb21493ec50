/** Flags by name, kept apart for each table. A flag that was never set is down. */
export class TableFlags {
  private readonly flags: Record<number, Record<string, boolean>> = {};

  set(tableId: number, name: string, value: boolean) {
    this.flags[tableId] = { ...this.flags[tableId], [name]: value };
  }

  get(tableId: number, name: string): boolean {
    return this.flags[tableId]?.[name] ?? false;
  }

  reset(tableId: number) {
    delete this.flags[tableId];
  }
}
