import ResourceController from '@/locale';
import { coverApp } from '@/utils/underLoader';
import { beginJoin, type Join } from './runningJoin';

/** A join that holds the screen until it ends. The back button gives it up while that is possible. */
export function beginJoinUnderLoader(textKey: string): Join | undefined {
  const join = beginJoin();
  if (!join) return undefined;
  const text = ResourceController.get(textKey);
  const uncover = coverApp(text, () => void (join.giveUp() && uncover()));
  return {
    ...join,
    end() {
      join.end();
      uncover();
    },
  };
}
