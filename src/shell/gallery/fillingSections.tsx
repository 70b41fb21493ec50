import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { ButtonPrimary } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { BareSheet } from '@/ui/modals/BareSheet';
import { ServerHtml } from '@/ui/ServerHtml';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { Section } from './Section';

const terms = `
  <h3>Terms</h3>
  <p>The offer is open to <b>every player</b> once a day.</p>
  <ul><li>It ends at midnight.</li><li>It can't be joined with another.</li></ul>`;

const ServerTexts = () => (
  <Section title="Texts from the server">
    <ServerHtml html={terms} color={COLORS.white} />
  </Section>
);

const Picture = () => (
  <PictureBackground source={appImages.confettiTournamentCard} style={styles.picture}>
    <Text weight="bold" style={styles.text}>
      You earned ₹150
    </Text>
  </PictureBackground>
);

const Pictures = () => (
  <Section title="A picture behind">
    <Picture />
  </Section>
);

function PlainSheet() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <Section title="A sheet without a frame">
      <ButtonPrimary size="xlg" title="Open" onPress={() => setIsOpen(true)} />
      <BareSheet isVisible={isOpen} handleClose={close}>
        <Picture />
        <ButtonPrimary size="xxxlg" title="Close" onPress={close} />
      </BareSheet>
    </Section>
  );
}

const styles = StyleSheet.create({
  picture: { height: SIZES.s_120, alignItems: 'center', justifyContent: 'center' },
  text: { color: COLORS.white, fontSize: SIZES.s_18 },
});

/** Frames that their content fills from edge to edge. */
export const fillingSections = [ServerTexts, Pictures, PlainSheet];
