/*
 * Offers a row of icons, one for each way in which the invitation can be sent from this phone. Two
 * things load on their own: which apps are there, and what the host writes for this code. A tap
 * brings them together: it records the way and shares the message, or shows an error when no
 * invitation has come. The window is closed after either.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showToast } from '@/platform/toast';
import { SocialIcons } from '../../../foundation/assets';
import { SIZES } from '../../../foundation/constants/style';
import { TOAST_DURATIONS } from '../../../foundation/constants/uiTimes';
import { getSDKCallbacks } from '../../../foundation/hostCallbacks';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { Logger } from '../../../foundation/logger';
import { IconButton } from '../../components/IconButton';
import { type InviteMode, recordInvitation } from './recordInvitation';
import {
  canOpenInstagram,
  canOpenTelegram,
  shareReferralViaInstagram,
  shareReferralViaOtherOptions,
  shareReferralViaTelegram,
  shareReferralViaWhatsApp,
} from './sharing';

interface ShareWay {
  mode: InviteMode;
  /**
   * Serves both as the key of the picture and as the label of the button.
   */
  icon: keyof typeof SocialIcons;
  share: (message: string, imageUrl: string) => Promise<unknown>;
  /** Without it the way is open on every phone. */
  isThere?: () => Promise<boolean>;
}

/**
 * The icons appear in this order. `mode` is also the React key, so no two ways may share one.
 */
const WAYS: readonly ShareWay[] = [
  { mode: 'whatsApp', icon: 'Whatsapp', share: shareReferralViaWhatsApp },
  {
    mode: 'instagram',
    icon: 'Instagram',
    share: shareReferralViaInstagram,
    isThere: canOpenInstagram,
  },
  { mode: 'telegram', icon: 'Telegram', share: shareReferralViaTelegram, isThere: canOpenTelegram },
  { mode: 'shareButtonPress', icon: 'Share', share: shareReferralViaOtherOptions },
];

/** Sends the host's invitation through the apps that the phone has. */
export function ShareIcons({ code, done }: { code: string; done: () => void }) {
  const ways = useOpenWays();
  const invitation = useInvitation(code);
  const press = ({ mode, share }: ShareWay) => {
    if (invitation) {
      recordInvitation(mode);
      void share(invitation.message, invitation.imageUrl);
    } else {
      const text = sdkLocale.get('PrivateTableInvite.Text.ErrorRetryMessage');
      showToast(text, TOAST_DURATIONS.MEDIUM);
    }
    // Does not wait for the sharing, which goes on after the window has closed.
    done();
  };
  return (
    <View style={styles.row}>
      {ways.map((way) => (
        <IconButton
          key={way.mode}
          label={way.icon}
          icon={SocialIcons[way.icon]}
          iconStyle={styles.icon}
          onPress={() => press(way)}
        />
      ))}
    </View>
  );
}

function useOpenWays(): ShareWay[] {
  // Ways that need no check are shown from the first render, here WhatsApp and the share sheet.
  // The others join once the phone has answered.
  const [ways, setWays] = useState(() => WAYS.filter(({ isThere }) => !isThere));
  useEffect(() => {
    // A check that fails counts as "not there", so it cannot keep the other ways from being shown.
    // `Promise.all` keeps the order, so the answer at place i belongs to the way at place i.
    Promise.all(WAYS.map(async ({ isThere }) => !isThere || isThere().catch(() => false))).then(
      (areThere) => setWays(WAYS.filter((_way, i) => areThere[i])),
    );
  }, []);
  return ways;
}

/** What the host writes to friends; nothing while it is on its way or when there is none. */
function useInvitation(code: string) {
  const [invitation, setInvitation] = useState<{ message: string; imageUrl: string }>();
  useEffect(() => {
    // Without a code there is nothing to ask the host; the effect runs again when one comes.
    if (!code) return;
    let isWanted = true;
    // If there is no host callback, the whole chain is skipped, `then` and `catch` included.
    getSDKCallbacks()
      ?.getInviteDetails?.(code)
      .then((details) => isWanted && setInvitation(details))
      .catch((error) => Logger.write('The host has no invitation to a private table', error));
    // Runs when the code changes or the icons go away, so that a late reply for an earlier code
    // does not replace the current invitation.
    return () => {
      isWanted = false;
    };
  }, [code]);
  return invitation;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SIZES.s_20 },
  icon: { width: SIZES.s_32, height: SIZES.s_32 },
});
