/*
 * Shows the referral code in a dashed box with controls that copy the code or the link, and below
 * it a row of buttons that send the invitation through an app. Copying goes through `copy`,
 * sending through `share` from useSharing, and a failure on either path ends in askToRetry. The
 * two paths report at different moments: `copy` reports after the clipboard has taken the text,
 * while useSharing reports just before it hands over to the app. The link copier is made in
 * CodeSharingOptions and serves both the box and the row.
 */
import { StyleSheet, View } from 'react-native';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { ToastMessage } from '@/core/toast';
import { useResourceController } from '@/locale';
import { copyText } from '@/platform/clipboard';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { useAnswer } from '@/utils/useAnswer';
import { ReferralMediums } from '../referralConstants';
import { findSharingApps } from './sharingApps';
import { askToRetry, type ReferralMedium, useSharing } from './useSharing';
import { WhatsAppButton } from './WhatsAppButton';

const textKeys = {
  copyCode: 'Referral.Text.CopyCode',
  copyLink: 'Referral.Text.CopyLink',
  codeCopied: 'Referral.Text.CodeCopied',
  linkCopied: 'Referral.Text.LinkCopied',
  whatsApp: 'Referral.WhatsAppText',
} as const;

/**
 * Serves both paths: useSharing passes a medium and `copy` passes a phrase such as 'Link Copied'.
 * Either one follows the referral mode after a space, so the two kinds of action share one event.
 */
function report(what: string): void {
  const { referralMode } = ANALYTIC_EVENTS_ACTIONS.CleverTap;
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.referralScreen, {
    action: `${referralMode} ${what}`,
  });
}

/**
 * Empty text leaves by the same door as a failed clipboard call: the throw lands in the catch, the
 * player is asked to retry, and neither the confirmation nor the report follows.
 */
async function copy(text: string, confirmation: string, reported: string): Promise<void> {
  try {
    if (!text) throw new Error('There is nothing to copy');
    await copyText(text);
  } catch {
    askToRetry();
    return;
  }
  ToastMessage({ message: confirmation });
  report(reported);
}

/** The player's code and link, to copy or to send. */
export function CodeSharingOptions({ showSocialAppIcons = true }) {
  const texts = useResourceController(textKeys);
  const { code, findInvitation, share } = useSharing(report);
  const copyLink = async () => {
    const invitation = await findInvitation();
    // Without a link there is no invitation, and the fallback to '' turns that into the empty case
    // that `copy` refuses. No second error branch is needed here.
    await copy(invitation?.link ?? '', texts.linkCopied, 'Link Copied');
  };
  return (
    <View style={styles.options}>
      <View style={styles.box}>
        <Text weight="bold" style={styles.code}>
          {code}
        </Text>
        <CopyControl
          label={texts.copyCode}
          onPress={() => copy(code, texts.codeCopied, 'Code Copied')}
        />
        <CopyControl label={texts.copyLink} onPress={copyLink} />
      </View>
      {showSocialAppIcons ? (
        <ShareRow whatsApp={texts.whatsApp} onShare={share} onCopyLink={copyLink} />
      ) : null}
    </View>
  );
}

const CopyControl = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <TouchableView accessibilityRole="button" onPress={onPress} style={styles.copy}>
    <SvgIcons.CopyText style={styles.copyIcon} />
    <Text style={styles.copyLabel}>{label}</Text>
  </TouchableView>
);

interface ShareRowProps {
  whatsApp: string;
  onShare: (medium: ReferralMedium) => void;
  onCopyLink: () => void;
}

/**
 * The copy button gives way once there are two apps. One app makes WhatsApp, the app, Copy link
 * and Share; two apps make WhatsApp, both apps and Share, so the row holds four buttons either
 * way.
 */
function ShareRow({ whatsApp, onShare, onCopyLink }: ShareRowProps) {
  // While there is no answer the list counts as empty, so the row already offers WhatsApp, Copy
  // link and Share.
  const apps = useAnswer(findSharingApps) ?? [];
  return (
    <View style={styles.row}>
      <WhatsAppButton title={whatsApp} onPress={() => onShare(ReferralMediums.WHATSAPP)} />
      {apps.map(({ medium, icon }) => (
        <ShareIcon key={medium} icon={icon} label={medium} onPress={() => onShare(medium)} />
      ))}
      {apps.length < 2 ? (
        <ShareIcon icon="CopyLink" label="Copy link" onPress={onCopyLink} />
      ) : null}
      <ShareIcon icon="Share" label="Share" onPress={() => onShare(ReferralMediums.SHARE)} />
    </View>
  );
}

interface ShareIconProps {
  /**
   * Each name must be a key of SvgIcons, because ShareIcon looks the picture up by it. An app
   * added to sharingApps needs its icon name here too, or ShareRow no longer compiles.
   */
  icon: 'Telegram' | 'Instagram' | 'Messenger' | 'Twitter' | 'CopyLink' | 'Share';
  label: string;
  onPress: () => void;
}

function ShareIcon({ icon, label, onPress }: ShareIconProps) {
  // The capital letter matters: JSX takes a lowercase tag for the name of a built-in element, not
  // for a variable.
  const Icon = SvgIcons[icon];
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={styles.round}
    >
      <Icon style={styles.icon} />
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  options: { alignSelf: 'stretch', alignItems: 'center', gap: SIZES.s_16 },
  box: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: SIZES.s_16,
    borderWidth: SIZES.s_1,
    borderStyle: 'dashed',
    borderColor: COLORS.secondary2,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.blackWithOpacity24,
  },
  code: { flex: 1, color: COLORS.white, fontSize: SIZES.s_18, letterSpacing: SIZES.s_2 },
  copy: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_4,
    minHeight: SIZES.s_48,
    paddingHorizontal: SIZES.s_12,
  },
  copyIcon: { width: SIZES.s_16, height: SIZES.s_16 },
  copyLabel: { color: COLORS.white, fontSize: SIZES.s_12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SIZES.s_12 },
  round: {
    width: SIZES.s_40,
    height: SIZES.s_40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_20,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  icon: { width: SIZES.s_20, height: SIZES.s_20 },
});
