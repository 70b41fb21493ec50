import type { ImageRequireSource } from 'react-native';

/** A table of packaged pictures whose names the type checker knows. */
export const pictures = <Name extends string>(
  table: Record<Name, ImageRequireSource>,
): Readonly<Record<Name, ImageRequireSource>> => table;
