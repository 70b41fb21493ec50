/**
 * Holds the colours of modals and the two end states of their animation; closing swaps the states
 * of opening, so both cover the same range.
 */
export const MODAL_STYLES = { bg: '#1B2541' } as const;

export const PROMOTIONS_MODAL_STYLES = {
  linearGradient: ['rgba(0, 235, 168, 1)', 'rgba(100, 0, 101, 1)'],
} as const;

const HIDDEN = { opacity: 0, scale: 0.9 } as const;
const SHOWN = { opacity: 1, scale: 1 } as const;

export const MODAL_ANIMATION_IN = { from: HIDDEN, to: SHOWN } as const;
export const MODAL_ANIMATION_OUT = { from: SHOWN, to: HIDDEN } as const;
