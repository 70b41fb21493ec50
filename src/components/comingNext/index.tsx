import { laterScreen } from '../laterScreen';
import type { Subject } from './subjects';

/** The page about a subject as a screen of its own. */
export const comingNext = (subject: Subject) =>
  laterScreen(async () => {
    const { ComingNextPage } = await import('./ComingNextPage');
    return () => <ComingNextPage subject={subject} />;
  });
