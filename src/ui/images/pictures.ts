import type { ImageRequireSource } from 'react-native';

/** A table of packaged pictures whose names the type checker knows. */
export const pictures = <Name extends string>(
  table: Record<Name, ImageRequireSource>,
): Readonly<Record<Name, ImageRequireSource>> => table;

/** Several tables as one. Copying their pictures would load them all. */
export const oneTable = <First, Second, Third>(
  ...tables: [First, Second, Third]
): First & Second & Third =>
  Object.defineProperties(
    {} as First & Second & Third,
    Object.assign({}, ...tables.map(Object.getOwnPropertyDescriptors)),
  );
