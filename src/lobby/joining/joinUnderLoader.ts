import { showLoading } from '@/core/actions/loadingActions';
import ResourceController from '@/locale';
import { store } from '@/store';
import { beginJoin, type Join } from './runningJoin';

/** A join that holds the screen until it ends. The back button gives it up while that is possible. */
export function beginJoinUnderLoader(textKey: string): Join | undefined {
  const join = beginJoin();
  if (!join) return undefined;
  const hideLoader = () => void store.dispatch(showLoading(false));
  const text = ResourceController.get(textKey);
  void store.dispatch(showLoading(true, text, () => void (join.giveUp() && hideLoader())));
  return {
    ...join,
    end() {
      join.end();
      hideLoader();
    },
  };
}
