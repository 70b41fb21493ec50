import { TOOLTIP_ACTIONS } from '../foundation/constants/actionTypes';
import type { Tooltip } from './records/overlays';
import { dispatchToStore } from './storeHolder';

/** What is not given stays as it was. */
export const updateTooltipProperties = (properties: Partial<Tooltip>) =>
  dispatchToStore(TOOLTIP_ACTIONS.updateTooltip, properties);

/** Hides the tooltip. */
export const resetTooltipState = () => dispatchToStore(TOOLTIP_ACTIONS.resetTooltip, undefined);
