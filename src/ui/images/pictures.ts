import type { ImageSourcePropType } from 'react-native';

/** A table of packaged pictures whose names the type checker knows. */
export const pictures = <Name extends string>(
  table: Record<Name, ImageSourcePropType>,
): Readonly<Record<Name, ImageSourcePropType>> => table;
