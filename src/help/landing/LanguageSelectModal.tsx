/*
 * Lists the languages of the help center as cards in a bottom sheet and hands the key of the
 * tapped one to the parent. Nothing is stored or loaded here: the parent decides when the sheet
 * shows, which card is marked and what a choice leads to.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { useResourceController } from '@/locale';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { SIZES } from '@/ui/theme';
import { LANGUAGES } from '@/ui/theme/languages';
import { noop } from '@/utils/callbacks';
import { LanguageSelectionCard } from './LanguageSelectionCard';

const textKeys = { header: 'HelpCenter.LanguageSelectModal.Header' } as const;

/** The help center has no lists of its own in Malayalam. */
const languages = LANGUAGES.filter(({ key }) => key !== 'ml');

interface LanguageSelectModalProps {
  isVisible?: boolean;
  /**
   * Null, like an empty string, gives each card null instead of false, so that no card looks
   * passed over before there is a choice. Otherwise the card with this key gets true and the
   * others false.
   */
  selectedLang: string | null;
  onSelect: (language: string) => void;
  onLoad?: () => void;
}

/** Asks for the language of the help center; only a choice ends it. */
export function LanguageSelectModal({
  isVisible = false,
  selectedLang,
  onSelect,
  onLoad = noop,
}: LanguageSelectModalProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each time that it opens.
  useEffect(() => {
    // Leaving onLoad out of the dependencies keeps a parent that passes a new function on each
    // render from being told again while the sheet stays open.
    if (isVisible) onLoad();
  }, [isVisible]);
  // Neither the sheet nor its heading is given a close handler, so onSelect has to lead the parent
  // to set isVisible to false.
  return (
    <BottomSheet isVisible={isVisible} modalImportance={MODAL_IMPORTANCE.high} actions={() => null}>
      <SheetHeading text={texts.header} />
      <View style={styles.cards}>
        {languages.map(({ key, display, letters }) => (
          <LanguageSelectionCard
            key={key}
            display={display}
            letters={letters}
            isSelected={selectedLang ? key === selectedLang : null}
            onSelect={() => onSelect(key)}
          />
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: SIZES.s_12,
    marginVertical: SIZES.s_16,
  },
});
