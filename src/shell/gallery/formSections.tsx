import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CallEmailView } from '@/address/CallEmailView';
import { ChooseImageModal } from '@/components/uploadSheet/ChooseImageModal';
import { HELP_CENTER_ISSUE_TYPES } from '@/constants/helpCenter';
import { KYC_STATUS } from '@/constants/serverCodes';
import { CallMeComponent } from '@/help/CallMeComponent';
import { BankVerificationError } from '@/kyc/bank/BankVerificationError';
import { KYCStatusTag } from '@/kyc/KYCStatusTag';
import { RecommendedGames } from '@/lobby/RecommendedGames';
import { useAppDispatch } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { SearchDropDown } from '@/ui/SearchDropDown';
import { StyledCard, StyledCardWithoutCheck } from '@/ui/StyledCard';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { Section } from './Section';

function Cards() {
  return (
    <Section title="Cards of the deposit screens">
      <View>
        <StyledCard style={styles.padded}>
          <Text style={styles.dark}>Pay with a card</Text>
        </StyledCard>
        <StyledCard />
        <StyledCardWithoutCheck>
          <Text style={[styles.dark, styles.padded]}>Saved cards</Text>
        </StyledCardWithoutCheck>
      </View>
    </Section>
  );
}

function Suggestions() {
  const [chosen, setChosen] = useState('');
  return (
    <Section title={`Suggestions while typing ${chosen}`}>
      <SearchDropDown
        dataSource={['@okaxis', '@oksbi', '@okicici', '@okhdfcbank']}
        data="asha"
        dropdownHeight={SIZES.s_160}
        onPress={setChosen}
      />
    </Section>
  );
}

function UploadSheet() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <Section title="Source of a document's picture">
      <ButtonPrimary size="xlg" title="Upload" onPress={() => setIsOpen(true)} />
      <BottomSheet isVisible={isOpen} handleClose={close} actions={() => null}>
        <ChooseImageModal
          title="Upload PAN card"
          infoText="PNG, PDF or JPG, smaller than 5 MB"
          onCameraPress={close}
          onChooseGalleryPress={close}
          onChooseFilePress={close}
          handleClose={close}
        />
      </BottomSheet>
    </Section>
  );
}

const aboutGames = { hcCategory: HELP_CENTER_ISSUE_TYPES.recentGames };

function SupportCalls() {
  return (
    <Section title="Ways to reach support">
      <CallMeComponent formFields={aboutGames} />
      <CallMeComponent
        formFields={aboutGames}
        theme="light"
        text="Need any help?"
        ctaText="Call us now"
        showCustomerSupportIcon
        showCallOutgoingIcon
      />
      <CallEmailView />
    </Section>
  );
}

function Verifications() {
  return (
    <Section title="Checks of documents">
      <StyledCard style={[styles.padded, styles.tags]}>
        {Object.values(KYC_STATUS).map((status) => (
          <KYCStatusTag key={status} status={status} />
        ))}
      </StyledCard>
      <BankVerificationError
        errorText="This IFSC does not belong to the account"
        failureCode="6091"
        paymentMethod="IMPS"
        paymentMode="IMPS"
        ifsc="HDFC0000123"
        accountNo="123456789012"
      />
    </Section>
  );
}

const points = {
  displayName: 'Points',
  options: {
    pointValue: {
      values: { 2: [0.5, 5] },
      sdkParams: { 2: [{ variantId: 79 }, { variantId: 40 }] },
      onlinePlayersCount: { 2: [12, 4] },
    },
    playersPerTable: { values: ['2'], selectedIndex: 0 },
  },
};

function Recommendations() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch({ type: 'GET_REAL_GAMES_SUCCEEDED', payload: { games: { 1001: points } } });
  }, [dispatch]);
  return (
    <Section title="Recommended games">
      <RecommendedGames onViewAllGamesPress={noop} />
    </Section>
  );
}

/** What forms and the pages around them are made of. */
export const formSections = [
  Cards,
  Suggestions,
  UploadSheet,
  SupportCalls,
  Verifications,
  Recommendations,
];

const styles = StyleSheet.create({
  padded: { padding: SIZES.s_12 },
  tags: { flexDirection: 'row', gap: SIZES.s_8 },
  dark: { color: COLORS.support3, fontSize: SIZES.s_14 },
});
