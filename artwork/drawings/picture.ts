import { clip, put, rect, svg } from '../svg';

/** Drawings by the path of their file below src/assets, without its ending. */
export type Drawings = Readonly<Record<string, string>>;

export const inFolder = (folder: string, drawings: Drawings): Drawings =>
  Object.fromEntries(
    Object.entries(drawings).map(([name, drawing]) => [`${folder}/${name}`, drawing]),
  );

/** A square picture of a drawing that fills a field of 100 by 100. */
export const icon = (content: string, size = 24) =>
  svg({ width: size, height: size }, put(content, size / 2, size / 2, size));

/** A picture in layout units, cut at its edges. */
export const scene = (width: number, height: number, content: string, density = 3) =>
  svg({ width, height, density }, clip(rect(0, 0, width, height), content));
