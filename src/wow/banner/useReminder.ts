import { useEffect, useState } from 'react';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { serverNow } from '@/foundation/serverClock';
import { reportToEvent } from '../eventState';
import { getASWowReminder, setASWowReminder } from '../wowReminder';

/** Whether the player will hear of the event before it starts. The servers learn of the wish from its report. */
export function useReminder(until = 0) {
  const [isSet, setIsSet] = useState(false);
  useEffect(() => {
    let isHere = true;
    void getASWowReminder().then((stored) => {
      if (isHere && stored >= serverNow()) setIsSet(true);
    });
    return () => {
      isHere = false;
    };
  }, []);
  const set = () => {
    void setASWowReminder(until);
    setIsSet(true);
    reportToEvent(ANALYTIC_EVENTS.MixPanel.wowGetNotifiedCtaClicked);
  };
  return { isSet, set };
}
