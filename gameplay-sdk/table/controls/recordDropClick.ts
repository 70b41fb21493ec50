import {
  MIXPANEL_EVENTS_PROPERTIES,
  MIXPANEL_EVENTS_VALUE_CONSTANTS,
} from '../../foundation/analytics/names';
import { getTableStateData } from '../../store/selectors/tables';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';

const { clickFrom, buttonClicked, pointsValueOfDrop, Response } = MIXPANEL_EVENTS_PROPERTIES;
const { drop, autoDrop, close, dropAndMove, no } = MIXPANEL_EVENTS_VALUE_CONSTANTS;

const CLICKS = {
  drop: ['DropButtonClicked', { [clickFrom]: drop, [buttonClicked]: drop }],
  closeDrop: ['DropPopupClicked', { [clickFrom]: close, [buttonClicked]: close }],
  confirmDrop: ['DropPopupClicked', { [clickFrom]: drop, [buttonClicked]: dropAndMove }],
  autoDrop: ['DropButtonClicked', { [clickFrom]: autoDrop, [buttonClicked]: autoDrop }],
  closeAutoDrop: [
    'DropPopupClicked',
    { [clickFrom]: autoDrop, [buttonClicked]: close, [Response]: no },
  ],
  confirmAutoDrop: ['DropPopupClicked', { [clickFrom]: autoDrop, [buttonClicked]: 'DROP' }],
  confirmAutoDropAndMove: [
    'DropPopupClicked',
    { [clickFrom]: autoDrop, [buttonClicked]: 'DROP AND MOVE' },
  ],
} as const;

export function recordDropClick(tableId: number, click: keyof typeof CLICKS) {
  const [event, properties] = CLICKS[click];
  const points = getTableStateData(tableId).common?.playerMetaData.expectedDropPoints;
  recordMixpanelEvent(event, { ...properties, [pointsValueOfDrop]: points });
}
