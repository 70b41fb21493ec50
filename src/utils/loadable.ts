/** What takes a moment to come, like a part of the app. `now` holds it once it is there. */
export interface Loadable<Part> {
  (): Promise<Part>;
  now?: Part;
}

export function loadable<Part>(load: () => Promise<Part>): Loadable<Part> {
  const part: Loadable<Part> = async () => {
    part.now = await load();
    return part.now;
  };
  return part;
}
