import { Header } from '../header/Header';
import { laterScreen } from '../laterScreen';
import type { Subject } from './subjects';

/** The page about a subject as a screen of its own; with a title it draws the title bar, too. */
export const comingNext = (subject: Subject, title?: string) =>
  laterScreen(async () => {
    const { ComingNextPage } = await import('./ComingNextPage');
    return () => (
      <>
        {title ? <Header title={title} /> : null}
        <ComingNextPage subject={subject} />
      </>
    );
  });
