import ResourceController from '@/locale';
import { coverApp } from '@/utils/underLoader';
import { beginJoin, type Join } from './runningJoin';

/** A join that holds the screen until it ends. The back button gives it up while that is possible. */
export function beginJoinUnderLoader(textKey: string): Join | undefined {
  const join = beginJoin();
  if (!join) return undefined;
  const text = ResourceController.get(textKey);
  let uncover = coverApp(text, () => void (join.giveUp() && uncover()));
  return {
    ...join,
    askForSeat() {
      const isAsked = join.askForSeat();
      if (isAsked) {
        // From here on there is no way back, and the loader shows none.
        const uncoverBefore = uncover;
        uncover = coverApp(text);
        uncoverBefore();
      }
      return isAsked;
    },
    end() {
      join.end();
      uncover();
    },
  };
}
