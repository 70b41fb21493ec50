import type { SplitRecord } from '../connection/messages';

/** The offer to share the prize of a six-player pool game. */
export type SplitStateData = Pick<
  SplitRecord,
  'splitRejected' | 'splitRejectedMessage' | 'splitData'
>;

export const initialSplitState = (): SplitStateData => ({
  splitRejected: false,
  splitRejectedMessage: '',
  splitData: [],
});
