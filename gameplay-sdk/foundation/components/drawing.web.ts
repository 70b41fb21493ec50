import { fallbackFonts } from '@/platform/browser/fallbackFonts';

/** For what the typeface lacks, such as Hindi's letters, and until it has arrived. */
export const withFallback = (fontFamily: string): string => `${fontFamily}, ${fallbackFonts}`;

/** For a screen reader, the elements with these ids lie in this one, wherever they are drawn. */
export const owning = (ids: readonly string[]): object => ({ 'aria-owns': ids });
