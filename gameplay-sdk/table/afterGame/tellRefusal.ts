import { type Failure, isCutOff } from '../../engine/connection/failures';
import { getTableStateData } from '../../store/selectors/tables';
import { explainRefusal } from '../modals/notices/explainRefusal';

/**
 * Tells why the server did not take an answer to an offer. The offer stays open, for whoever can mend the
 * cause in time. Of an answer that got lost the table tells what became of it.
 */
export function tellRefusal(tableId: number, failure: Failure | null) {
  if (failure === null || isCutOff(failure)) return;
  const isPracticeGame = getTableStateData(tableId).common?.isPracticeGame;
  explainRefusal(typeof failure === 'object' ? failure : null, !isPracticeGame);
}
