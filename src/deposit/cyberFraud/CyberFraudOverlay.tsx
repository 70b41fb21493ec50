/*
 * Shows the notice as a full screen: a heading, a text with the support address, one row for each
 * source of money and a footer for contact. Pressing a row reports the choice to analytics, stores
 * the source and opens the sheet with its steps. Source and visibility are separate states, so
 * closing the sheet hides it and leaves the last source in place. The close button at the top
 * leaves the screen through navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { ContactLink } from '@/components/ContactLink';
import { HeaderCloseButton } from '@/components/header/HeaderBar';
import { CYBER_FRAUD_DOCUMENTS_TYPE } from '@/constants/payments';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { appImages } from '@/ui/images/appImages';
import { depositImages } from '@/ui/images/depositImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { CyberFraudDocumentsModal } from './CyberFraudDocumentsModal';
import { SupportFooter } from './SupportFooter';

/**
 * `SOURCES` refers to these names in `label`, `title` and `subtitle`, so a renamed key has to
 * change there too. The literal types from `as const` on both sides let the compiler check that
 * each name exists.
 */
const textKeys = {
  header: 'CyberFraudModal.Text.Header',
  content: 'CyberFraudModal.Text.Content',
  email: 'CyberFraudModal.Text.SupportEmail',
  select: 'CyberFraudModal.Text.SelectDepositSource',
  netBanking: 'CyberFraudModal.Text.DebitCardHeader',
  wallet: 'CyberFraudModal.Text.WalletHeader',
  creditCard: 'CyberFraudModal.Text.CreditCardHeader',
  netBankingDocs: 'CyberFraudModal.Text.NetBankingDocsHeader',
  walletDocs: 'CyberFraudModal.Text.WalletDocsHeader',
  walletHint: 'CyberFraudModal.Text.WalletDocsSubHeader',
  creditCardDocs: 'CyberFraudModal.Text.CreditCardDocsHeader',
} as const;

const { CFDebitUPIOption, CFWalletOption, CFCreditOption } = ANALYTIC_EVENTS.MixPanel;
const { NET_BANKING, WALLET, CREDIT_CARD } = CYBER_FRAUD_DOCUMENTS_TYPE;

/** The sources of a deposit, each with the texts of its row and of the sheet behind it. */
const SOURCES = [
  { type: NET_BANKING, label: 'netBanking', title: 'netBankingDocs', event: CFDebitUPIOption },
  {
    type: WALLET,
    label: 'wallet',
    title: 'walletDocs',
    subtitle: 'walletHint',
    event: CFWalletOption,
  },
  { type: CREDIT_CARD, label: 'creditCard', title: 'creditCardDocs', event: CFCreditOption },
] as const;

/**
 * A union of the literal entries, of which just the wallet one has a `subtitle`. That is why the
 * property is tested with `in` before it is read below; the others pass an empty string, which the
 * sheet leaves out.
 */
type Source = (typeof SOURCES)[number];

/** Tells a player whose deposits look suspicious how to prove where the money came from. */
export function CyberFraudOverlay() {
  const navigation = useNavigation();
  const texts = useResourceController(textKeys);
  // Undefined until the first choice, and the sheet is not mounted before that. Closing does not
  // clear it, so the hidden sheet keeps its texts and its open wallet tab.
  const [source, setSource] = useState<Source>();
  const [isSheetVisible, setIsSheetVisible] = useState(false);

  // Each press is reported, even when the same source is chosen again. React batches the two state
  // changes of one press into a single render, so the sheet does not open with the texts of the
  // source before.
  const choose = (chosen: Source) => {
    tellMixPanel(chosen.event, {});
    setSource(chosen);
    setIsSheetVisible(true);
  };

  // The footer stands outside the ScrollView and so stays in view while the rows scroll. The
  // dividing line is a top border from the second row on, so three rows get two lines and none at
  // the upper edge. Row keys come from `type`, which therefore must differ between entries.
  return (
    <FullScreenGradient>
      <View style={styles.close}>
        <HeaderCloseButton size={SIZES.s_28} onPress={() => navigation.goBack()} />
      </View>
      <ScrollView contentContainerStyle={styles.body}>
        <Image source={depositImages.cyberFraudUser} style={styles.picture} />
        <Text weight="bold" accessibilityRole="header" style={styles.header}>
          {texts.header}
        </Text>
        <Text weight="regular" style={styles.content}>
          {texts.content} <ContactLink text={texts.email} size={SIZES.s_14} />
        </Text>
        <Text style={styles.select}>{texts.select}</Text>
        <View style={styles.sources}>
          {SOURCES.map((each, index) => (
            <TouchableView
              key={each.type}
              accessibilityRole="button"
              onPress={() => choose(each)}
              style={[styles.source, index > 0 && styles.divided]}
            >
              <Text style={styles.label}>{texts[each.label]}</Text>
              <Image source={appImages.chevronRightWhite} style={styles.chevron} />
            </TouchableView>
          ))}
        </View>
      </ScrollView>
      <SupportFooter />
      {source && (
        <CyberFraudDocumentsModal
          title={texts[source.title]}
          subtitle={'subtitle' in source ? texts[source.subtitle] : ''}
          type={source.type}
          isVisible={isSheetVisible}
          handleClose={() => setIsSheetVisible(false)}
        />
      )}
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  close: { alignItems: 'flex-end', padding: SIZES.s_16 },
  body: { paddingHorizontal: SIZES.s_16, paddingBottom: SIZES.s_16, gap: SIZES.s_12 },
  picture: { width: SIZES.s_110, height: SIZES.s_110, alignSelf: 'center' },
  header: { color: COLORS.white, fontSize: SIZES.s_18, textAlign: 'center' },
  content: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
    textAlign: 'center',
  },
  select: { marginTop: SIZES.s_8, color: COLORS.white, fontSize: SIZES.s_14 },
  sources: { borderRadius: SIZES.s_8, backgroundColor: COLORS.whiteAccentWithOpacity10 },
  source: { flexDirection: 'row', alignItems: 'center', padding: SIZES.s_16 },
  divided: { borderTopWidth: 1, borderTopColor: COLORS.whiteAccentWithOpacity10 },
  label: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14 },
  chevron: { width: SIZES.s_16, height: SIZES.s_16 },
});
