/*
 * Turns the event's state in the store into the props of one WowHeaderCard. Before and during the
 * event the counter runs to the end of the phase; afterwards it runs to the next start, if there
 * is one. When a countdown ends, the event is asked to refresh, and the header changes once the
 * store holds another state. The reminder is shared by the phases before and after the event.
 */
import { MILLISEC_IN_A_MIN, MILLISEC_IN_AN_HOUR } from '@/constants/timing';
import { WOW_STATES } from '@/constants/wow';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { appImages } from '@/ui/images/appImages';
import { eventImages } from '@/ui/images/eventImages';
import {
  WOW_LIVE_GRADIENT_COLORS,
  WOW_POSTLIVE_GRADIENT_COLORS,
  WOW_PRELIVE_GRADIENT_COLORS,
} from '@/ui/theme';
import { modifyToWeekdayTimeFormat } from '@/utils/time';
import { nextPhaseAt, refreshAtPhaseEnd } from '../eventPhases';
import { useReminder } from './useReminder';
import { WowHeaderCard } from './WowHeaderCard';

const textKeys = {
  preLiveHeader: 'Wow.PreLive.Header',
  preLiveCounter: 'Wow.PreLive.Counter',
  preLiveReminder: 'Wow.PreLive.Reminder',
  liveHeader: 'Wow.Live.Header',
  liveCounter: 'Wow.Live.Counter',
  liveReminder: 'Wow.Live.Reminder',
  postLiveHeader: 'Wow.PostLive.Header',
  postLiveCounter: 'Wow.PostLive.Counter',
  postLiveReminder: 'Wow.PostLive.Reminder',
  nextWeek: 'Wow.PostLive.Reminder.SubText',
  nextEvent: 'HOF.PostLive.Counter',
  reminderSet: 'Wow.Text.ReminderSet',
} as const;

/**
 * Kept outside the component, so that each render hands over the same array.
 */
const units = ['day', 'hour', 'minute', 'second'] as const;

/** Players are reminded so long before the start. */
const REMINDED_BEFORE = MILLISEC_IN_AN_HOUR / 2;

/** When the event runs, how long that takes, and a reminder of it. */
export function WowHeaderContent() {
  const texts = useResourceController(textKeys);
  const event = useAppSelector((state) => state.wowStateReducer.wowState);
  const { wowState, startDateTimestamp, endDateTimestamp, postLiveHoursTimestamp } = event;
  const isOver = wowState === WOW_STATES.postLive;
  const reminder = useReminder(isOver ? postLiveHoursTimestamp : endDateTimestamp);

  // An event that ends at midnight shows the day that is over then.
  const lastMinute = endDateTimestamp && endDateTimestamp - MILLISEC_IN_A_MIN;
  // An end at 00:00 on Monday gives a last minute of 23:59 on Sunday, so the range closes with
  // Sunday.
  const range = [startDateTimestamp, lastMinute].map(modifyToWeekdayTimeFormat).join(' - ');
  // The next phase is worked out when the countdown ends, not when it is drawn.
  const countdown = (end: number) => (
    <CountdownDisplay
      end={end}
      onEnd={() => refreshAtPhaseEnd(nextPhaseAt(event))}
      units={units}
      labels="letters"
    />
  );
  // A start at 18:00 gives 17:30. A missing start stays as it is, so no time is reckoned from
  // nothing.
  const remindedAt = startDateTimestamp && startDateTimestamp - REMINDED_BEFORE;
  // Once the reminder is set the pill has no onPress, so a further tap neither stores nor reports
  // it again. The text below then tells the time of the reminder, or the offer's own text if that
  // time comes out empty.
  const reminderPill = (offer: string, offerSubText?: string) =>
    reminder.isSet
      ? {
          image: appImages.whiteTickGreenBg,
          text: texts.reminderSet,
          subText: modifyToWeekdayTimeFormat(remindedAt) || offerSubText,
        }
      : {
          image: eventImages.reminder,
          text: offer,
          subText: offerSubText,
          onPress: reminder.set,
        };

  switch (wowState) {
    // Without an end of the phase the counter stays empty, while heading and pill still show.
    case WOW_STATES.preLive:
      return (
        <WowHeaderCard
          heading={`${texts.preLiveHeader} • ${range}`}
          colors={WOW_PRELIVE_GRADIENT_COLORS}
          counterHeading={texts.preLiveCounter}
          counter={event.phaseEndsAt ? countdown(event.phaseEndsAt) : null}
          isLit
          pill={reminderPill(texts.preLiveReminder)}
        />
      );
    // This pill only tells that the event runs, so it gets no onPress.
    case WOW_STATES.live:
      return (
        <WowHeaderCard
          heading={`${texts.liveHeader} • ${range}`}
          colors={WOW_LIVE_GRADIENT_COLORS}
          counterHeading={texts.liveCounter}
          counter={event.phaseEndsAt ? countdown(event.phaseEndsAt) : null}
          isLit
          pill={{ image: eventImages.wowLive, isWide: true, text: texts.liveReminder }}
        />
      );
    // A reminder set here is stored with postLiveHoursTimestamp, as the end of this event has
    // passed.
    case WOW_STATES.postLive: {
      // Above zero, it gives the card a countdown and its light. At zero the card shows the expiry
      // time as plain text and stays unlit.
      const nextStart = nextPhaseAt(event);
      return (
        <WowHeaderCard
          heading={`${texts.postLiveHeader} • ${range}`}
          colors={WOW_POSTLIVE_GRADIENT_COLORS}
          counterHeading={nextStart ? texts.nextEvent : texts.postLiveCounter}
          counter={nextStart ? countdown(nextStart) : modifyToWeekdayTimeFormat(event.expiryTime)}
          isLit={nextStart > 0}
          pill={reminderPill(texts.postLiveReminder, texts.nextWeek)}
        />
      );
    }
    // A state that is none of the three draws no header at all.
    default:
      return null;
  }
}
