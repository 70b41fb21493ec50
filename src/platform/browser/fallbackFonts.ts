/**
 * What Barlow lacks. Left to itself, a browser on Linux takes a font that has only some letters of a
 * script, and draws boxes for the others.
 */
export const fallbackFonts = `${['Devanagari', 'Telugu', 'Tamil', 'Kannada', 'Malayalam']
  .map((script) => `'Noto Sans ${script}'`)
  .join(', ')}, Indian, sans-serif`;
