import { drawing, drawn } from '@/ui/icons/drawing';
import * as glyph from '@/ui/icons/glyphs';
import { COLORS } from '@/ui/theme';

const golden = (path: string) => drawing(drawn(path, COLORS.secondary2));

/** The pages that are still to come, by what the player looks for on them. */
export const subjects = {
  help: {
    icon: golden(glyph.RING + glyph.QUESTION),
    title: 'We are here for you',
    text: 'Answers to common questions are coming here soon. Until then, give us a call.',
    canCall: true,
  },
} as const;

export type Subject = keyof typeof subjects;
