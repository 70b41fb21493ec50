/*
 * Shows advice on photographing a document in one of two variants. PAN gets one fixed sample
 * picture with two points, and every other `kycType` gets the bank variant with four points and a
 * choice of three samples. The texts are looked up once in the parent and handed down to the bank
 * part, so `samples` stores the key of a caption and not the caption itself. Which sample is
 * chosen is local state of the bank part and is lost when that part unmounts.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { KYC_BANK_DOC_TYPE, KYC_BANK_DOC_TYPE_MAP, KYC_TYPE } from '@/constants/kyc';
import { useResourceController } from '@/locale';
import { ButtonTransparent, ButtonWarning } from '@/ui/Button';
import { documentImages } from '@/ui/images/documentImages';
import { ListItem } from '@/ui/ListItem';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

/**
 * The property names also form the type of the `texts` that BankSamples takes, so a caption in
 * `samples` that matches none of them fails to compile.
 */
const textKeys = {
  panHeader: 'KYC.Guidelines.PanHeader',
  bankHeader: 'KYC.Guidelines.BankHeader',
  cheque: 'KYC.Guidelines.SampleCheque',
  passbook: 'KYC.Guidelines.SamplePassbook',
  statement: 'KYC.Guidelines.SampleStatement',
  panFront: 'KYC.Guidelines.PanGuideline1',
  panReadable: 'KYC.Guidelines.PanGuideline2',
  bankDocuments: 'KYC.Guidelines.BankGuideline1',
  bankName: 'KYC.Guidelines.BankGuideline2',
  bankClear: 'KYC.Guidelines.BankGuideline3',
  bankReadable: 'KYC.Guidelines.BankGuideline4',
} as const;

/**
 * These values are the keys of `samples` and also the tab list, so a new kind has to be added in
 * both places.
 */
const { Cheque, Passbook, Statement } = KYC_BANK_DOC_TYPE;

const samples = {
  [Cheque]: { picture: documentImages.sampleCancelledChequeLarge, caption: 'cheque' },
  [Passbook]: { picture: documentImages.samplePassbook, caption: 'passbook' },
  [Statement]: { picture: documentImages.sampleAccountStatement, caption: 'statement' },
} as const;

/** Shows what a good picture of a document looks like. */
export function KycGuidelines({ kycType }: { kycType: string }) {
  const texts = useResourceController(textKeys);
  const isPan = kycType === KYC_TYPE.PAN;
  // Each text doubles as the React key of its list item, so the points within one variant must
  // differ from each other.
  const points = isPan
    ? [texts.panFront, texts.panReadable]
    : [texts.bankDocuments, texts.bankName, texts.bankClear, texts.bankReadable];
  return (
    <View style={styles.guidelines}>
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {isPan ? texts.panHeader : texts.bankHeader}
      </Text>
      {isPan ? (
        <Image source={documentImages.samplePanLarge} style={styles.picture} resizeMode="contain" />
      ) : (
        <BankSamples texts={texts} />
      )}
      {points.map((point) => (
        <ListItem key={point} text={point} style={styles.text} />
      ))}
    </View>
  );
}

function BankSamples({ texts }: { texts: Record<keyof typeof textKeys, string> }) {
  const [chosen, setChosen] = useState<keyof typeof samples>(Cheque);
  // With Passbook chosen, `caption` is 'passbook', and `texts.passbook` then holds the text for
  // 'KYC.Guidelines.SamplePassbook'.
  const { picture, caption } = samples[chosen];
  return (
    <>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {[Cheque, Passbook, Statement].map((kind) => {
          // Without `as const` the size would widen from the literal 'tab' to a plain string.
          const tab = { size: 'tab', title: KYC_BANK_DOC_TYPE_MAP[kind] } as const;
          const choose = () => setChosen(kind);
          // The two states are different component types under the same key, so React remounts a
          // button when it becomes chosen or stops being so.
          return kind === chosen ? (
            <ButtonWarning key={kind} {...tab} onPress={choose} />
          ) : (
            <ButtonTransparent key={kind} {...tab} color={COLORS.white} onPress={choose} />
          );
        })}
      </View>
      <Image source={picture} style={styles.picture} resizeMode="contain" />
      <Text style={styles.caption}>{texts[caption]}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  guidelines: { gap: SIZES.s_8 },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
  tabs: { flexDirection: 'row', justifyContent: 'space-between' },
  picture: { width: '100%', height: SIZES.s_180 },
  caption: {
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: SIZES.s_12,
    fontStyle: 'italic',
    textAlign: 'center',
  },
  text: { color: COLORS.white, fontSize: SIZES.s_12, lineHeight: SIZES.s_18 },
});
