import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import ResourceController, { addTexts } from '@/locale';
import { signedInTexts, signedOutTexts } from '@/locale/tables/default/signedIn';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { loadTypeface } from '@/ui/fonts/typeface';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { bannerSections } from './bannerSections';
import { DraggableBoxSection } from './DraggableBoxSection';
import { depositSections } from './depositSections';
import { fillingSections } from './fillingSections';
import { formSections } from './formSections';
import { headingSections } from './headingSections';
import { helpSections } from './helpSections';
import { kitSections } from './kitSections';
import { layoutSections } from './layoutSections';
import { noticeSections } from './noticeSections';
import { questSections } from './questSections';
import { scratchCardSections } from './scratchCardSections';
import { surpriseSections } from './surpriseSections';
import { ticketSections } from './ticketSections';
import { tournamentSections } from './tournamentSections';
import { withdrawalSections } from './withdrawalSections';

addGameSlices();

/** Whoever builds a piece that several screens draw shows its states in a section of its own here. */
const sections = [
  ...kitSections,
  ...layoutSections,
  ...headingSections,
  ...fillingSections,
  ...noticeSections,
  ...bannerSections,
  ...questSections,
  ...formSections,
  ...depositSections,
  ...scratchCardSections,
  ...surpriseSections,
  ...withdrawalSections,
  ...ticketSections,
  ...tournamentSections,
  ...helpSections,
  DraggableBoxSection,
];

addTexts(signedOutTexts);
addTexts(signedInTexts);

/** Every piece of the app's screens in its states, for those who build screens from them. */
export const Gallery = withStore(function Gallery() {
  useEffect(loadTypeface, []);
  useEffect(() => void ResourceController.init(), []);
  return (
    <NavigationContainer>
      <FullScreenGradient>
        <ScrollView contentContainerStyle={styles.page}>
          <Text weight="bold" style={styles.title}>
            Pieces
          </Text>
          {sections.map((Section) => (
            <Section key={Section.name} />
          ))}
        </ScrollView>
      </FullScreenGradient>
    </NavigationContainer>
  );
});

const styles = StyleSheet.create({
  page: { gap: SIZES.s_32, padding: SIZES.s_16, paddingBottom: SIZES.s_48 },
  title: { color: COLORS.white, fontSize: SIZES.s_28 },
});
