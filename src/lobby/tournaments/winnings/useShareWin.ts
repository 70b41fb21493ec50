import type { TournamentWin } from '@gameplay-sdk';
import { type RefObject, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import ResourceController, { formatText } from '@/locale';
import { share } from '@/platform/sharing';
import { captureView, releaseCapture } from '@/platform/viewCapture';
import { sharingReferralLink } from '@/referral/referralSharing';
import { useIsTestUser } from '@/store/useIsTestUser';

/** Invites friends by the player's own link; without one there is nothing to say. */
async function writeMessage(isTestUser: boolean): Promise<string> {
  const code = UserInfo.getInstance().getReferralCode();
  const link = code && (await sharingReferralLink(code));
  if (!link) return '';
  const key = `Tournament.Text.WinningsReferralMessage${isTestUser ? 'RuvaRozo' : ''}`;
  return formatText(ResourceController.get(key), link, code);
}

/** Sends a picture of a win to friends. It is drawn once, and kept as long as the win is on screen. */
export function useShareWin(
  tournamentId: number,
  { amount, amountString }: TournamentWin,
  view: RefObject<View | null>,
) {
  const isTestUser = useIsTestUser();
  const [isDrawn, setIsDrawn] = useState(false);
  const picture = useRef('');
  const lastShare = useRef<Promise<void>>(undefined);

  // The link takes a while the first time, and a browser shares only just after a tap.
  useEffect(() => void writeMessage(isTestUser), [isTestUser]);
  useEffect(
    () => () => {
      void Promise.resolve(lastShare.current).then(() => {
        if (picture.current) releaseCapture(picture.current);
      });
    },
    [],
  );

  const send = async () => {
    try {
      picture.current ||= await captureView(view, { format: 'png', quality: 0.8 });
      setIsDrawn(true);
      const message = await writeMessage(isTestUser);
      const outcome = await share({ title: '', message, image: picture.current });
      if (outcome !== 'shared') return;
      const { TournamentMessageShared } = ANALYTIC_EVENTS.MixPanel;
      tellMixPanel(TournamentMessageShared, {
        tournamentID: tournamentId,
        reward: `${amountString} + ${amount}`,
      });
    } catch (error) {
      Logger.write('TournamentWinnerView, inside catch block shareWinningCard', error);
      ToastMessage({ message: ResourceController.get('Global.Text.GenericError') });
    }
  };
  return {
    isDrawn,
    shareWin: () => {
      lastShare.current = send();
    },
  };
}
