import { useState } from 'react';
import { dateFormats } from '@/constants/dates';
import { MILLISEC_IN_A_DAY } from '@/constants/timing';
import type { CountdownFormat } from '@/foundation/countdown';
import { serverNow } from '@/foundation/serverClock';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { Text, type TextProps } from '@/ui/Text';
import { formatLastDay } from '@/utils/time';
import { refreshAtEnd } from '../refreshBanners';

interface EndTimeProps
  extends Pick<TextProps, 'style' | 'weight'>,
    Pick<CountdownFormat, 'labels'> {
  /** Milliseconds since 1970. */
  end: number;
  onEnd?: (end: number) => void;
}

/** The time that is left in the last day before an end; until then its date. */
export function EndTime({ end, ...rest }: EndTimeProps) {
  if (end - serverNow() < MILLISEC_IN_A_DAY) return <TimeLeft end={end} {...rest} />;
  const { style, weight } = rest;
  return (
    <Text style={style} weight={weight}>
      {formatLastDay(end, dateFormats.MMMDD)}
    </Text>
  );
}

/** Counts down to an end, however far it is. */
export function TimeLeft(props: EndTimeProps) {
  return <Countdown key={props.end} {...props} />;
}

function Countdown({ end, onEnd = refreshAtEnd, ...rest }: EndTimeProps) {
  // Of an end that has passed before it was shown, nobody expects news.
  const [isAhead] = useState(() => end > serverNow());
  return <CountdownDisplay {...rest} end={end} onEnd={isAhead ? () => onEnd(end) : undefined} />;
}
