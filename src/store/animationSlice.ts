import type { AnimationDocument, AnimationName } from '@/core/records/animations';
import { apiSlice } from './apiSlice';

/** One downloaded animation, held until the app starts again. */
export const animationSlice = <Name extends string>(request: AnimationName, name: Name) =>
  apiSlice(request, {
    loading: `${name}Loading` as `${Name}Loading`,
    data: name,
    errors: `${name}Errors` as `${Name}Errors`,
    initial: null as AnimationDocument | null,
    asItCame: true,
  });
