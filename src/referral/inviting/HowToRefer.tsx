/*
 * Lists three apps under a heading, each as a row with a name, a hint and a picture, and sends the
 * invitation through the app whose row is tapped. The rows come from the `ways` table, whose
 * `name` and `details` are keys into the translated texts and whose `medium` goes to `share`.
 * useSharing finds the invitation, calls `report` with the same medium and then opens the way to
 * the app.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { useResourceController } from '@/locale';
import { Divider } from '@/ui/Divider';
import { Picture } from '@/ui/images/Picture';
import { referralImages } from '@/ui/images/referralImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { ReferralMediums } from '../referralConstants';
import { type ReferralMedium, useSharing } from './useSharing';

/**
 * The keys on the left are what `ways` refers to, so renaming one here means renaming it there.
 */
const textKeys = {
  heading: 'Referral.Text.HowToReferEarnHeading',
  details: 'Referral.Text.HowToReferEarnDetails',
  whatsApp: 'Referral.WhatsAppText',
  whatsAppDetails: 'Referral.Text.WhatsAppDetails',
  facebook: 'Referral.Text.Facebook',
  facebookDetails: 'Referral.Text.FacebookDetails',
  telegram: 'Referral.Text.Telegram',
  telegramDetails: 'Referral.Text.TelegramDetails',
} as const;

/**
 * The order here is the order on the screen. `as const` keeps `name` and `details` as literal
 * types, which lets the compiler check `texts[name]` and `texts[details]`; as plain strings they
 * would not be accepted as keys. Each medium may appear once, since it is also the React key of
 * its row.
 */
const ways = [
  {
    medium: ReferralMediums.WHATSAPP,
    name: 'whatsApp',
    details: 'whatsAppDetails',
    picture: referralImages.whatsAppButton,
  },
  {
    medium: ReferralMediums.FACEBOOK,
    name: 'facebook',
    details: 'facebookDetails',
    picture: referralImages.facebookButton,
  },
  {
    medium: ReferralMediums.TELEGRAM,
    name: 'telegram',
    details: 'telegramDetails',
    picture: referralImages.telegramButton,
  },
] as const;

/**
 * Runs after an invitation has been found, so a tap that yields no link is not counted, while a
 * send that fails afterwards is. Both analytics services get the medium, and the MixPanel event
 * carries the user id as well.
 */
function report(medium: ReferralMedium): void {
  const { CleverTap, MixPanel } = ANALYTIC_EVENTS;
  tellCleverTap(CleverTap.appIconOnMyInvitesPageClicked, { appIcon: medium });
  tellMixPanel(MixPanel.appIconOnMyInvitesPageClicked, {
    appIcon: medium,
    userId: UserInfo.getInstance().getUserId(),
  });
}

/** The apps that reach most friends, each with a hint on how to use it. */
export function HowToRefer() {
  const texts = useResourceController(textKeys);
  // The code and findInvitation that useSharing also returns are not needed here, as these rows
  // only send.
  const { share } = useSharing(report);
  return (
    <View style={styles.panel}>
      <Text weight="bold" style={styles.heading}>
        {texts.heading}
      </Text>
      <Text weight="regular" style={styles.text}>
        {texts.details}
      </Text>
      {ways.map(({ medium, name, details, picture }) => (
        <Fragment key={medium}>
          <Divider />
          <TouchableView
            accessibilityRole="button"
            onPress={() => share(medium)}
            style={styles.row}
          >
            <View style={styles.texts}>
              <Text style={styles.name}>{texts[name]}</Text>
              <Text weight="regular" style={styles.text}>
                {texts[details]}
              </Text>
            </View>
            <Picture source={picture} width={SIZES.s_36} height={SIZES.s_36} />
          </TouchableView>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'stretch',
    gap: SIZES.s_8,
    padding: SIZES.s_16,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.blackWithOpacity32,
  },
  heading: { color: COLORS.white, fontSize: SIZES.s_16 },
  text: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_16, minHeight: SIZES.s_48 },
  texts: { flex: 1, gap: SIZES.s_2 },
  name: { color: COLORS.white, fontSize: SIZES.s_14 },
});
