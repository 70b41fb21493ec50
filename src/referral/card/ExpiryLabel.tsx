/*
 * Turns the end of a referral into a pill whose wording depends on the time left by the server's
 * clock. Only the last day has a running countdown.
 */
import { useReducer } from 'react';
import { CURRENT_TIME } from '@/constants/dates';
import { TIMESTAMPS } from '@/constants/timing';
import { serverNow } from '@/foundation/serverClock';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { CountdownDisplay } from '@/ui/CountdownDisplay';
import { noop } from '@/utils/callbacks';
import { getPastTimeDiff } from '@/utils/time';
import { getMyReferralInvites } from '../referralApi';
import { Pill, pillText } from './Pill';
import { lastDay } from './texts';

const textKeys = {
  expiresIn: 'Referral.status.ExpiresIn',
  expiresOn: 'Referral.Text.ExpiresOn',
  expired: 'Referral.Text.Expired',
  expiredOn: 'Referral.Text.ExpiredOn',
} as const;

/** When a referral runs out or has run out; to the second on its last day. */
export function ExpiryLabel({ end }: { end: string }) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  const left = Date.parse(end) - serverNow();
  // Has to come before the check for left <= 0, which would match as well. An end 30 hours ago
  // shows its date; one 2 hours ago shows how long it has been.
  if (left <= -TIMESTAMPS.HOURS_24) return <Pill text={`${texts.expiredOn} ${lastDay(end)}`} />;
  if (left <= 0) {
    return <Pill text={`${texts.expired} ${getPastTimeDiff(end, CURRENT_TIME)}`} />;
  }
  // Exactly 24 hours still shows the date, so the countdown covers less than that.
  if (left >= TIMESTAMPS.HOURS_24) return <Pill text={`${texts.expiresOn} ${lastDay(end)}`} />;
  // Drawing again works out left anew, so the label can change before the reply with the fresh
  // invitations arrives.
  const refresh = () => {
    drawAgain();
    dispatch(getMyReferralInvites()).catch(noop);
  };
  return (
    <Pill text={texts.expiresIn}>
      <CountdownDisplay end={Date.parse(end)} onEnd={refresh} style={pillText} />
    </Pill>
  );
}
