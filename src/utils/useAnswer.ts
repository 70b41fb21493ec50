import { useEffect, useState } from 'react';

/** What a question that is asked once was answered; nothing until then. */
export function useAnswer<Answer>(ask: () => Promise<Answer>): Answer | undefined {
  const [answer, setAnswer] = useState<Answer>();
  useEffect(() => {
    let isWanted = true;
    void ask().then((given) => isWanted && setAnswer(() => given));
    return () => {
      isWanted = false;
    };
  }, [ask]);
  return answer;
}
