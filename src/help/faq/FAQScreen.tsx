/*
 * Shows questions and answers in an accordion under a search field. What is typed goes into state
 * at once, but the filter runs only after a pause, and on the full list, not on the last result.
 * An empty result opens a note above the list.
 */
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { FAQ_EXPAND_DURATION } from '@/constants/timing';
import { TextInput } from '@/foundation/ui/TextInput';
import { useAppSelector } from '@/store';
import { Accordion } from '@/ui/Accordion';
import { Collapsible } from '@/ui/Collapsible';
import { Divider } from '@/ui/Divider';
import { fontFace } from '@/ui/fonts';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { VQLinearGradient } from '@/ui/VQLinearGradient';
import { faqSectionsFor, findSections } from './faqSections';

const SEARCH_DELAY_MS = 1000;

/** Questions and answers about the app, with a search. */
export function FAQScreen() {
  const language = useAppSelector((state) => state.langReducer.appLanguage);
  // The lazy initializer picks the list once, at mount, so a later change of language does not
  // alter an open screen. The lasting reference also keeps the effect below from restarting with
  // each render.
  const [sections] = useState(() => faqSectionsFor(language));
  // Starts with the full list, so that there is something to read before the first filter has run.
  const [found, setFound] = useState(sections);
  const [openSections, setOpenSections] = useState<number[]>([]);
  const [query, setQuery] = useState('');

  // A change of the query clears the waiting timer and starts another. Typing "wal" with less than
  // a second between the letters thus filters once, a second after the "l". The clean-up also
  // drops a waiting search when the screen closes. The run at mount has an empty query, which
  // finds everything.
  useEffect(() => {
    const timer = setTimeout(() => setFound(findSections(sections, query)), SEARCH_DELAY_MS);
    return () => clearTimeout(timer);
  }, [sections, query]);

  // With `handled`, a tap that a child of the list takes works while the keyboard is up, instead
  // of only closing the keyboard.
  return (
    <VQLinearGradient>
      <View style={styles.search}>
        <TextInput
          aria-label="Search here"
          onChangeText={setQuery}
          placeholder="Search here"
          placeholderTextColor={COLORS.white}
          selectionColor={COLORS.secondary2}
          style={styles.query}
        />
        <Image source={appImages.searchIcon} resizeMode="contain" style={styles.searchIcon} />
      </View>
      <Collapsible isOpen={found.length === 0}>
        <Text style={styles.note}>No Related Result Found !</Text>
      </Collapsible>
      <ScrollView contentContainerStyle={styles.list} keyboardShouldPersistTaps="handled">
        <Accordion
          sections={found}
          activeSections={openSections}
          onChange={setOpenSections}
          duration={FAQ_EXPAND_DURATION}
          renderHeader={({ question }, _index, isOpen) => (
            <>
              <View style={styles.header}>
                <Text style={styles.question}>{question}</Text>
                <Image source={appImages.expandIcon} style={styles.expandIcon} />
              </View>
              <Line isHidden={isOpen} />
            </>
          )}
          renderContent={({ answer }) => (
            <>
              <Text weight="regular" style={styles.answer}>
                {answer}
              </Text>
              <Line />
            </>
          )}
        />
      </ScrollView>
    </VQLinearGradient>
  );
}

/**
 * Hidden by opacity and not removed, so the header keeps its height when its section opens and the
 * line under the answer takes over.
 */
const Line = ({ isHidden = false }: { isHidden?: boolean }) => (
  <Divider color={COLORS.white} style={[styles.line, isHidden && styles.hidden]} />
);

/**
 * `minWidth: 0` lets the input shrink, so that the search icon keeps its room. `hidden` is applied
 * after `line`, so its opacity of 0 replaces the 0.1.
 */
const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: SIZES.s_16,
    paddingHorizontal: SIZES.s_12,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity20,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.blackWithOpacity16,
  },
  query: {
    flex: 1,
    minWidth: 0,
    height: SIZES.s_40,
    color: COLORS.white,
    fontSize: SIZES.s_14,
    ...fontFace('regular'),
  },
  searchIcon: { width: SIZES.s_18, height: SIZES.s_18 },
  note: {
    paddingVertical: SIZES.s_24,
    color: COLORS.white,
    fontSize: SIZES.s_14,
    textAlign: 'center',
  },
  list: { paddingHorizontal: SIZES.s_16, paddingBottom: SIZES.s_24 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    paddingVertical: SIZES.s_12,
  },
  question: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14 },
  expandIcon: { width: SIZES.s_12, height: SIZES.s_12 },
  answer: {
    marginBottom: SIZES.s_12,
    color: COLORS.white,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_18,
    opacity: 0.7,
  },
  line: { width: '100%', marginVertical: 0, opacity: 0.1 },
  hidden: { opacity: 0 },
});
