/*
 * Lists the barred states under a heading and opens one bottom sheet with the explanation when a
 * tile is pressed. The tiles do not pass on which state was pressed, so the sheet is the same for
 * each and names the whole list again. Whether the sheet is open is the only state kept here;
 * nothing goes to the store or the parent, so a press leaves the choice made in GeoStateSelection
 * as it was.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { ChoiceTile } from './ChoiceTile';

const textKeys = {
  heading: 'AddressVerification.GeoStateSelection.RestrictedStates',
  explanation: 'AddressVerification.GeoStateSelection.NotAllowedToPlay',
  update: 'AddressVerification.GeoStateSelection.ImportantUpdate',
  byLaw: 'AddressVerification.GeoStateSelection.SheetBoldText1',
  whatIsBarred: 'AddressVerification.GeoStateSelection.SheetText2',
} as const;

/**
 * Stands beside the heading and also on each tile, where a ChoiceMark would suggest that the state
 * can be picked.
 */
const Mark = () => <Image source={appImages.infoRedBg} style={styles.mark} />;

/** The states whose law bars play for money. None can be chosen; each says why. */
export function BannedStates({ states }: { states: readonly string[] }) {
  const texts = useResourceController(textKeys);
  const [isOpen, setIsOpen] = useState(false);
  // Both the sheet's own dismissal and its heading use this, so isOpen follows either way of
  // closing and the next press can open the sheet again.
  const close = () => setIsOpen(false);
  // The tiles and the lines in the sheet are keyed by state name, so a name must not occur twice
  // in states.
  return (
    <>
      <View style={styles.heading}>
        <Mark />
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {texts.heading}
        </Text>
      </View>
      <Text style={styles.text}>{texts.explanation}</Text>
      {states.map((state) => (
        <ChoiceTile
          key={state}
          name={state}
          mark={<Mark />}
          isDimmed
          onPress={() => setIsOpen(true)}
        />
      ))}
      <BottomSheet isVisible={isOpen} handleClose={close} actions={() => null}>
        <SheetHeading text={texts.update} onClose={close} />
        <Text style={[styles.text, styles.paragraph]}>
          <Text weight="bold">{texts.byLaw}</Text>
          {texts.whatIsBarred}
        </Text>
        {states.map((state) => (
          <Text key={state} weight="bold" style={styles.text}>
            {`   •   ${state}`}
          </Text>
        ))}
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8, marginTop: SIZES.s_8 },
  mark: { width: SIZES.s_20, height: SIZES.s_20 },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
  text: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14, lineHeight: SIZES.s_22 },
  paragraph: { marginVertical: SIZES.s_12 },
});
