import { useEffect, useState } from 'react';
import type { Loadable } from './loadable';

/** What a question that is asked once was answered, at once where that is known; nothing until then. */
export function useAnswer<Answer>(ask: Loadable<Answer>): Answer | undefined {
  const [answer, setAnswer] = useState(() => ask.now);
  useEffect(() => {
    let isWanted = true;
    void ask().then((given) => isWanted && setAnswer(() => given));
    return () => {
      isWanted = false;
    };
  }, [ask]);
  return answer;
}
