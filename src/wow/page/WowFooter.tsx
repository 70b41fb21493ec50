import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { eventImages } from '@/ui/images/eventImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES, WOW_FOOTER_ICON_GRADIENT } from '@/ui/theme';
import { useIsEventLive } from '../eventState';

const usualKeys = {
  heading: 'Wow.Footer.Heading',
  subHeading: 'Wow.Footer.SubHeading',
  first: 'Wow.Footer.Detail1',
  second: 'Wow.Footer.Detail2',
  third: 'Wow.Footer.Detail3',
} as const;

const liveKeys = {
  heading: 'Wow.Footer.Live.Heading',
  subHeading: 'Wow.Footer.Live.SubHeading',
  first: 'Wow.Footer.Live.Detail1',
  second: 'Wow.Footer.Live.Detail2',
  third: 'Wow.Footer.Live.Detail3',
} as const;

const promiseKeys = {
  heading: 'Wow.Footer.BotHeader',
  games: 'Wow.Footer.BotDetail1',
  certificate: 'Wow.Footer.BotDetail2',
  withdrawals: 'Wow.Footer.BotDetail3',
  support: 'Wow.Footer.BotDetail4',
} as const;

/** How players take part, and what the operator promises them. */
export function WowFooter() {
  const isLive = useIsEventLive();
  const texts = useResourceController(isLive ? liveKeys : usualKeys);
  const promises = useResourceController(promiseKeys);
  const { calender, offers, playTrn, rupee, unlimitedGames, rngCertified, withdraw, callSupport } =
    eventImages;
  return (
    <View style={styles.footer}>
      <Image source={eventImages.wowLogoIcon} style={styles.logo} />
      <Heading text={texts.heading} />
      <Text style={styles.subHeading}>{texts.subHeading}</Text>
      <View style={styles.steps}>
        <Step image={isLive ? offers : calender} text={texts.first} />
        <Step image={playTrn} text={texts.second} />
        <Step image={rupee} text={texts.third} />
      </View>
      <View style={styles.line} />
      <Heading text={promises.heading} />
      <Commitment image={unlimitedGames} text={promises.games} />
      <Commitment image={rngCertified} text={promises.certificate} />
      <Commitment image={withdraw} text={promises.withdrawals} />
      <Commitment image={callSupport} text={promises.support} />
    </View>
  );
}

const Heading = ({ text }: { text: string }) => (
  <>
    <Text weight="bold" accessibilityRole="header" style={styles.heading}>
      {text}
    </Text>
    <View style={styles.divider} />
  </>
);

interface PictureTextProps {
  image: ImageSourcePropType;
  text: string;
}

const Step = ({ image, text }: PictureTextProps) => (
  <View style={styles.step}>
    <View style={styles.disc}>
      <Image source={image} style={styles.icon} />
    </View>
    <Text style={[styles.text, styles.stepText]}>{text}</Text>
  </View>
);

const Commitment = ({ image, text }: PictureTextProps) => (
  <View style={styles.promise}>
    <Gradient colors={WOW_FOOTER_ICON_GRADIENT} style={styles.disc}>
      <Image source={image} style={styles.icon} />
    </Gradient>
    <Text style={[styles.text, styles.promiseText]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  footer: {
    alignItems: 'center',
    gap: SIZES.s_12,
    marginTop: SIZES.s_36,
    padding: SIZES.s_16,
    paddingTop: SIZES.s_40,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.blackWithOpacity24,
  },
  logo: {
    position: 'absolute',
    top: -SIZES.s_36,
    width: SIZES.s_72,
    height: SIZES.s_72,
    resizeMode: 'contain',
  },
  heading: { color: COLORS.white, fontSize: SIZES.s_16, textAlign: 'center' },
  divider: {
    width: SIZES.s_40,
    height: SIZES.s_2,
    borderRadius: SIZES.s_1,
    backgroundColor: COLORS.secondary1,
  },
  subHeading: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14 },
  steps: { flexDirection: 'row', gap: SIZES.s_8 },
  step: { flex: 1, alignItems: 'center', gap: SIZES.s_8 },
  disc: {
    width: SIZES.s_40,
    height: SIZES.s_40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_20,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  icon: { width: SIZES.s_24, height: SIZES.s_24, resizeMode: 'contain' },
  text: { color: COLORS.white, fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
  stepText: { textAlign: 'center' },
  line: {
    alignSelf: 'stretch',
    height: SIZES.s_1,
    backgroundColor: COLORS.whiteAccentWithOpacity15,
  },
  promise: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  promiseText: { flex: 1 },
});
