import { useMemo } from 'react';
import { ResourceController } from './instance';

/** Turns a record of locale keys into the same record of texts. */
export function useResourceController<Field extends string>(
  keys: Readonly<Record<Field, string>>,
  _source?: string,
): Record<Field, string> {
  return useMemo(() => {
    const texts = Object.entries<string>(keys).map(([field, key]) => [
      field,
      ResourceController.get(key),
    ]);
    return Object.fromEntries(texts) as Record<Field, string>;
  }, [keys]);
}
