import { drawing, drawn } from '@/ui/icons/drawing';
import * as glyph from '@/ui/icons/glyphs';
import { COLORS } from '@/ui/theme';

const golden = (path: string) => drawing(drawn(path, COLORS.secondary2));

/** The pages that are still to come, by what the player looks for on them. */
export const subjects = {
  event: {
    icon: golden(glyph.GEM),
    title: 'The big event',
    text: 'Its games, prizes and winners will be here soon.',
  },
} as const;

export type Subject = keyof typeof subjects;
