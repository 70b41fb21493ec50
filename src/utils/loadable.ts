/** A part of the app with code of its own. `now` holds the part once it has been loaded. */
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
