import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { getCurrentTournamentFilter } from '../../../store/selectors/lobby';

/** Tells the engagement service what was done with a tournament. */
export const engage = (event: string, properties: Record<string, unknown>) =>
  recordEvent(event, { ...properties, filterType: getCurrentTournamentFilter()?.filterType });
